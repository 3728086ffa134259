import {
  type Clip,
  clip,
  type Figure,
  type Node,
  type NodeData,
  type PartMotion,
  type Picture,
  type Point,
  picture,
} from '../../engine';
import { drawn, line } from '../../look';
import { LevelRules } from '../level-base';
import { whenPulled } from './pulled';
import type { Row } from './unravel';

/** A thread hangs down, and is pulled down. As long as it is, the clip of what comes undone plays on. */
export abstract class PullDown extends LevelRules {
  touchNode!: Node;
  sp!: Figure;

  override onLoad(): void {
    const { sp } = this;
    sp.paused = true;
    sp.onComplete = (name) => this.onUndone(name);
    whenPulled(this, this.touchNode, (isPulled) => {
      sp.paused = !isPulled;
    });
  }

  /** A clip has come to its end. */
  protected abstract onUndone(name: string): void;
}

const THICKNESS = 8;
/** What is narrower than this is worn by a leg: it comes off towards its middle, so that no rest of it hangs in the air. */
const NARROW = 100;
/** Seconds in which the thread's end slips away at last. */
const SLIP = 0.08;
const rounded = (value: number): number => Math.round(value * 100) / 100;

/** Rows that come off one after the other, to and fro, and the thread from there to where it is pulled. */
export function comingOff(
  name: string,
  rows: readonly Row[],
  colour: string,
  end: Point,
  seconds: number,
): { clip: Clip; parts: NodeData[] } {
  const each = seconds / rows.length;
  const thread: Record<'width' | 'angle', Record<number, number>> = { width: {}, angle: {} };
  const motions: Record<string, PartMotion> = { [`${name}-thread`]: thread };
  const reach = (time: number, { x, y }: Point) => {
    thread.width[rounded(time)] = Math.hypot(x - end.x, y - end.y);
    thread.angle[rounded(time)] = (Math.atan2(y - end.y, x - end.x) * 180) / Math.PI;
  };
  const parts = rows.map(({ frame, x, y, width }, index) => {
    const way = width < NARROW ? 0 : index % 2 ? 1 : -1;
    const start = way === 0 ? Math.sign(x - end.x) : way;
    const row = `${name}${index}`;
    motions[row] = { scaleX: { [rounded(index * each)]: 1, [rounded((index + 1) * each)]: 0 } };
    reach(index * each + (index ? 0.01 : 0), { x: x - (start * width) / 2, y });
    reach((index + 1) * each - (index === rows.length - 1 ? SLIP : 0), { x: x + (way * width) / 2, y });
    return picture(row, frame, { x: x + (way * width) / 2, y, width, anchorX: (way + 1) / 2 });
  });
  thread.width[seconds] = 0;
  const strand: Picture = drawn(
    `strand-${colour}`,
    100,
    THICKNESS,
    line(`M0 ${THICKNESS / 2}H100`, colour, THICKNESS),
  );
  const place = { ...end, width: thread.width[0], angle: thread.angle[0], anchorX: 0, height: THICKNESS };
  return { clip: clip(name, seconds, motions), parts: [...parts, picture(`${name}-thread`, strand, place)] };
}
