import { NumberedLevel } from '../../component/numbered-level';
import { audio, component, type Node, type Point, type Sound, type Touch, to, tween } from '../../engine';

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
  private home!: Point;
  private moves = 0;
  protected override readonly quakes = false;

  override onLoad(): void {
    const { contorlNode } = this;
    this.home = contorlNode.position;
    contorlNode.on('start', () => !this.isPass && this.playBtnAudio(), this);
    contorlNode.on('move', this.pull, this);
    contorlNode.on('lift', this.letGo, this);
    for (const node of this.touchErrorNode) node.on('start', () => this.onError(node), this);
  }

  private pull({ delta }: Touch): void {
    if (this.isPass) return;
    this.contorlNode.x = Math.max(-MOST, Math.min(MOST, this.contorlNode.x + delta.x));
    if (++this.moves % 6 === 0) this.playBtnAudio();
  }

  private letGo(): void {
    if (this.isPass) return;
    const { contorlNode } = this;
    if (contorlNode.x <= LINE) {
      this.playWrongAction(this.node, contorlNode.position);
      tween(contorlNode, to(0.3, this.home));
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
    this.playWrongAction(this.node, node.position);
  }
}
