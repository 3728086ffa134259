import { component, Drawing, delay, forever, type Node, set, stopAll, to, tween } from '../../engine';
import { LineBoard } from './board';

/** Of the dotted line that shows the way: from one dot to the next, and their radius. */
const [GAP, DOT] = [30, 6];

/** Two sides of cards: each of "s0", "s1" ... belongs to one of "o0", "o1" ... with its number. */
@component('LineMatching')
export class LineMatching extends LineBoard {
  subjectRootNode!: Node;
  optionRootNode!: Node;
  /** Until a card is touched, a finger goes along a dotted line from the first card to its own. */
  fingerNode: Node | null = null;
  xuxianNode: Node | null = null;

  protected get rows(): readonly Node[] {
    return [this.subjectRootNode, this.optionRootNode];
  }
  protected keyOf(item: Node): string {
    return item.name;
  }

  override start(): void {
    const { fingerNode: finger, xuxianNode: dotted } = this;
    if (!finger || !dotted) return;
    const [from, into] = [this.placeOf('s0'), this.placeOf('o0')];
    const dots = Math.floor(Math.hypot(into.x - from.x, into.y - from.y) / GAP);
    const drawing = dotted.get(Drawing);
    for (let dot = 0; dot <= dots; dot++) {
      const share = dot / dots;
      drawing.circle(from.x + (into.x - from.x) * share, from.y + (into.y - from.y) * share, DOT);
    }
    drawing.fill();
    tween(
      finger,
      forever(
        set({ ...from, opacity: 0 }),
        to(0.3, { opacity: 255 }),
        to(1.2, into, 'sineInOut'),
        delay(0.3),
        to(0.3, { opacity: 0 }),
        delay(0.6),
      ),
    );
  }

  protected override touchStart(item: Node): void {
    for (const guide of [this.fingerNode, this.xuxianNode]) {
      if (!guide) continue;
      stopAll(guide);
      guide.active = false;
    }
    super.touchStart(item);
  }
}
