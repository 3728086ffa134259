import { Component, component, distance, events, type Node, type Point } from '../../engine';
import { Handling } from '../gesture';
import { LevelEvent } from '../outcome';

/** What lies so near to its place, in units, lies there. */
const NEAR = 20;

/** Remembers how a level began: what was there at first, and what has come of it since. */
@component('Beginning')
export class Beginning extends Component {
  /** This attempt can't be won any more: only a restart helps. */
  isLost = false;
  /** What was done runs on by itself, to a win or a loss. */
  isDecided = false;
  /** What was there, and where. */
  private there: ReadonlyMap<Node, Point> = new Map();

  override onLoad(): void {
    const lose = () => {
      this.isLost = true;
    };
    events.on(LevelEvent.Lost, lose, this);
    const decide = () => {
      this.isDecided = true;
    };
    events.on(LevelEvent.Decided, decide, this);
  }

  /** A step later the rules have set the scene up: from then on, what goes was there. */
  override start(): void {
    this.scheduleOnce(() => {
      this.there = new Map(shownIn(this.node).map((node) => [node, node.worldPosition]));
    });
  }

  /** It was there, and play has taken it away: what it was for is done. */
  isOver(thing: Node): boolean {
    return !isThere(thing) && this.there.has(thing);
  }

  /** What fingers have carried elsewhere, and where it lay at first. */
  get strays(): [thing: Node, home: Point][] {
    const { carried } = this.node.get(Handling);
    return [...this.there].filter(
      ([thing, home]) =>
        carried.has(thing) && thing.activeInHierarchy && distance(thing.worldPosition, home) > NEAR,
    );
  }
}

const isThere = (node: Node): boolean => node.activeInHierarchy && node.opacity > 0 && node.scale !== 0;
const shownIn = (node: Node): Node[] => (isThere(node) ? [node, ...node.children.flatMap(shownIn)] : []);
