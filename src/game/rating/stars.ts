import {
  audio,
  Component,
  component,
  type Picture,
  Sprite,
  stopAll,
  type Touch,
  to,
  tween,
} from '../../engine';
import { star as chime } from '../../sound';

/** A row of stars to choose from: its children, from the first to the last. */
@component('Stars')
export class Stars extends Component {
  full: Picture | null = null;
  empty: Picture | null = null;
  /** How many are chosen. */
  starNum = 0;

  private canMark = true;

  override onLoad(): void {
    for (const star of this.node.children) star.on('start', this.onStar, this);
    this.redraw();
  }

  /** Allows the choice, or ends it. */
  setCanMark(canMark: boolean): void {
    this.canMark = canMark;
  }

  private onStar({ currentTarget: star }: Touch): void {
    if (!this.canMark) return;
    this.starNum = star.getSiblingIndex() + 1;
    audio.playEffect(chime);
    this.redraw();
    stopAll(star);
    star.scale = 0.7;
    tween(star, to(0.3, { scale: 1 }, 'backOut'));
  }

  private redraw(): void {
    for (const [index, star] of this.node.children.entries()) {
      const sprite = star.getComponent(Sprite);
      if (sprite) sprite.frame = index < this.starNum ? this.full : this.empty;
    }
  }
}
