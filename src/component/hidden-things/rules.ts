import { audio, call, component, delay, type Node, to, tween } from '../../engine';
import { Platform } from '../../platform';
import { ActionUtils } from '../action-utils';
import { takeBy } from '../gesture';
import { SelfContained } from '../self-contained';

/** Things hide among others that they look like. A list tells which. */
@component('kvorm_qev_level-65')
export class Level_65 extends SelfContained {
  /** Clicks, and does nothing else. */
  imgIcon!: Node;
  /** The spots, named "1", "2" ...; each has a hidden ring "redCirle". */
  checkTouchNodeArr: Node[] = [];
  /** The list in the same order; each entry has a hidden tick "imgRight". */
  rightArr: Node[] = [];

  private rightCount = 0;

  override onLoad(): void {
    for (const spot of this.checkTouchNodeArr) {
      takeBy(spot, spot.children);
      spot.on('end', () => this.onTouchEnd(spot), this);
    }
    this.imgIcon.on('end', this.onBtnSound, this);
  }

  private onTouchEnd(spot: Node): void {
    this.onBtnSound();
    const ring = spot.child('redCirle');
    if (this.isWin || !ring || ring.active) return;
    ring.active = true;
    Platform.instance.vibrate();
    tween(spot, ActionUtils.rockAction(0.5, 8));
    const tick = this.rightArr[Number(spot.name) - 1]?.child('imgRight');
    if (tick) this.tickOff(tick);
  }

  private tickOff(tick: Node): void {
    const { scale } = tick;
    tick.active = true;
    tick.scale = 0;
    tween(
      tick,
      delay(0.2),
      call(() => this.count()),
      to(0.2, { scale }, 'expoOut'),
    );
  }

  private count(): void {
    audio.playEffect(this.rightSound);
    this.rightCount++;
    if (this.rightCount < this.checkTouchNodeArr.length) return;
    this.succeed({ start: 0.5, solved: 0.2, finished: 1.5 });
  }
}
