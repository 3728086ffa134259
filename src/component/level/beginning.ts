import { Component, component, events, type Node, touch } from '../../engine';
import { LevelEvent } from '../outcome';

/** Remembers how a level began: what was there at first, and what has come of it since. */
@component('Beginning')
export class Beginning extends Component {
  isTouched = false;
  /** This attempt can't be won any more: only a restart helps. */
  isLost = false;
  private there: ReadonlySet<Node> = new Set();

  override onLoad(): void {
    touch.watch(this, {
      start: () => {
        this.isTouched = true;
      },
    });
    const lose = () => {
      this.isLost = true;
    };
    events.on(LevelEvent.Lost, lose, this);
  }

  /** A step later the rules have set the scene up: from then on, what goes was there. */
  override start(): void {
    this.scheduleOnce(() => {
      this.there = new Set(shownIn(this.node));
    });
  }

  /** It was there, and play has taken it away: what it was for is done. */
  isOver(thing: Node): boolean {
    return !thing.activeInHierarchy && this.there.has(thing);
  }
}

const shownIn = (node: Node): Node[] =>
  node.activeInHierarchy ? [node, ...node.children.flatMap(shownIn)] : [];
