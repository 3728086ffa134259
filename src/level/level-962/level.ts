import { PieceLevel } from '../../component/piece-level';
import {
  audio,
  by,
  call,
  component,
  delay,
  host,
  instantiate,
  type Node,
  parallel,
  remove,
  type Sound,
  tween,
} from '../../engine';

/** Pellets in a portion, and the seconds from one to the next. */
const [PELLETS, EVERY] = [10, 0.08];
/** Seconds until the box is tipped. */
const TIPPED = 0.1;
/** How deep a pellet sinks, and how long that takes. */
const [DEPTH, SECONDS] = [650, 8];
/** How far it drifts to a side: at least, and how much more at most. */
const [DRIFT, MORE] = [50, 30];

/** A toy without an end: fish, and a box of food. */
@component('kvorm_qev_level-962')
export class Level_962 extends PieceLevel {
  /** The tank, the box, the water in which the food sinks, and what else stands there. */
  m1!: Node;
  m2!: Node;
  m3!: Node;
  m4!: Node;
  m5!: Node;
  openbox!: Sound;

  /** A portion is on its way out of the box. */
  private only2 = false;

  override onLoad(): void {
    this.m2.on('start', this.addFeed, this);
  }

  private addFeed(): void {
    if (this.only2) return;
    this.only2 = true;
    audio.playEffect(this.openbox);
    tween(
      this.m2,
      by(TIPPED, { x: -30, y: -100 }, 'quadOut'),
      delay(0.1),
      by(0.1, { x: 30, y: 100 }, 'quadOut'),
      call(() => void (this.only2 = false)),
    );
    for (let pellet = 0; pellet < PELLETS; pellet++)
      this.scheduleOnce(() => this.drop(), TIPPED + EVERY * pellet);
  }

  private drop(): void {
    const { m3: water } = this;
    const [sample] = this.m2.children;
    const pellet = water.add(instantiate(sample));
    const { x, y } = water.toLocal(sample.worldPosition);
    pellet.position = { x: x + Math.ceil(host.random() * 50) - 25, y };
    const way = this.randomNum(-MORE, MORE);
    const drift = way + Math.sign(way) * DRIFT;
    tween(
      pellet,
      parallel<Node>(
        by(SECONDS, { x: drift, y: -DEPTH }, 'quadOut'),
        by(SECONDS, { opacity: -255 }, 'quadOut'),
      ),
      remove(),
    );
  }

  private randomNum(least: number, greatest: number): number {
    return Math.trunc(host.random() * (greatest - least + 1) + least);
  }
}
