import { instantiate, type Move, type Node, node, type Point, perform } from '../src/engine';
import { GhostHands, type Pace, rehearsal } from '../src/game/tips/ghostHands';
import { StillCopy } from '../src/game/tips/stillCopy';
import type { Play } from './play';

/** Sees drawn hands go, press and lift, and notes how to do the same in the level. */
class Watcher implements Pace {
  readonly moves: Move[] = [];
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
    goals: GhostHands['goals'],
  ) {
    super(copy, hand, watcher, goals);
  }

  override async wait(seconds: number): Promise<void> {
    await super.wait(seconds);
    if (seconds > 0) this.watcher.moves.push((hands) => hands.wait(seconds));
  }
}

/** What the hint of a level shows now; nothing if it is written. */
export async function shownIn(
  play: Play,
  solve: readonly Move[],
  tell?: (error: unknown) => void,
): Promise<Move[] | null> {
  const frames: Node[] = [];
  /** A picture of the level as it is now, and a hand over it. */
  const drawn = (): [StillCopy, Node] => {
    const copy = new StillCopy(play.root);
    const frame = play.root.parent!.add(copy.frame).put({ y: 45.5, scale: 0.65 });
    frames.push(frame);
    return [copy, frame.add(instantiate(node('hand')))];
  };
  try {
    const trial = new GhostHands(...drawn(), rehearsal());
    await perform(trial, solve);
    const watcher = new Watcher(play.root);
    await perform(new PatientHands(...drawn(), watcher, trial.goals), solve);
    return watcher.moves;
  } catch (error) {
    tell?.(error);
    return null;
  } finally {
    for (const frame of frames) frame.destroy();
  }
}
