import { Homes, makeDraggable } from '../../component/gesture';
import { NumberedLevel } from '../../component/numbered-level';
import { audio, component, type Node, type Sound, to, tween } from '../../engine';

/** How far the rope can be pulled, and from where our side has won. */
const [MOST, LINE] = [350, 70];

/** A tug of war, and nobody said that the player has to stay out of it. */
@component('kvorm_qev_level1246')
export class Level1246 extends NumberedLevel {
  /** The rope with all who hang on it. */
  contorlNode!: Node;
  /** The others' banner: a nudge there helps nobody. */
  touchErrorNode: Node[] = [];
  winPicture!: Node;
  bulingbulingAudio!: Sound;

  isPass = false;
  private homes!: Homes;
  private moves = 0;
  protected override readonly quakes = false;
  protected override readonly remindsOfHint = false;

  override onLoad(): void {
    const { contorlNode } = this;
    this.homes = new Homes([contorlNode]);
    makeDraggable(contorlNode, this, {
      when: () => !this.isPass,
      axis: 'x',
      within: { left: -MOST, right: MOST },
      onStart: () => this.playBtnAudio(),
      onMove: () => ++this.moves % 6 === 0 && this.playBtnAudio(),
      onEnd: () => this.letGo(),
    });
    for (const node of this.touchErrorNode) node.on('start', () => this.onError(node), this);
  }

  private letGo(): void {
    const { contorlNode } = this;
    if (contorlNode.x <= LINE) {
      this.wrongAt(contorlNode);
      this.homes.send(contorlNode, 0.3);
      return;
    }
    this.isPass = true;
    this.isEnd = true;
    this.winPicture.active = true;
    audio.playEffect(this.bulingbulingAudio);
    this.scheduleOnce(() => this.playRightAction(), 0.6);
  }

  private onError(node: Node): void {
    if (this.isPass) return;
    tween(node, to(0.1, { scale: 1.1 }), to(0.1, { scale: 0.9 }), to(0.1, { scale: 1 }));
    this.wrongAt(node);
  }
}
