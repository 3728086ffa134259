import { callTied, makeDraggable } from '../../component/gesture';
import { LevelRules } from '../../component/level-base';
import { ClipPlayer, component, type Node, to, tween } from '../../engine';

/** The knob's way, from its lower to its upper end. */
const [BOTTOM, TOP] = [-150, 195];
/** The size of the notes at either end. */
const LOUD = 1.7;
export const QUIET = 0.6;

/** Smaller the higher the knob is. */
const sizeOfMusic = ({ y }: Node) => ({ scale: QUIET + ((LOUD - QUIET) * (TOP - y)) / (TOP - BOTTOM) });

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

  private poorY = 0;

  override onLoad(): void {
    const { m1: knob } = this;
    callTied(knob, () => [
      // It stops at the top, however far the finger goes.
      [knob, ({ y }) => ({ y: Math.min(TOP, y) })],
      [this.m2, ({ y }) => ({ y: y + this.poorY })],
      [this.music, sizeOfMusic],
    ]);
    makeDraggable(knob, this, {
      when: () => !this.isWin,
      axis: 'y',
      within: { bottom: BOTTOM, top: TOP },
      isFine: true,
      onStart: () => this.gameBase.onClickSound(),
      onEnd: () => this.judge(),
    });
  }

  override start(): void {
    const { m1: knob, m2: level } = this;
    this.poorY = level.y - knob.y;
  }

  override update(): void {
    const { m1: knob, m2: level } = this;
    level.y = knob.y + this.poorY;
    if (!this.isWin) this.music.put(sizeOfMusic(knob));
  }

  private judge(): void {
    const { m1: knob, m3: mark, gameBase } = this;
    gameBase.onClickSound();
    if (!knob.children[0].overlaps(mark)) return;
    tween(knob, to(0.3, mark.position));
    this.scheduleOnce(() => this.getComponent(ClipPlayer)?.play(), 0.5);
    gameBase.gameRight(1);
  }
}
