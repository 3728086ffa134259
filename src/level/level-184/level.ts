import { ActionUtils } from '../../component/action-utils';
import { callTied, Homes, SWIPE_LENGTH } from '../../component/gesture';
import { offerGoods } from '../../component/goods';
import { SelfContained } from '../../component/self-contained';
import { audio, call, component, type Node, type Sound, screen, type Touch, to, tween } from '../../engine';

/** So far from its place the gate sticks, until it is pushed with a swing. */
const PLAY = 100;

/** A lion behind a gate is offered meat, wool and a crown. The gate can be slid away. */
@component('kvorm_qev_level-184')
export class Level_184 extends SelfContained {
  /** The gate. */
  m1!: Node;
  /** The lion: sad, and then what there is to see of a free one. */
  m2!: Node;
  /** What he doesn't want. */
  m3!: Node;
  m4!: Node;
  m5!: Node;
  /** The doorway, where the gate can be pushed, too. */
  m6!: Node;
  /** His friends. */
  m7!: Node;
  m8!: Node;
  m9!: Node;
  m10!: Node;
  /** What hangs on the gate. */
  m11!: Node;
  /** The chime of freedom. */
  star!: Sound;
  /** The gate on its rail. */
  slide!: Sound;

  private isMoving = false;
  private startX = 0;
  private posList!: Homes;

  override start(): void {
    const { m1: gate, m3, m4, m5, m6: doorway, m11: sign } = this;
    this.posList = new Homes([gate]);
    callTied(gate, () => [[sign, 1]]);
    offerGoods([m3, m4, m5], this, { snaps: true });
    for (const area of [gate, doorway]) {
      area.on('start', this.grip, this);
      area.on('move', this.push, this);
      area.on('lift', this.release, this);
    }
  }

  private grip({ location }: Touch): void {
    if (this.isWin) return;
    this.isMoving = true;
    this.startX = location.x;
  }

  private push({ delta }: Touch): void {
    const { m1, m11 } = this;
    if (this.isWin || !this.isMoving || Math.abs(m1.x - this.posList.of(m1).x) > PLAY) return;
    m1.x += delta.x;
    m11.x += delta.x;
  }

  private release({ location }: Touch): void {
    if (this.isWin) return;
    this.isMoving = false;
    const way = location.x - this.startX;
    if (Math.abs(way) > SWIPE_LENGTH) this.open(Math.sign(way));
  }

  private open(side: number): void {
    const { m1: gate, m11: sign } = this;
    this.isWin = true;
    const off = { x: side * screen.width };
    audio.playEffect(this.slide);
    tween(sign, to(0.3, off));
    tween(
      gate,
      to(0.3, off),
      call(() => this.free()),
    );
  }

  private free(): void {
    const { m2: lion } = this;
    lion.children.forEach((part, index) => {
      part.active = index > 0;
    });
    const bounce = (animal: Node) => tween(animal, ActionUtils.hopAction(10, 8));
    for (const animal of [this.m7, this.m8]) bounce(animal);
    this.scheduleOnce(() => [this.m9, this.m10].forEach(bounce), 0.1);
    audio.playEffect(this.star);
    this.scheduleOnce(() => this.succeed({ start: 0.3, solved: 0.5, finished: 0.7 }, true), 1.5);
  }
}
