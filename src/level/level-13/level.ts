import { SelfContained } from '../../component/self-contained';
import {
  audio,
  type Collider,
  call,
  component,
  instantiate,
  type Node,
  NodePool,
  type Prefab,
  type Sound,
  screen,
  stopAll,
  to,
  tween,
} from '../../engine';
import { type Contact, physics } from '../../engine/physics';
import { Ball } from './ball';

/** Seconds between two drops. */
const BEAT = 0.5;
/** Seconds for which one looks at the clean skin. */
const CLEAN = 2;
/** The colliders of what has to be washed away. */
const FOAM = 1;

/** The shower only drips. Trampolines throw the drops to where the foam is. */
@component('kvorm_qev_level-13')
export class Level_13 extends SelfContained {
  /** Holds the drops. */
  ballLayer!: Node;
  ballPrefab!: Prefab;
  ballStartNode!: Node;
  /** Its children have to be washed away. */
  washBody!: Node;
  xiu!: Sound;

  private readonly ballPool = new NodePool();
  private ballList: Node[] = [];

  override onEnable(): void {
    physics.runFor(this);
  }

  override start(): void {
    this.schedule(() => this.drip(), BEAT);
  }

  override onDestroy(): void {
    this.ballPool.clear();
  }

  private drip(): void {
    if (this.washBody.children.length === 0) {
      this.unscheduleAllCallbacks();
      this.succeed({ start: CLEAN + 0.2, solved: 0.2, finished: 1 });
      return;
    }
    for (const ball of [...this.ballList]) if (this.isOutside(ball)) this.takeBack(ball);
    const ball = this.ballPool.get() ?? instantiate(this.ballPrefab);
    const { x, y } = this.ballStartNode;
    this.ballLayer.add(ball).put({ x, y: y - 10 });
    ball.get(Ball).onBeginContact = (_contact: Contact, _own: Collider, other: Collider) =>
      this.land(ball, other);
    this.ballList.push(ball);
  }

  private isOutside({ x, y }: Node): boolean {
    return Math.abs(x) > screen.width / 2 || Math.abs(y) > screen.height / 2;
  }

  private takeBack(ball: Node): void {
    this.ballList = this.ballList.filter((other) => other !== ball);
    this.ballPool.put(ball);
  }

  private land(ball: Node, { tag, node: spot }: Collider): void {
    if (tag !== FOAM) {
      this.onClickSound();
      return;
    }
    audio.playEffect(this.xiu);
    this.takeBack(ball);
    stopAll(spot);
    spot.scale = 1;
    tween(
      spot,
      to(0.2, { scale: 1.3, opacity: 0 }),
      call(() => spot.destroy()),
    );
  }
}
