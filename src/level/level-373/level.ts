import { LevelBase } from '../../component/level-base';
import {
  audio,
  call,
  component,
  delay,
  type Figure,
  type Node,
  type Picture,
  type Point,
  type Sound,
  type Sprite,
  set,
  stopAll,
  type Touch,
  to,
  tween,
} from '../../engine';

/** A swipe has to go so far up or down, and no further to the side. */
const [FAR, ASTRAY] = [140, 120];

/** His sales fall and fall, until somebody turns the chart over. */
@component('kvorm_qev_level-373')
export class Level_373 extends LevelBase {
  imgSweatNode!: Node;
  touchNode!: Node;
  imgLineNode!: Node;
  /** The two who look at the chart. */
  imgMan!: Sprite;
  imgOther!: Sprite;
  xiuSound!: Sound;
  starSound!: Sound;
  aixinEffectNode!: Figure;
  /** The man's moods: before, and after. */
  spriteFrames: Picture[] = [];

  /** The other one's mood afterwards. */
  impressed!: Picture;

  private _touchBeginPos: Point | null = null;
  private _touchEndPos: Point | null = null;

  override onLoad(): void {
    const { touchNode: chart, imgSweatNode: sweat } = this;
    chart.on('start', ({ location }) => void (this._touchBeginPos = location), this);
    chart.on('move', ({ location }) => void (this.isGame && (this._touchEndPos = location)), this);
    chart.on('lift', this.onTouchEnd, this);
    for (const { node } of [this.imgMan, this.imgOther]) node.parent!.on('lift', this.onTouchStart2, this);
    tween(sweat, set({ opacity: 0 }), delay(0.5), to(0.3, { opacity: 255, y: sweat.y - 20 }));
  }

  private onTouchEnd(touch: Touch): void {
    if (!this.isGame) return;
    const { _touchBeginPos: begin, _touchEndPos: end } = this;
    const isTurn = begin && end && Math.abs(begin.x - end.x) <= ASTRAY && Math.abs(begin.y - end.y) > FAR;
    if (isTurn) this.turn();
    else this.showWrong(touch);
  }

  private turn(): void {
    const { imgLineNode: line, imgSweatNode: sweat, aixinEffectNode: love } = this;
    this.gameRight(0.8);
    audio.playEffect(this.xiuSound);
    stopAll(line);
    tween(
      line,
      to(0.3, { scaleY: -1 }),
      call(() => {
        this.imgMan.frame = this.spriteFrames[1];
        this.imgOther.frame = this.impressed;
        stopAll(sweat);
        sweat.active = false;
        audio.playEffect(this.starSound);
        love.node.active = true;
        love.play('explode', 1);
      }),
    );
  }
}
