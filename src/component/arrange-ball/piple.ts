import { by, Component, call, component, type Node, type Point, stopAll, to, tween } from '../../engine';
import { ArrangeBall } from './ball';

/** So many balls fill a tube. */
export const FULL = 4;
/** How thick the glass is below the lowest ball. */
const BOTTOM = 7;

/** A tube. Its point (0, 0) is the middle of its lower end. */
@component('ArrangeBallPiple')
export class ArrangeBallPiple extends Component {
  /** The tube's place on the board. */
  index = 0;
  /** The lowest one first. */
  ballList: Node[] = [];
  /** The top ball hovers over the tube. */
  isTouchBall = false;

  private home: Point | null = null;
  private onFinish: () => void = () => {};

  setPipleFinishCallBack(hear: () => void): void {
    this.onFinish = hear;
  }

  /** Puts a ball on top. Resolves when it rests. */
  async pushBall(ball: Node, isAnimated = false): Promise<void> {
    const before = this.topBall;
    if (isAnimated && before) {
      stopAll(before);
      before.position = restOf(before, this.ballList.length - 1);
    }
    this.ballList.push(ball);
    const rest = restOf(ball, this.ballList.length - 1);
    stopAll(ball);
    if (!isAnimated) {
      this.node.add(ball);
      ball.position = rest;
      return;
    }
    // It leaves from above its old tube, and keeps its place on the screen as it changes over.
    if (ball.parent) ball.position = liftedOver(ball.parent, ball);
    ball.reparent(this.node);
    await tween(
      ball,
      to(0.1, liftedOver(this.node, ball)),
      to(0.4, rest, 'bounceOut'),
      call(() => this.land()),
    ).ended;
  }

  popBall(): Node | undefined {
    this.isTouchBall = false;
    return this.ballList.pop();
  }

  /** Lifts the top ball, or puts it back. Tells whether it is up now. */
  switchTouchBall(): boolean {
    this.setIsTouchBall(!this.isTouchBall);
    return this.isTouchBall;
  }

  setIsTouchBall(isLifted: boolean): void {
    const ball = this.topBall;
    this.isTouchBall = isLifted && ball !== undefined;
    if (!ball) return;
    if (!isLifted) {
      this.updateLastBallPos(true);
      return;
    }
    stopAll(ball);
    tween(ball, to(0.2, liftedOver(this.node, ball)));
  }

  updateLastBallPos(isAnimated = false): void {
    const ball = this.topBall;
    if (!ball) return;
    const rest = restOf(ball, this.ballList.length - 1);
    stopAll(ball);
    if (isAnimated) tween(ball, to(0.4, rest, 'bounceOut'));
    else ball.position = rest;
  }

  isBallMax(): boolean {
    return this.ballList.length >= FULL;
  }

  /** Whether all balls are of one type. */
  get isUniform(): boolean {
    return new Set(this.types).size <= 1;
  }
  get types(): number[] {
    return this.ballList.map((ball) => ball.get(ArrangeBall).getType());
  }

  /** Two hops. */
  showFinishEff(): void {
    this.home ??= this.node.position;
    stopAll(this.node);
    this.node.position = this.home;
    tween(this.node, ...[20, -20, 20, -20].map((y) => by(0.1, { y })));
  }

  private get topBall(): Node | undefined {
    return this.ballList.at(-1);
  }

  private land(): void {
    if (!this.isBallMax() || !this.isUniform) return;
    this.onFinish();
    this.showFinishEff();
  }
}

/** Where a ball rests in its tube, with so many below it. */
export const restOf = ({ height }: Node, below: number): Point => ({
  x: 0,
  y: height / 2 + below * height + BOTTOM,
});

/** Where a lifted ball is: just above the tube's mouth. */
const liftedOver = (tube: Node, ball: Node): Point => ({ x: 0, y: tube.height + ball.height / 2 });
