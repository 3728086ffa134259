import { by, component, forever, stopAll, tween, Widget } from '../../engine';
import { type ClickEntry, ResPath, View } from '../../frame';
import { stretch } from '../game-start/stretch';

/** Seconds for a full turn. */
const TURN = 1.2;

/** A spinning badge that opens the invitation to follow. */
@component('UIFollowView')
export class UIFollowView extends View<'edge' | 'gm' | 'gzyl'> {
  override clickHandlers(): ClickEntry[] {
    return [[this.dict.gzyl, this.onClick, this]];
  }

  override registerEventListener(): void {
    this.on('hideFollowBtn', () => this.onClose());
  }

  override onLoadComplete(): void {
    const { edge, gm } = this.dict;
    // It stays in the sky of the start screen.
    const { below, scene } = stretch();
    edge.get(Widget).bottom = below + scene;
    stopAll(gm);
    tween(gm, forever(by(TURN, { angle: -360 })));
  }

  onClick(): void {
    this.emit(ResPath.UIFollowPanel);
  }
}
