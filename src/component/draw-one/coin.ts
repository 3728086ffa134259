/*
 * Bobs a coin after a random delay, and lifts, flips and fades it once it is collected.
 */
import { by, Component, component, delay, forever, host, type Node, stopAll, to, tween } from '../../engine';

/** Seconds in which a collected coin flies off. */
const GONE = 0.7;

@component('DrawOneCoin')
export class DrawOneCoin extends Component {
  spCoinNode!: Node;
  shadowNode!: Node;

  override start(): void {
    // 5 - 10 + 5 is 0, so the coin doesn't drift however often this repeats.
    const bob = forever(by(0.5, { y: 5 }), by(1, { y: -10 }, 'smooth'), by(0.5, { y: 5 }));
    tween(this.spCoinNode, delay(host.random()), bob);
  }

  playGetCoin(): void {
    // Ends the endless bob, which would go on changing y during the flight.
    stopAll(this.spCoinNode);
    tween(this.spCoinNode, by(GONE, { y: 150 }));
    tween(
      this.spCoinNode,
      ...[0, 1, 2].flatMap(() => [by(GONE / 6, { scaleX: -0.9 }), by(GONE / 6, { scaleX: 0.9 })]),
    );
    tween(this.node, to(GONE, { opacity: 0 }));
  }

  setShadowVisible(isVisible: boolean): void {
    this.shadowNode.active = isVisible;
  }
}
