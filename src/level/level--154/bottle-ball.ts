import { randomNum } from '../../component/numbered-level';
import { PhysicsCollider } from '../../component/physics-contact';
import {
  CircleCollider,
  type Collider,
  Component,
  clickLock,
  component,
  Label,
  type Node,
  Sprite,
  type Touch,
} from '../../engine';
import { type Contact, physics, RigidBody } from '../../engine/physics';
import { Manager, PoolType } from '../../frame';

/** Where the pooled ball lies. */
export const BALL_ITEM = 'vipra3/prefabs/smallpart/BottleballItem';

/** Balls come from here, above the jar. */
const FROM = { x: 0, y: 535 };
const SPIN = 5;
/** Seconds for the pile to settle. */
const SETTLES = 3;

/** The line that nothing may reach in the end. */
@component('BottleBallLine')
export class BottleBallLine extends PhysicsCollider {
  /** The last body that touched it. */
  contactID = '';
  private readonly touching = new Set<string>();

  get isContact(): boolean {
    return this.touching.size > 0;
  }

  override onBeginContact(_contact: Contact, _own: Collider, { node }: Collider): void {
    this.contactID = node.uuid;
    this.touching.add(node.uuid);
  }

  override onEndContact(_contact: Contact, _own: Collider, { node }: Collider): void {
    this.touching.delete(node.uuid);
  }

  /** For balls that are taken out. */
  reset(): void {
    this.touching.clear();
  }
}

/** Balls of several sizes have to go into a jar, and stay below a line. */
@component('BottleBall')
export class BottleBall extends Component {
  ballRootNode!: Node;
  /** Its children are the options: the picture of a ball, and how many are left. */
  optionNode!: Node;
  bottleBallLine!: Node;
  itemUrl = BALL_ITEM;

  startAmount: number[] = [];

  /** The rules put their own functions in here. */
  gameRight: () => void = () => {};
  gameError: () => void = () => {};

  override onLoad(): void {
    physics.runFor(this);
    physics.gravity = { x: 0, y: -1000 };
    this.startAmount = this.counts.map(({ string }) => Number(string));
  }

  override onDestroy(): void {
    Manager.nodePool.clear(PoolType.Ball);
  }

  private get counts(): Label[] {
    return this.optionNode.children.map((option) => option.children[1].get(Label));
  }

  /** Each ball needs room to fall: hasty taps drop none. */
  @clickLock(0.2)
  createBallHandle({ currentTarget: option }: Touch): void {
    const [shown, { components }] = option.children;
    const count = components.find((each) => each instanceof Label)!;
    if (Number(count.string) > 0) void this.drop(shown, count);
  }

  private async drop(shown: Node, count: Label): Promise<void> {
    const ball = await Manager.nodePool.getOne(PoolType.Ball, this.itemUrl);
    if (!this.isValid) {
      ball.destroy();
      return;
    }
    // The last one may have gone while this one was on its way.
    if (Number(count.string) <= 0) {
      Manager.nodePool.put(PoolType.Ball, ball);
      return;
    }
    ball.put({ ...FROM, angle: 0, width: shown.width, height: shown.height });
    ball.get(Sprite).frame = shown.get(Sprite).frame;
    ball.get(CircleCollider).radius = shown.width / 2;
    const body = ball.get(RigidBody);
    body.linearVelocity = { x: 0, y: 0 };
    body.angularVelocity = randomNum(0, 1) === 1 ? -SPIN : SPIN;
    this.ballRootNode.add(ball);
    count.string = Number(count.string) - 1;
    this.judgeResult();
  }

  judgeResult(): void {
    if (this.counts.some(({ string }) => string !== '0')) return;
    this.scheduleOnce(() => {
      if (this.bottleBallLine.get(BottleBallLine).isContact) this.gameFail();
      else this.gameRight();
    }, SETTLES);
  }

  gameFail(): void {
    this.gameError();
    for (const ball of [...this.ballRootNode.children]) Manager.nodePool.put(PoolType.Ball, ball);
    this.bottleBallLine.get(BottleBallLine).reset();
    for (const [index, count] of this.counts.entries()) count.string = this.startAmount[index];
  }
}
