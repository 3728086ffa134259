import { makeDraggable } from '../../component/gesture';
import { LevelRules } from '../../component/level-base';
import { ClipPlayer, component, type Node, to, tween } from '../../engine';

/** The knob's way, from its lower to its upper end. */
const [BOTTOM, TOP] = [-150, 195];
/** The size of the notes at either end. */
const LOUD = 1.7;
export const QUIET = 0.6;

/** Down is louder here: the mouse sits at the top. */
@component('kvorm_qev_level-605')
export class Level_605 extends LevelRules {
  /** The knob; its first child has to meet the mark. */
  m1!: Node;
  /** Goes up and down with the knob. */
  m2!: Node;
  /** The mark. */
  m3!: Node;

  /** The notes in the air. */
  music!: Node;

  state = 0;
  private poorY = 0;

  override onLoad(): void {
    makeDraggable(this.m1, this, {
      when: () => this.state === 0,
      axis: 'y',
      within: { bottom: BOTTOM, top: TOP },
      onStart: () => this.gameBase.onClickSound(),
      onEnd: () => this.judge(),
    });
  }

  override start(): void {
    this.poorY = this.m2.y - this.m1.y;
  }

  override update(): void {
    this.m2.y = this.m1.y + this.poorY;
    if (this.state === 0) this.music.scale = QUIET + ((LOUD - QUIET) * (TOP - this.m1.y)) / (TOP - BOTTOM);
  }

  private judge(): void {
    const { m1, m3, gameBase } = this;
    gameBase.onClickSound();
    if (!m1.children[0].overlaps(m3)) return;
    this.state = 1;
    tween(m1, to(0.3, m3.position));
    this.scheduleOnce(() => {
      this.getComponent(ClipPlayer)?.play();
      gameBase.gameRight();
    }, 0.5);
  }
}
