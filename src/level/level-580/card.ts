import { Component, component, type Node, to, tween } from '../../engine';

/** Seconds of each half of a turn. */
const HALF = 0.25;

/** A card that lies open at first. It has a face and, over it, a back. */
@component('Item_580')
export class Card extends Component {
  face!: Node;
  bg!: Node;

  type = 0;
  currentState: 'open' | 'turning' | 'covered' | 'chosen' = 'open';

  override onLoad(): void {
    this.bg.active = false;
  }

  cover(): void {
    this.currentState = 'turning';
    this.turn(true, () => {
      this.currentState = 'covered';
    });
  }

  uncover(done: () => void): void {
    this.currentState = 'chosen';
    this.turn(false, done);
  }

  private turn(isCovered: boolean, done: () => void): void {
    tween(this.node, to(HALF, { scaleX: 0 }));
    this.scheduleOnce(() => {
      this.bg.active = isCovered;
      this.face.active = !isCovered;
      tween(this.node, to(HALF, { scaleX: 1 }));
    }, HALF);
    this.scheduleOnce(done, 2 * HALF);
  }
}
