import { follow, Homes } from '../../component/gesture';
import { isMultiTouch, SelfContained } from '../../component/self-contained';
import { component, delay, forever, type Node, sequence, type Touch, to, tween } from '../../engine';

/** So far, in units, the grass has to go before he is seen. */
const AWAY = 150;
/** How the grass leans while it rustles, in degrees. */
const RUSTLE = [5, -5, 3, 0];

/** Everybody suspects the two by the picnic. The grass watches, and blinks. */
@component('kvorm_qev_level-208')
export class Level_208 extends SelfContained {
  bgNode!: Node;
  grassNode!: Node;
  /** They look out of the grass now and then. */
  eyeNode!: Node;
  roleNode!: Node;

  private homes!: Homes;

  override onLoad(): void {
    this.homes = new Homes([this.grassNode]);
    this.bgNode.on('start', this.onBackground, this);
    this.grassNode.on('move', this.onDrag, this);
    this.grassNode.on('lift', this.onRelease, this);
    tween(
      this.eyeNode,
      forever(
        delay(1.5),
        to(0.1, { opacity: 255, scaleX: -1 }),
        delay(2),
        to(0.1, { scaleX: 1 }),
        delay(2),
        to(0.1, { opacity: 0 }),
      ),
    );
  }

  private isIdle(touch: Touch): boolean {
    return isMultiTouch(touch) || this.isWin;
  }

  private onBackground(touch: Touch): void {
    if (this.isIdle(touch)) return;
    if (this.errorNode) this.errorNode.position = this.node.toLocal(touch.location);
    this.slipUncut();
  }

  private onDrag(touch: Touch): void {
    if (this.isIdle(touch)) return;
    follow(this.grassNode, touch);
    this.eyeNode.active = false;
  }

  private onRelease(touch: Touch): void {
    if (this.isIdle(touch)) return;
    if (this.grassNode.distanceTo(this.roleNode) >= AWAY) {
      this.solve({ start: 0.2, solved: 0.2, finished: 2 }, true);
      return;
    }
    // Whoever only taps hears and sees that there is something to do here.
    this.onClickSound();
    tween(this.grassNode, sequence(...RUSTLE.map((angle) => to(0.08, { angle }))));
    this.homes.send(this.grassNode, 0.3).ended.then((end) => {
      if (end === 'done') this.eyeNode.active = true;
    });
  }
}
