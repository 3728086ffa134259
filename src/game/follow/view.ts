import { by, component, forever, stopAll, tween } from '../../engine';
import { type ClickEntry, ResPath, View } from '../../frame';

/** Seconds for a full turn. */
const TURN = 1.2;

/** A spinning badge that opens the invitation to follow. */
@component('UIFollowView')
export class UIFollowView extends View<'gm' | 'gzyl'> {
  override clickHandlers(): ClickEntry[] {
    return [[this.dict.gzyl, this.onClick, this]];
  }

  override registerEventListener(): void {
    this.on('hideFollowBtn', () => this.onClose());
  }

  override onLoadComplete(): void {
    const { gm } = this.dict;
    stopAll(gm);
    tween(gm, forever(by(TURN, { angle: -360 })));
  }

  onClick(): void {
    this.emit(ResPath.UIFollowPanel);
  }
}
