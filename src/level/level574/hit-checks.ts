import { type Collider, Component, component } from '../../engine';

/** What the fighters tell their level. */
export interface Match {
  /** A punch of the one or the other is under way. */
  isRuning: boolean;
  isRuning2: boolean;
  womanHits(): void;
  trabeculaHits(): void;
}

/** Counts a touch of two fighters once, until they part or a punch is over. */
abstract class HitCheck extends Component {
  level!: Match;
  other!: HitCheck;
  isCheck = false;

  protected abstract get isPunching(): boolean;
  protected abstract tell(): void;

  onCollisionEnter(_touched: Collider): void {
    if (this.isCheck || !this.isPunching) return;
    this.isCheck = true;
    this.other.isCheck = true;
    this.tell();
  }

  onCollisionExit(): void {
    this.isCheck = false;
  }
}

@component('WomanHitCheck')
export class WomanHitCheck extends HitCheck {
  protected get isPunching(): boolean {
    return this.level.isRuning;
  }
  protected tell(): void {
    this.level.womanHits();
  }
}

@component('TrabeculaHitCheck')
export class TrabeculaHitCheck extends HitCheck {
  protected get isPunching(): boolean {
    return this.level.isRuning2;
  }
  protected tell(): void {
    this.level.trabeculaHits();
  }
}
