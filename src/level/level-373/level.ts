import { isTap } from '../../component/gesture';
import { LevelBase } from '../../component/level-base';
import {
  audio,
  call,
  component,
  delay,
  type Figure,
  type Node,
  type Picture,
  type Sound,
  type Sprite,
  set,
  stopAll,
  type Touch,
  to,
  tween,
} from '../../engine';

/** A swipe goes further than this up or down, and no further than that aside. */
const [UPRIGHT, ASIDE] = [140, 120];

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

  override onLoad(): void {
    const { touchNode: chart, imgSweatNode: sweat } = this;
    chart.on('lift', this.onTouchEnd, this);
    for (const { node } of [this.imgMan, this.imgOther]) node.parent!.on('lift', this.onTouchStart2, this);
    tween(sweat, set({ opacity: 0 }), delay(0.5), to(0.3, { opacity: 255, y: sweat.y - 20 }));
  }

  private onTouchEnd(touch: Touch): void {
    if (!this.isGame) return;
    const { startLocation: from, location: to } = touch;
    if (Math.abs(to.y - from.y) > UPRIGHT && Math.abs(to.x - from.x) <= ASIDE) this.turn();
    else if (isTap(touch)) this.nudge();
    else this.showWrong(touch);
  }

  /** The curve isn't fixed. */
  private nudge(): void {
    this.onClickSound();
    stopAll(this.imgLineNode);
    tween(this.imgLineNode, to(0.1, { scaleY: 0.85 }), to(0.2, { scaleY: 1 }));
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
