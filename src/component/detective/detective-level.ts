import {
  Component,
  component,
  delay,
  hide,
  type Node,
  type Picture,
  type Sprite,
  stopAll,
  type Touch,
  to,
  tween,
} from '../../engine';

/** The answers to "who is it": buttons that can be pressed, a hint for the hasty, and circles for what is right. */
@component('DetectiveLevel')
export class DetectiveLevel extends Component {
  /** Says that evidence comes first. */
  tips: Node | null = null;
  buttons: Sprite[] = [];
  /** The normal picture, and the pressed one. */
  buttonFrames: Picture[] = [];
  circle: Node[] = [];

  isFindEvidence = false;
  /** False once the case is closed: buttons hold still. */
  isGame = true;

  /** A level puts its own here. */
  onBtnTouchStartCallBack: (touch: Touch, index: number) => void = () => {};
  onBtnTouchEndCallBack: (touch: Touch, index: number) => void = () => {};

  override onLoad(): void {
    for (const [index, { node }] of this.buttons.entries()) {
      node.on('start', (touch) => this.onTouchStart(touch, index), this);
      node.on('lift', (touch) => this.onTouchEnd(touch, index), this);
    }
  }

  onTouchStart(touch: Touch, index: number): void {
    this.onBtnTouchStartCallBack(touch, index);
    this.press(index, 1);
  }

  onTouchEnd(touch: Touch, index: number): void {
    this.onBtnTouchEndCallBack(touch, index);
    this.press(index, 0);
  }

  private press(index: number, frame: 0 | 1): void {
    const button = this.buttons[index];
    if (this.isGame && button) button.frame = this.buttonFrames[frame];
  }

  showTips(): void {
    const { tips } = this;
    if (!tips) return;
    stopAll(tips);
    tips.put({ active: true, scale: 0 });
    tween(tips, to(0.3, { scale: 1 }), delay(1), to(0.2, { scale: 0 }), hide());
  }

  showCircle(index: number, isAnimated = true): void {
    const circle = this.circle[index];
    if (!circle) return;
    circle.active = true;
    if (!isAnimated) return;
    stopAll(circle);
    circle.scale = 3;
    tween(circle, to(0.2, { scale: 1 }));
  }
}
