import { distance, drag, instantiate, type Move, type Node, node, type Point, perform } from '../src/engine';
import { GhostHands, type Pace, rehearsal } from '../src/game/tips/ghostHands';
import { StillCopy } from '../src/game/tips/stillCopy';
import { wayFrom } from '../src/game/tips/wayFrom';
import type { Play } from './play';

/** A hand that goes so far carries something, or draws. */
const CARRIED = 60;

/** Sees drawn hands go, press and lift, and notes how to do the same in the level. */
class Watcher implements Pace {
  readonly moves: Move[] = [];
  /** From where to where the hands went. */
  readonly ways: { from: Point; into: Point }[] = [];
  /** The hands that press, and where they did so last. */
  private readonly pressed = new Map<Node, Point>();
  private readonly fingers: Node[] = [];
  private readonly patience = rehearsal();

  constructor(private readonly level: Node) {}

  async glide(hand: Node, values: Partial<Node>): Promise<void> {
    hand.put(values);
    if (values.scale === undefined || hand.name !== 'hand') return;
    const [finger, spot] = [this.fingerOf(hand), this.spotOf(hand)];
    if (values.scale < 1) {
      this.pressed.set(hand, spot);
      this.ways.push({ from: spot, into: spot });
      this.moves.push((hands) => hands.down(spot, finger));
    } else if (this.pressed.delete(hand)) {
      this.moves.push((hands) => hands.up(finger));
      // A hand needs a moment to its next place.
      if (this.pressed.size === 0) this.moves.push((hands) => hands.wait(0.25));
    }
  }

  async pause(seconds: number): Promise<void> {
    await this.patience.pause(seconds);
    const moved = [...this.pressed].filter(([hand, { x, y }]) => {
      const spot = this.spotOf(hand);
      return spot.x !== x || spot.y !== y;
    });
    for (const [hand] of moved) {
      const [finger, spot] = [this.fingerOf(hand), this.spotOf(hand)];
      this.pressed.set(hand, spot);
      this.ways.at(-1)!.into = spot;
      this.moves.push((hands) => hands.move(spot, finger));
    }
  }

  private spotOf(hand: Node): Point {
    return this.level.toLocal(hand.worldPosition);
  }

  private fingerOf(hand: Node): number {
    if (!this.fingers.includes(hand)) this.fingers.push(hand);
    return this.fingers.indexOf(hand);
  }
}

/** A drawn hand doesn't rest for long. Whoever follows it waits until the level has answered. */
class PatientHands extends GhostHands {
  constructor(
    copy: StillCopy,
    hand: Node,
    private readonly watcher: Watcher,
  ) {
    super(copy, hand, watcher);
  }

  override async wait(seconds: number): Promise<void> {
    await super.wait(seconds);
    if (seconds > 0) this.watcher.moves.push((hands) => hands.wait(seconds));
  }
}

/** Watches the hint of a level as it is now. Fails where it is read. */
async function watch(root: Node, solve: readonly Move[]): Promise<Watcher> {
  const frames: Node[] = [];
  /** A picture of the level, and a hand over it. */
  const drawn = (): [StillCopy, Node] => {
    const copy = new StillCopy(root);
    const frame = root.parent!.add(copy.frame).put({ y: 45.5, scale: 0.65 });
    frames.push(frame);
    return [copy, frame.add(instantiate(node('hand')))];
  };
  try {
    const { moves } = await wayFrom(root, solve, () => new GhostHands(...drawn(), rehearsal()));
    const watcher = new Watcher(root);
    await perform(new PatientHands(...drawn(), watcher), moves);
    return watcher;
  } finally {
    for (const frame of frames) frame.destroy();
  }
}

/** What the hint of a level shows now. */
export const shownIn = async ({ root }: Play, solve: readonly Move[]): Promise<Move[]> =>
  (await watch(root, solve)).moves;

/** Takes what a hint carries first to where it brings the next thing. */
export const misplaced =
  (solve: readonly Move[]): Move =>
  async (hands) => {
    const { ways } = await watch(hands.root, solve).catch(() => ({ ways: [] }));
    const [first, next] = ways.filter(({ from, into }) => distance(from, into) > CARRIED);
    if (next) await drag(first.from, next.into)(hands);
  };
