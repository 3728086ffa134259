import { component, screen, Widget } from '../../engine';
import type { ClickEntry } from '../../frame';
import { Platform } from '../../platform';
import { WinPage } from '../after-win';
import { clicks } from '../widget';

/** Where some hosts leave room beside their own buttons. */
const BYTEDANCE_X = -314.116;
const OPPO_TOP = { wide: 92, tall: 158 };

/** The way home from a page after a win. */
@component('UIHomeBtnView')
export class UIHomeBtnView extends WinPage {
  override clickHandlers(): ClickEntry[] {
    return clicks(this, { btnHome: this.onBtnHomeClick });
  }

  override onLoadComplete(): void {
    const { btnHome } = this.dict;
    const platform = Platform.instance;
    const isTall = screen.frameWidth / screen.frameHeight < 0.5;
    if (platform.getIsOppo()) btnHome.get(Widget).top = isTall ? OPPO_TOP.tall : OPPO_TOP.wide;
    if (platform.getIsByteDance()) btnHome.x = BYTEDANCE_X;
  }

  onBtnHomeClick(): void {
    if (!this.isLeft) this.goHome();
  }
}
