import {
  type Collider,
  instantiate,
  type Node,
  NodePool,
  type Prefab,
  screen,
  type Touch,
} from '../../engine';
import type { Contact } from '../../engine/physics';
import { LineGame } from '../line-game';
import { reportLost } from '../outcome';
import type { PhysicsContact } from '../physics-contact';

/** So many seconds after the last line, so few balls where they are wanted mean that the lines keep them away. */
const [PATIENCE, FEW] = [12, 5];

/** Balls pour down without end. Lines have to lead enough of them to where they are wanted. */
export abstract class Pouring extends LineGame {
  loveBall!: Prefab;
  loveBallLayer!: Node;
  /** Where they are wanted. */
  area!: PhysicsContact;

  /** How many are there. */
  ballNum = 0;
  /** How many were there at the last look: lines may be clogged. */
  private lastNum = -1;
  protected loveBallList: Node[] = [];
  protected readonly loveBallPool = new NodePool();

  /** Seconds between two looks at what has fallen off the screen, and the most balls in play. */
  protected abstract readonly borderEvery: number;
  protected abstract readonly most: number;
  protected abstract readonly pourEvery: number;

  /** Lets some balls fall. */
  protected abstract pour(): void;
  /** Whether one that has come or gone counts. */
  protected abstract counts(ball: Collider, isInside: boolean): boolean;
  protected abstract onBall(): void;

  override start(): void {
    this.area.onBeginContact = (_contact: Contact, _own: Collider, ball: Collider) => {
      if (!this.counts(ball, true)) return;
      this.ballNum++;
      this.onBall();
    };
    this.area.onEndContact = (_contact: Contact, _own: Collider, ball: Collider) => {
      if (this.counts(ball, false)) this.ballNum--;
    };
    this.schedule(() => this.sweep(), this.borderEvery);
    this.schedule(() => {
      if (this.isGame && this.loveBallList.length <= this.most) this.pour();
    }, this.pourEvery);
  }

  override onDestroy(): void {
    super.onDestroy();
    this.loveBallPool.clear();
  }

  override onDrawEndCallBack(touch: Touch): void {
    super.onDrawEndCallBack(touch);
    this.unschedule(this.noticeRoof);
    this.lastNum = -1;
    this.scheduleOnce(this.noticeRoof, PATIENCE);
  }

  private readonly noticeRoof = (): void => {
    if (!this.isGame) return;
    const isClogged = this.loveBallList.length > this.most && this.ballNum === this.lastNum;
    if (this.ballNum <= FEW || isClogged) {
      reportLost();
      return;
    }
    this.lastNum = this.ballNum;
    this.scheduleOnce(this.noticeRoof, PATIENCE);
  };

  override onDrawFailCallBack(): void {
    this.slip();
  }

  protected drop(x: number, y: number): Node {
    const ball = this.loveBallPool.get() ?? instantiate(this.loveBall);
    this.loveBallLayer.add(ball).put({ x, y });
    this.loveBallList.push(ball);
    return ball;
  }

  private sweep(): void {
    const gone = this.loveBallList.filter(({ y, height }) => y < -screen.height / 2 - height);
    this.loveBallList = this.loveBallList.filter((ball) => !gone.includes(ball));
    for (const ball of gone) this.loveBallPool.put(ball);
  }
}
