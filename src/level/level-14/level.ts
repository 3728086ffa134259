import { SelfContained } from '../../component/self-contained';
import { TouchRotate } from '../../component/touch-rotate';
import {
  audio,
  ClipPlayer,
  call,
  component,
  instantiate,
  Label,
  type Node,
  NodePool,
  type Picture,
  type Sound,
  type Sprite,
  to,
  tween,
} from '../../engine';

/** So many sheep put anybody to sleep. */
const ENOUGH = 100;
/** Seconds between two sleep marks. */
const SNORE = 0.3;
const TIMES = { start: 0.2, solved: 0.2, finished: 3.5 };
/** Seconds from the last sheep until the result may show: with the 0.3 s in which the right mark grows. */
const OVER = 4.2;
/** A sheep jumps when it is nearer than this to the fence at the top, in degrees, and so high. */
const JUMP = { within: 24, height: 62 };
/** Seconds in which it comes down when the flock stands. */
const LANDS = 0.2;

/** Counting sheep by hand: turn the flock round the bed until the dog falls asleep. */
@component('kvorm_qev_level-14')
export class Level_14 extends SelfContained {
  /** The wheel; its children are the sheep. */
  sheepRootNode!: Node;
  dogSprite!: Sprite;
  asleepSpriteFrame!: Picture;
  /** Here the numbers rise, copies of `amountLabel`. */
  amountRootNode!: Node;
  amountLabel!: Label;
  zRootNode!: Node;
  tipLabel!: Label;
  countSound!: Sound;

  amount = 0;
  /** The wheel's angle at the last count. */
  oldAngle = 360;
  /** The side to which the next number drifts. */
  fontDir = 0;
  poolMap: Record<string, NodePool> = {};
  poolName = 'font';
  /** 1 while those at the fence walk to the left, -1 while they walk to the right. */
  private facing = 1;
  /** A finger turns the flock; and how much of its height a jump has by now. */
  private isTurning = false;
  private spring = 0;

  override onLoad(): void {
    const wheel = this.sheepRootNode.get(TouchRotate);
    wheel.touchStartCallBack = () => this.turn(true);
    wheel.touchMoveCallBack = (_, step) => this.count(step);
    wheel.touchEndCallBack = () => this.turn(false);
  }

  private turn(isTurning: boolean): void {
    this.isTurning = isTurning;
  }

  override update(dt: number): void {
    // While nobody turns them, they stand.
    const change = dt / LANDS;
    this.spring = Math.min(1, Math.max(0, this.spring + (this.isTurning ? change : -change)));
    const { angle, children } = this.sheepRootNode;
    for (const [index, sheep] of children.entries()) {
      sheep.angle = -angle;
      const fromFence = Math.abs(((angle + (index * 360) / children.length + 180) % 360) - 180);
      const share = Math.min(1, fromFence / JUMP.within);
      const ewe = sheep.child(0)!;
      ewe.y = this.spring * JUMP.height * Math.cos((share * Math.PI) / 2);
      // At the top they walk the other way than at the bottom.
      ewe.scaleX = fromFence < 90 ? this.facing : -this.facing;
    }
  }

  // ---- Counting ----------------------------------------------------------------------------------------

  /** Every turn by one sheep's share of the wheel is a sheep. So is the first touch, and some that tremble. */
  private count(step = 0): void {
    if (this.gameState === 2) return;
    const { angle, children } = this.sheepRootNode;
    const isClockwise = step >= -330 && step <= -0.2;
    if (Math.abs(step) > 0.2) this.facing = isClockwise ? -1 : 1;
    const way = isClockwise ? this.oldAngle - angle : angle - this.oldAngle;
    if (way > 0 && way < 360 / children.length) return;
    this.amount++;
    this.oldAngle = angle;
    audio.playEffect(this.countSound);
    this.showNumber();
    if (this.amount >= ENOUGH && this.gameState === 0) this.fallAsleep();
    this.tipLabel.string = `${Math.min(this.amount, ENOUGH)}/${ENOUGH}`;
  }

  private showNumber(): void {
    const number = this.getObj(this.poolName, this.amountLabel.node);
    this.amountRootNode.add(number);
    number.put({ x: 0, y: 0, scale: 0, opacity: 255, active: true });
    number.get(Label).string = String(this.amount);
    const side = this.fontDir === 0 ? -1 : 1;
    this.fontDir = 1 - this.fontDir;
    tween(
      number,
      to(1, { y: 120, x: 50 * side, opacity: 0, scale: 2 }, 'quintOut'),
      call(() => this.putObj(this.poolName, number)),
    );
  }

  // ---- Sleep -------------------------------------------------------------------------------------------

  private fallAsleep(): void {
    this.dogSprite.frame = this.asleepSpriteFrame;
    this.schedule(() => this.snore(), SNORE);
    this.gameRight();
  }

  private snore(): void {
    const pool = `${this.poolName}z`;
    const mark = this.getObj(pool, this.zRootNode);
    this.node.add(mark);
    mark.active = true;
    const rising = mark.get(ClipPlayer);
    rising.onComplete = () => this.putObj(pool, mark);
    rising.play();
  }

  private gameRight(): void {
    this.gameState = 1;
    this.succeed(TIMES);
    this.scheduleOnce(() => {
      this.gameState = 2;
      this.unscheduleAllCallbacks();
    }, OVER);
  }

  // ---- Nodes that are used again -----------------------------------------------------------------------

  private getObj(pool: string, template: Node): Node {
    this.poolMap[pool] ??= new NodePool();
    return this.poolMap[pool].get() ?? instantiate(template);
  }

  private putObj(pool: string, node: Node): void {
    this.poolMap[pool]?.put(node);
  }

  private clear(pool: string): void {
    this.poolMap[pool]?.clear();
    delete this.poolMap[pool];
  }

  override onDestroy(): void {
    for (const pool of Object.keys(this.poolMap)) this.clear(pool);
  }
}
