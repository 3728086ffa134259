import { component } from '../../engine';
import { type ClickEntry, ResPath } from '../../frame';
import { LevelGameCtrl } from '../level-game/ctrl';
import { clicks, DialogView } from '../widget';

type Part = 'btnClose' | 'btnClose2' | 'btnStay' | 'btnVideo' | 'imgVideo' | 'lblVideo';

/** Asks whether to leave the level, and offers its answer. */
@component('UIGiveUpCurrentLevelView')
export class UIGiveUpCurrentLevelView extends DialogView<Part> {
  override clickHandlers(): ClickEntry[] {
    return clicks(this, {
      btnClose: this.onClose2,
      btnClose2: this.onClose2,
      btnStay: this.onClose,
      btnVideo: this.onVideo,
    });
  }

  override onLoadComplete(): void {
    const { imgVideo, lblVideo } = this.dict;
    imgVideo.active = LevelGameCtrl.data.isHintForVideo;
    if (!imgVideo.active) lblVideo.x = 0;
    // Who sees the answer plays on. Some levels solve themselves in the end: what is said about them goes with them.
    for (const event of [ResPath.UITipsView, 'game-result'] as const) this.on(event, this.onClose);
  }

  onClose2(): void {
    this.emit('onBtnBackClick2');
    this.onClose();
  }

  /** Asks the runner for the hint. */
  onVideo(): void {
    this.emit('onBtnTipsClick');
  }
}
