import { by, Component, component, delay, forever, host, type Point, type Tween, tween } from '../../engine';

/** How high the node bobs, in units. */
const HEIGHT = 12;

/** Bobs its node while it is enabled. */
@component('FloatEffect')
export class FloatEffect extends Component {
  /** Seconds of one way up and down. */
  duration = 2;
  /** The greatest wait before it begins, so that neighbours don't bob in step. */
  delayRand = 1;

  private home: Point | null = null;
  private bobbing: Tween | null = null;

  override onEnable(): void {
    if (this.home) this.begin();
  }

  override start(): void {
    this.home = this.node.position;
    this.begin();
  }

  override onDisable(): void {
    this.stop();
  }

  /** Ends the bobbing; the node rests where it was at first. */
  stop(): void {
    if (!this.bobbing) return;
    this.unscheduleAllCallbacks();
    this.bobbing.stop();
    this.bobbing = null;
    if (this.home) this.node.y = this.home.y;
  }

  private begin(): void {
    this.home = this.node.position;
    const half = this.duration / 2;
    const round = [by(half, { y: HEIGHT }, 'sineInOut'), by(half, { y: -HEIGHT }, 'sineInOut')];
    this.bobbing = tween(this.node, delay(host.random() * this.delayRand), forever(...round));
  }
}
