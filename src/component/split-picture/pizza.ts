import { component, during, type Label, type Node, tween } from '../../engine';
import { SplitTexture } from './split-texture';

/** Seconds in which a piece counts up to its share. */
const COUNTING = 1.5;

/** A piece that can tell its share of the whole in percent. */
@component('Pizza')
export class Pizza extends SplitTexture {
  /** The badge with the number: a child of the piece. */
  textNode!: Node;
  lblPercent!: Label;
  /** 0 to 1; below 0 when the piece's corners run the other way than those of the whole. */
  percent = 0;

  override init(): void {
    super.init();
    this.percent = this.getAreaPercent();
    this.textNode.active = false;
    this.textNode.position = this.massCenter!;
  }

  /** Shows the badge, which counts up to what the share is rounded to. */
  showText(percent: number): void {
    this.lblPercent.string = '0%';
    this.textNode.active = this.percent >= 0;
    const count = (share: number) => {
      this.lblPercent.string = `${(percent * share).toFixed(0)}%`;
      this.draw();
    };
    tween(this.textNode, during(COUNTING, count));
  }

  /** The badge shows, too, wherever it sticks out of the piece. */
  override fill(): void {
    super.fill();
    const { active, x, y, width, height } = this.textNode;
    if (!active) return;
    this.maskGraphics.rect(x - width / 2, y - height / 2, width, height);
    super.fill();
  }
}
