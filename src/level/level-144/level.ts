import { isTap } from '../../component/gesture';
import { isMultiTouch, SelfContained } from '../../component/self-contained';
import {
  audio,
  blink,
  ClipPlayer,
  call,
  component,
  delay,
  type Node,
  type Sound,
  type Touch,
  to,
  tween,
} from '../../engine';
import { Platform } from '../../platform';

/** How long the cord can be. */
const LENGTH = { least: 82, most: 350 };
/** At this length it switches the lamp on. */
const PULLED = 225;
/** Seconds of a tug, which a tap or a short pull gives it. */
const TUG = 0.12;
/** Seconds in which it springs back after it was pushed up. */
const SPRING = 0.25;

/** A monster in the dark. In the light it is a coat, a hat and a cat. */
@component('kvorm_qev_level-144')
export class Level_144 extends SelfContained {
  /** The cord of the lamp: its height is its length. */
  lineNode!: Node;
  lamp!: Node;
  torch!: Node;
  /** The room in the light, with what the monster is. */
  gui!: Node;
  dianSound!: Sound;

  /** How long the cord hangs by itself. */
  private slack = 0;

  override onLoad(): void {
    this.slack = this.lineNode.height;
    this.lineNode.on('move', this.pull, this);
    this.lineNode.on('lift', this.letGo, this);
    this.lamp.on('end', this.tug, this);
    this.torch.on('start', this.onTorch, this);
  }

  /** It gives its last. */
  private onTorch(): void {
    if (this.isWin) return;
    this.onBtnSound();
    this.torch.get(ClipPlayer).play();
  }

  private isDeaf(touch: Touch): boolean {
    return isMultiTouch(touch) || this.isWin;
  }

  private pull(touch: Touch): void {
    if (this.isDeaf(touch)) return;
    const length = this.lineNode.height - touch.delta.y;
    this.lineNode.height = Math.max(LENGTH.least, Math.min(LENGTH.most, length));
  }

  private letGo(touch: Touch): void {
    if (this.isDeaf(touch)) return;
    if (!isTap(touch) && this.lineNode.height <= this.slack) {
      tween(this.lineNode, to(SPRING, { height: this.slack }, 'backOut'));
      return;
    }
    this.tug(touch);
  }

  /** Whoever taps the cord or the lamp, or pulls a little, means a pull at the cord. */
  private tug(touch: Touch): void {
    if (this.isDeaf(touch)) return;
    this.isWin = true;
    if (this.lineNode.height >= PULLED) {
      this.light();
      return;
    }
    tween(
      this.lineNode,
      to(TUG, { height: PULLED }, 'quadOut'),
      call(() => this.light()),
    );
  }

  private light(): void {
    audio.playEffect(this.dianSound);
    Platform.instance.vibrate(true);
    this.gui.active = true;
    const celebrate = call(() => this.succeed({ start: 0.7, solved: 0.7, finished: 1 }, true));
    tween(this.gui, blink(0.1, 5), delay(0.3), celebrate);
  }
}
