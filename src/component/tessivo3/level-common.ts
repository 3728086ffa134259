import { audio, Component, component, type Label, type Node, type Sound, type Touch } from '../../engine';
import { celebrate, raise, reportWon, showSlip } from '../outcome';

/** The companion of levels without a level base: their marks, their sounds and the way to the runner. */
@component('Tessivo3_LevelCommon')
export class Tessivo3_LevelCommon extends Component {
  imgRight: Node | null = null;
  imgWrong: Node | null = null;
  lblTitle: Label | null = null;
  rightAudioClip: Sound | null = null;
  wrongAudioClip: Sound | null = null;
  clickedAudioClip: Sound | null = null;

  /** Whether the level accepts play. */
  isGame = true;

  /** Reports the level solved, once, after some seconds; the mark shows over the anchor if there is one. */
  gameRight(anchor: Node | null = null, delay = 0.5): void {
    if (!this.isGame) return;
    this.isGame = false;
    reportWon();
    this.scheduleOnce(() => {
      const { imgRight } = this;
      if (!imgRight) return;
      if (anchor) imgRight.worldPosition = anchor.worldPosition;
      raise(imgRight);
      celebrate(imgRight, this.rightAudioClip, { solved: 0.2, finished: 2 });
    }, delay);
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
