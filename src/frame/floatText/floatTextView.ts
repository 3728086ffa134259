/*
 * Shows the request held in the controller's data: it fits the bar to the text, then lets it rise,
 * rest and fade. Each opening starts this anew.
 */
import { Drawing, delay, Label, parallel, stopAll, to, tween } from '../../engine';
import { colours } from '../../look/colours';
import { type ClickEntry, View } from '../mvcs';
import { FloatTextCtrl } from './floatTextCtrl';
import type { FloatTextData } from './floatTextData';

/** A longer text takes several lines. */
const MOST_WIDTH = 560;
const MARGIN = { x: 40, y: 22 };

export class FloatTextView extends View {
  declare protected data: FloatTextData;

  override clickHandlers(): ClickEntry[] {
    return this.dict.btnClose ? [[this.dict.btnClose, this.onClose, this]] : [];
  }

  override onLoadComplete(): void {
    this.data = FloatTextCtrl.data;
  }

  /** A new text cuts the old one short. */
  override onOpen(): void {
    this.runAction();
  }

  runAction(): void {
    const { textBg } = this.dict;
    const { text = '', y = 150 } = this.data.vo.cusData ?? {};
    this.showText(text);
    // A tween still running from the previous toast would otherwise pull at the same position and
    // opacity.
    stopAll(textBg);
    // Starts 150 below its resting place: by default it rises from 0 to 150.
    textBg.position = { x: 0, y: y - 150 };
    tween(
      textBg,
      parallel<{ opacity: number; y: number }>(to(0.2, { opacity: 255 }), to(0.5, { y })),
      delay(1),
      to(0.3, { opacity: 0 }),
    );
  }

  private showText(text: string): void {
    const { lblText, textBg } = this.dict;
    const label = lblText.get(Label);
    const arrange = (overflow: 'none' | 'grow') => {
      Object.assign(label, { overflow, wraps: overflow === 'grow' });
      label.refresh();
    };
    label.string = text;
    // Measured on a single line first, which also undoes the wrapping that an earlier long text
    // left behind. Only a text wider than the limit is then wrapped.
    arrange('none');
    if (lblText.width > MOST_WIDTH) {
      lblText.width = MOST_WIDTH;
      arrange('grow');
    }
    // The margin counts on both sides, so a label 560 wide gets a bar of 640.
    const width = lblText.width + 2 * MARGIN.x;
    const height = lblText.height + 2 * MARGIN.y;
    const bar = textBg.get(Drawing);
    bar.clear();
    bar.rect(-width / 2, -height / 2, width, height, Math.min(height / 2, 44));
    bar.fill(colours.ink);
  }
}
