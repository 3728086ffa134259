import { levelPath, riseOf } from '../config';
import { engine, events, find, Hands, instantiate, Node, type Prefab, perform, resources } from '../engine';
import { answerOf, folders } from '../level/rooms';

/** Seconds for the mark to grow once a level is solved, and the longest that an answer may take. */
const MARK = 0.6;
const LONGEST = 120;

/** A level alone on the screen, whose answer a tool plays and stops at any moment. For development. */
export class Rehearsal {
  private passed = 0;
  private isDone = false;
  private isSolved = false;
  private moves: Promise<void> = Promise.resolve();

  private constructor(
    private readonly id: string,
    private readonly root: Node,
  ) {}

  static async open(id: string): Promise<Rehearsal> {
    if (!folders.has(id)) throw new Error(`There is no level ${id}.`);
    const prefab = await resources.load<Prefab>('prefab', levelPath(id));
    // What the level before has left on, a win above all.
    engine.reset();
    engine.openScene(null);
    const holder = new Node('levelNode');
    holder.y = riseOf(id);
    const root = instantiate(prefab);
    find('Canvas')?.add(holder).add(root);
    return new Rehearsal(id, root);
  }

  /** Begins one of the answer's lists of moves. From here on time passes when it is told to. */
  async begin(list = 'solve'): Promise<void> {
    const lists: Record<string, unknown> = { ...(await answerOf(this.id)) };
    const moves = lists[list];
    if (!Array.isArray(moves)) throw new Error(`The answer of level ${this.id} has no list "${list}".`);
    events.once('game_success1', () => {
      this.isSolved = true;
    });
    // Not a pause: a game that stands still forgets the fingers that come down meanwhile.
    engine.frame = () => true;
    this.moves = perform(new Hands(this.root), moves).finally(() => {
      this.isDone = true;
    });
    // A move that fails is told by `finish`.
    this.moves.catch(() => {});
  }

  /** To a moment, in seconds from the begin, as fast as the machine can. */
  async passTo(seconds: number, isEnough: () => boolean = () => false): Promise<void> {
    while (this.passed < seconds && !isEnough()) {
      engine.step();
      this.passed += 1 / 60;
      await new Promise((resolve) => setTimeout(resolve));
    }
  }

  /** To the grown mark, or to a little after the last move when there is none. */
  async finish(): Promise<void> {
    await this.passTo(LONGEST, () => this.isDone);
    await this.moves;
    await this.passTo(this.passed + 10, () => this.isSolved);
    await this.passTo(this.passed + MARK);
  }
}
