import { isTap, swipeOf } from '../../component/gesture';
import { LevelRules } from '../../component/level-base';
import { remark } from '../../component/remark';
import { ClipPlayer, call, component, delay, type Node, type Touch, to, tween } from '../../engine';

/** The way the canal runs, in degrees, and where it leads. */
export const COURSE = 35.183;
const SEA = { x: 609.161, y: 252.418 };

/** A cargo ship is stuck across a canal. The ship is fine; the canal is too narrow. */
@component('kvorm_qev_level-459')
export class Level_459 extends LevelRules {
  /** The upper and the lower bank. */
  touchNode0!: Node;
  touchNode1!: Node;
  /** The water, before and after. */
  wave0!: Node;
  wave1!: Node;
  rivers!: Node;
  ship!: Node;
  /** The ship where it can be touched, under the banks. */
  hull!: Node;
  /** Tractor, crane and elephant. */
  goods!: Node;
  /** What the ship says to all that only pulls at it. */
  stuck!: Node;

  override start(): void {
    this.initTouch(this.touchNode0);
    this.initTouch(this.touchNode1);
    this.hull.on('start', this.tug, this);
    this.goods.on('lift', (touch) => void (isTap(touch) || this.tremble()), this);
  }

  private initTouch(bank: Node): void {
    bank.on('start', () => this.gameBase.onClickSound(), this);
    bank.on('lift', this.push, this);
  }

  /** It sits fast. */
  private tug(): void {
    if (this.isWin) return;
    this.gameBase.onClickSound();
    this.tremble();
  }

  private tremble(): void {
    this.gameBase.shakeNode(this.ship);
    remark(this.stuck);
  }

  private push(touch: Touch): void {
    if (this.isWin) return;
    if (swipeOf(touch) === (touch.currentTarget === this.touchNode0 ? 'up' : 'down')) this.biggerRiver();
    // Who turns it by its ends only makes it tremble.
    else this.tremble();
  }

  private biggerRiver(): void {
    const { rivers, ship, wave0, wave1, gameBase } = this;
    gameBase.gameRight(3.3);
    tween(rivers, to(0.3, { scaleY: 1.1 }));
    tween(
      ship,
      delay(0.3),
      to(1, { angle: COURSE }),
      call(() => ship.getComponent(ClipPlayer)?.play()),
      to(1.5, SEA),
      call(() => {
        wave0.active = false;
        wave1.active = true;
      }),
    );
  }
}
