import { FOUND, OptionLevel } from '../../component/detective';
import { GameState } from '../../component/self-contained';
import { audio, call, component, type Node, type Picture, Sprite, to, tween } from '../../engine';

/** Somebody trod on a snowman. Two suspects, and the soles of their boots. */
@component('kvorm_qev_level-207')
export class Level_207 extends OptionLevel {
  /** Who can be pointed at in place of an option, in the same order. */
  roles: Node[] = [];
  /** Where their boots are. */
  footANode!: Node;
  footBNode!: Node;
  /** The prints of their soles, unseen at first. The second one's first child is a circle. */
  footprintA!: Node;
  footprintB!: Node;
  /** The print in the snow, and the circle round it. */
  print!: Node;
  redcircle!: Sprite;

  /** The culprit's face, and how he looks when he is found out. */
  face!: Sprite;
  caught!: Picture;

  override onLoad(): void {
    super.onLoad();
    for (const [index, role] of this.roles.entries())
      role.on('start', (touch) => this.judge(touch, this.optionRootNode.children[index]), this);
    this.footANode.on('start', () => this.reveal(this.footprintA), this);
    this.footBNode.on('start', () => this.reveal(this.footprintB, () => this.compare()), this);
    this.print.on('start', () => tween(this.redcircle, to(0.4, { fillRange: 1 })), this);
    this.node.on(
      'start',
      () => this.gameState !== GameState.Solved && audio.playEffect(this.clickSound),
      this,
    );
  }

  private reveal(print: Node, then = () => {}): void {
    if (this.isWin) return;
    tween(print, to(0.3, { scale: 1 }), call(then));
  }

  private compare(): void {
    this.face.frame = this.caught;
    tween(this.redcircle, to(0.4, { fillRange: 1 }));
    tween(
      this.footprintB.children[0].get(Sprite),
      to(0.4, { fillRange: 1 }),
      call(() => {
        if (this.gameState !== GameState.Playing) return;
        this.gameState = FOUND;
        // From now on his boots are a part of him.
        this.footBNode.active = false;
      }),
    );
  }

  protected isRight(option: Node): boolean {
    return option.name === 'B';
  }
}
