import {
  type Box,
  Component,
  component,
  contains,
  distanceToSegment,
  type Node,
  type Point,
} from '../../engine';
import type { ArmLine } from './arms';

/** What a person wears and carries. */
const CARRIED = ['hair', 'hat', 'item'];
/** A thumb may miss an arm by so much. */
const NEAR = 6;

/** Lets fingers take a person by all that one sees: also by an arm, the hair, the hat and what is in the hand. */
@component('Grasp')
export class Grasp extends Component {
  static override readonly isEngineOwn = true;

  /** Where the arms lie, from the middle of the person, y up. */
  arms: readonly ArmLine[] = [];
  /** Hair that stands off the head. */
  hair: Box = { x: 0, y: 0, width: 0, height: 0 };

  override onLoad(): void {
    this.node.touchParts.outline = (point) => this.node.holds(point) || this.isBeside(point);
  }

  private isBeside(point: Point): boolean {
    const { node, arms, hair } = this;
    if (CARRIED.some((name) => isShownAt(node.child(name), point))) return true;
    if (!isShownAt(node.child('body'), point)) return false;
    const place = node.toLocal(point);
    if (contains(hair, place)) return true;
    return arms.some(({ points: [shoulder, elbow, hand], thick }) => {
      const far = Math.min(distanceToSegment(place, shoulder, elbow), distanceToSegment(place, elbow, hand));
      return far < thick / 2 + NEAR;
    });
  }
}

const isShownAt = (part: Node | null, point: Point): boolean =>
  Boolean(part?.activeInHierarchy && part.holds(point));
