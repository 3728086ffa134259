import {
  type ClipPlayer,
  type Collider,
  Component,
  collisions,
  component,
  events,
  hide,
  instantiate,
  type Label,
  type Node,
  NodePool,
  type Prefab,
  sequence,
  type Touch,
  to,
  tween,
} from '../../engine';
import { Language } from '../../language';
import { glide } from '../gesture';
import { LevelRules } from '../level-base';
import { askForRestart } from '../outcome';
import { dropLists } from './drops';
import texts from './words';

declare global {
  interface GameEvents {
    addBody: [];
    recovery: [piece: { name: PoolName; node: Node }];
    fail: [];
  }
}

/** What a piece may touch: the head that catches it, the belly where it ends, and the ground where it is lost. */
const [HEAD, BELLY, GROUND] = [1, 2, 3];
/** Units a second at which pieces fall, and a swallowed one slides down the neck. */
const [FALL, SLIDE] = [630, 500];
/** How long a piece makes the neck, and how long that is at first. */
export const PIECE = 45;
const SHORT = 100;
/** The head stays at this height once the neck is longer; then the rest of the giraffe sinks. */
const LONGEST_SEEN = 430;
/** How far it can go to each side. */
const REACH = 196.051;
const COLUMN = 45;
const SKY = 680.445;
/** Here a column has left the screen. */
const GONE = -690;

type PoolName = 'neckRoot' | 'neck' | 'swallowItem';
const Falling = { Caught: 'addBody', Done: 'recovery', Lost: 'fail' } as const;
const recover = (name: PoolName, node: Node): void => events.emit(Falling.Done, { name, node });

/** Some pieces in a column, on their way down. */
@component('NeckRoot')
export class NeckRoot extends Component {
  private isFalling = true;

  override onEnable(): void {
    this.isFalling = true;
    events.on(Falling.Lost, this.stand, this);
  }
  override onDisable(): void {
    events.offOwner(this);
  }

  private stand(): void {
    this.isFalling = false;
  }

  override update(dt: number): void {
    if (!this.isFalling) return;
    this.node.y -= FALL * dt;
    if (this.node.y <= GONE) recover('neckRoot', this.node);
  }
}

/** A piece of neck. */
@component('Neck')
export class Neck extends Component {
  onCollisionEnter({ tag }: Collider): void {
    if (tag === HEAD) {
      events.emit(Falling.Caught);
      recover('neck', this.node);
    } else if (tag === GROUND) {
      events.emit(Falling.Lost);
    }
  }
}

/** A swallowed piece, on its way down the neck. */
@component('SwallowItem')
export class SwallowItem extends Component {
  speed = SLIDE;

  override update(dt: number): void {
    this.node.y -= this.speed * dt;
  }

  onCollisionEnter({ tag }: Collider): void {
    if (tag === BELLY) recover('swallowItem', this.node);
  }
}

/** Necks fall from the sky, and a giraffe needs them all. */
@component('kvorm_qev_level-651')
export class GiraffeNeck extends LevelRules {
  touch!: Node;
  giraffe!: Node;
  body!: Node;
  neck!: Node;
  /** Sits on the neck. */
  head!: Node;
  /** All that the giraffe grows past. */
  landscape: Node[] = [];
  dropNeckRoot!: Node;
  neckPrefabRoot!: Prefab;
  neckPrefab!: Prefab;
  swallowRoot!: Node;
  swallowPrefab!: Prefab;
  swallowSpine!: ClipPlayer;
  finger!: Node;
  score!: Label;
  levelID = -651;

  /** Pieces caught. */
  M = 0;
  needAddAmount = 0;
  isFail = false;
  private readonly poolMap = new Map<PoolName, NodePool>();
  private ground = 0;

  override onLoad(): void {
    collisions.runFor(this);
    this.ground = this.giraffe.y;
    this.touch.on('start', () => this.onClickSound(), this);
    this.touch.on('move', this.steer, this);
    this.showFinger();
    this.grow();
    const drops = dropLists[this.levelID];
    this.needAddAmount = drops.reduce((sum, [, , pieces]) => sum + pieces, 0);
    for (const [seconds, column, pieces] of drops)
      this.scheduleOnce(() => this.drop(column, pieces), seconds);
    events.on(Falling.Caught, this.addBody, this);
    events.on(Falling.Lost, this.fail, this);
    events.on(
      Falling.Done,
      ({ name, node }: { name: PoolName; node: Node }) => this.putObj(name, node),
      this,
    );
  }

  override onDestroy(): void {
    for (const pool of this.poolMap.values()) pool.clear();
  }

  private showFinger(): void {
    const leave = sequence<Node>(to(0.6, { x: 0, opacity: 0 }), hide());
    tween(this.finger, to(1.2, { x: 150 }), to(1.2, { x: -150 }), to(1.2, { x: 150 }), leave);
  }

  // ---- Pools -------------------------------------------------------------------------------------------

  private getObj(name: PoolName, template: Prefab): Node {
    const node = this.poolMap.get(name)?.get() ?? instantiate(template);
    node.active = true;
    return node;
  }

  private putObj(name: PoolName, node: Node): void {
    const pool = this.poolMap.get(name) ?? new NodePool();
    this.poolMap.set(name, pool);
    pool.put(node);
  }

  // ---- Falling -----------------------------------------------------------------------------------------

  private drop(column: number, pieces: number): void {
    const group = this.getObj('neckRoot', this.neckPrefabRoot);
    group.removeAllChildren();
    for (let index = 0; index < pieces; index++) {
      group.add(this.getObj('neck', this.neckPrefab)).position = { x: 0, y: -PIECE * index };
    }
    group.position = { x: COLUMN * column, y: SKY + PIECE * pieces };
    this.dropNeckRoot.add(group);
  }

  private addBody(): void {
    if (this.isFail) return;
    this.onClickSound();
    this.M++;
    this.grow();
    this.swallow();
    if (this.M < this.needAddAmount) return;
    this.isWin = true;
    this.gameBase.gameRight(1);
  }

  /** The neck grows; when it gets too long for the screen, the giraffe sinks instead, with the ground it stands on. */
  private grow(): void {
    this.score.string = Language.formatStr(texts.metres.zh, this.M);
    const length = SHORT + this.M * PIECE;
    this.neck.height = length;
    this.head.y = this.neck.y + length;
    const sunk = Math.max(0, length - LONGEST_SEEN);
    this.giraffe.y = this.ground - sunk;
    if (sunk > 0) for (const part of this.landscape) glide(part, { x: 0, y: -sunk }, 0.1);
  }

  private swallow(): void {
    this.swallowSpine.play();
    const lump = this.getObj('swallowItem', this.swallowPrefab);
    this.swallowRoot.add(lump).position = { x: 0, y: 0 };
  }

  private fail(): void {
    if (this.isFail || this.isWin) return;
    this.isFail = true;
    this.gameBase.showWrong();
    this.unscheduleAllCallbacks();
    this.scheduleOnce(askForRestart, 1);
  }

  private steer({ delta }: Touch): void {
    if (this.isFail || this.isWin) return;
    const { giraffe, body } = this;
    const x = giraffe.x + delta.x;
    if (Math.abs(delta.x) >= 2) body.scaleX = Math.sign(delta.x);
    if (Math.abs(x) <= REACH) giraffe.x = x;
  }
}
