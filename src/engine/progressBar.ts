import { Component } from './component';
import type { Sprite } from './sprite';

/** Shows a share, 0 to 1, by the fill or the width of a bar. */
export class ProgressBar extends Component {
  static override readonly isEngineOwn = true;
  static override readonly properties = ['bar', 'length', 'progress'];

  bar: Sprite | null = null;
  /** The bar's full width, if its picture isn't a filled one. */
  length = 0;
  private share = 1;

  get progress(): number {
    return this.share;
  }
  set progress(share: number) {
    this.share = share;
    this.render();
  }

  override onLoad(): void {
    this.length ||= this.bar?.node.width ?? 0;
    this.render();
  }

  private render(): void {
    const { bar } = this;
    if (!bar) return;
    const shown = Math.min(1, Math.max(0, this.share));
    if (bar.kind === 'filled') bar.fillRange = shown;
    else if (this.length > 0) bar.node.width = this.length * shown;
  }
}
