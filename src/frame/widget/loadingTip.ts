/*
 * Keeps one dark overlay with a spinning icon and switches it on and off. `init` has to come
 * first: without it `showLoading` only logs an error and `hideLoading` does nothing. Calls aren't
 * counted, so one hide ends any number of shows.
 */
import hourglass from 'noto:hourglass-not-done';
import {
  by,
  Drawing,
  engine,
  forever,
  instantiate,
  Node,
  picture,
  screen,
  stopAll,
  tween,
} from '../../engine';
import { LogUtils } from '../logUtils';

/** Darkens the whole game while something loads that the player waits for. */
export const loadingTipUtils = {
  loadingController: null as Node | null,

  /** Makes the overlay, which then outlives all scenes. */
  init(): void {
    if (loadingTipUtils.loadingController) return;
    const cover = new Node('loadingController').put({ zIndex: 100000, active: false });
    const drawing = cover.addComponent(Drawing);
    drawing.fillAlpha = 150 / 255;
    // Drawn around the node's own origin, which `showLoading` puts mid-screen; it reaches 1000 to
    // each side.
    drawing.rect(-1000, -1000, 2000, 2000);
    drawing.fill('#000000');
    cover.add(instantiate(picture('spinIcon', hourglass, { scale: 1.5 })));
    engine.scene?.add(cover);
    engine.keep(cover);
    loadingTipUtils.loadingController = cover;
  },

  showLoading(): void {
    const cover = loadingTipUtils.loadingController;
    if (!cover) {
      LogUtils.error('[LoadingManager]需要在外部初始化!');
      return;
    }
    cover.put({ active: true, x: screen.width / 2, y: screen.height / 2 });
    const icon = cover.child('spinIcon')!;
    // A second show without a hide would otherwise start another endless turn beside the first.
    stopAll(icon);
    tween(icon, forever(by(1.2, { angle: -360 })));
  },

  hideLoading(): void {
    const cover = loadingTipUtils.loadingController;
    if (!cover) return;
    cover.active = false;
    stopAll(cover.child('spinIcon')!);
  },
};
