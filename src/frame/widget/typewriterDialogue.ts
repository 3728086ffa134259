import { Component, call, component, delay, type Label, stopAll, to, tween } from '../../engine';
import { EventSystem } from '../eventSystem';

const SECONDS_PER_CHARACTER = 0.05;

/** A speech bubble that pops up and then writes its text sign by sign. */
@component('typewriterDialogue')
export class TypewriterDialogue extends Component {
  static override readonly properties = ['label', 'beginShow', 'incrementScale', 'delayTime'];

  label: Label | null = null;
  /** Plays as soon as the bubble is enabled. */
  beginShow = false;
  /** How far the pop shoots over, as a share of the bubble's scale. */
  incrementScale = 0.2;
  /** Seconds before the first play. */
  delayTime = 0;

  isAnimation = false;
  callback: (() => void) | null = null;
  originStr = '';

  private restScale = { scaleX: 1, scaleY: 1 };
  private restLabelScale = { scaleX: 1, scaleY: 1 };

  /** The bubble begins invisible. */
  override onLoad(): void {
    const { node, label } = this;
    this.restScale = { scaleX: node.scaleX, scaleY: node.scaleY };
    node.scale = 0;
    if (!label) return;
    this.restLabelScale = { scaleX: label.node.scaleX, scaleY: label.node.scaleY };
    label.node.scale = 0;
  }

  override onEnable(): void {
    if (!this.beginShow || !this.label) return;
    this.isAnimation = true;
    this.originStr = this.label.string;
    this.scheduleOnce(() => this.showAnimation(), this.delayTime);
  }

  /** Shows a new text with the whole animation. */
  setText(text: string): void {
    if (!this.label) return;
    this.label.string = text;
    this.originStr = this.label.string;
    this.isAnimation = true;
    this.showAnimation();
  }

  getIsAnimation(): boolean {
    return this.isAnimation;
  }

  /** Plays what is pending from the pop on; calls back when the last sign stands. */
  showAnimation(callback: (() => void) | null = null): void {
    this.callback = callback;
    if (!this.isAnimation || !this.label) return;
    const { node, restScale, incrementScale } = this;
    const over = 1 + incrementScale;
    this.cancel();
    node.scale = 0;
    this.label.node.opacity = 0;
    tween(
      node,
      delay(0.15),
      to(0.5, { scaleX: restScale.scaleX * over, scaleY: restScale.scaleY * over }, 'smooth'),
      to(0.2, restScale, 'smooth'),
      delay(0.2),
      call(() => this.write()),
    );
  }

  /** Shows the whole text at once and tells nobody. */
  stopAnim(): void {
    if (!this.isAnimation || !this.label) return;
    this.isAnimation = false;
    this.cancel();
    this.node.scale = 1;
    this.label.node.put({ scale: 1, opacity: 255 });
    this.label.revealed = Number.POSITIVE_INFINITY;
  }

  private cancel(): void {
    stopAll(this.node);
    this.unscheduleAllCallbacks();
  }

  private write(): void {
    const label = this.label!;
    Object.assign(label.node, this.restLabelScale, { opacity: 255 });
    label.revealed = 0;
    this.schedule(() => {
      if (label.revealed < label.length) label.revealed++;
      else this.finish();
    }, SECONDS_PER_CHARACTER);
  }

  private finish(): void {
    this.unscheduleAllCallbacks();
    this.isAnimation = false;
    EventSystem.emit('text-end');
    this.callback?.();
  }
}
