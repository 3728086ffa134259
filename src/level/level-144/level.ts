import { callTied } from '../../component/gesture';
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
  tween,
} from '../../engine';
import { Platform } from '../../platform';

/** How long the cord can be. */
const LENGTH = { least: 82, most: 350 };
/** From this length on it switches the lamp on. */
const PULLED = 305;

const possible = (length: number) => Math.max(LENGTH.least, Math.min(LENGTH.most, length));

/** A monster in the dark. In the light it is a coat, a hat and a cat. */
@component('kvorm_qev_level-144')
export class Level_144 extends SelfContained {
  /** The cord of the lamp: its height is its length. */
  lineNode!: Node;
  torch!: Node;
  /** The room in the light, with what the monster is. */
  gui!: Node;
  dianSound!: Sound;

  override onLoad(): void {
    const { x, y } = this.lineNode;
    callTied(this.lineNode, () => [
      [this.lineNode, (moved) => ({ x, y, height: possible(moved.height + y - moved.y) })],
    ]);
    this.lineNode.on('move', this.pull, this);
    this.lineNode.on('lift', this.letGo, this);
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
    this.lineNode.height = possible(this.lineNode.height - touch.delta.y);
  }

  private letGo(touch: Touch): void {
    if (this.isDeaf(touch) || this.lineNode.height < PULLED) return;
    this.isWin = true;
    audio.playEffect(this.dianSound);
    Platform.instance.vibrate(true);
    this.gui.active = true;
    const celebrate = call(() => this.succeed({ start: 0.7, solved: 0.7, finished: 1 }, true));
    tween(this.gui, blink(0.1, 5), delay(0.3), celebrate);
  }
}
