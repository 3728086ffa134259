import { audio, Component, component, type Label, type Node, type Sound, type Touch } from '../../engine';
import { click, right, wrong } from '../../sound';
import { rightMark, showSlip, win, wrongMark } from '../outcome';

/** The companion of levels without a level base: their marks, their sounds and the way to the runner. */
@component('Tessivo3_LevelCommon')
export class Tessivo3_LevelCommon extends Component {
  /** What it shows and plays unless the level names something else. */
  static readonly usual: object = {
    imgRight: rightMark,
    imgWrong: wrongMark,
    rightAudioClip: right,
    wrongAudioClip: wrong,
    clickedAudioClip: click,
  };

  imgRight: Node | null = null;
  imgWrong: Node | null = null;
  lblTitle: Label | null = null;
  rightAudioClip: Sound | null = null;
  wrongAudioClip: Sound | null = null;
  clickedAudioClip: Sound | null = null;

  /** Whether the level accepts play. */
  isGame = true;

  /** Reports the level solved, once, after some seconds; the mark shows over the anchor if there is one. */
  gameRight(anchor: Node | null = null, delay?: number): void {
    if (!this.isGame) return;
    this.isGame = false;
    win(this, this.imgRight, this.rightAudioClip, { start: delay, anchor });
  }

  gameWrong(touch: Touch): void {
    if (!this.imgWrong) return;
    this.imgWrong.worldPosition = touch.location;
    showSlip(this.imgWrong, this.wrongAudioClip);
  }

  playClickSound(): void {
    audio.playEffect(this.clickedAudioClip);
  }
}
