import { celebrate, winAfter } from '../../component/outcome';
import { GameState, isMultiTouch } from '../../component/self-contained';
import {
  audio,
  Component,
  component,
  type Figure,
  instantiate,
  type Label,
  type Node,
  NodePool,
  type Prefab,
  type Sound,
  type Touch,
} from '../../engine';
import { physics } from '../../engine/physics';
import { Shit } from './piece';

/** Where the dog turns round. */
const [LEFT_END, RIGHT_END] = [-291.262, 307.67];
/** So many have to land in the toilet. */
const WANTED = 5;
/** Seconds after which a piece can be dropped again. */
const RETURNS_AFTER = 6;

/** A dog runs to and fro above a toilet, and every tap makes it drop something. Five have to land in it. */
@component('kvorm_qev_level-92')
export class Level_92 extends Component {
  imgRight!: Node;
  rightSound!: Sound;
  clickSound!: Sound;
  waterSound!: Sound;
  dogNode!: Node;
  /** Holds the dropped pieces and runs with the dog; what falls leaves it behind. */
  shitRootNode!: Node;
  shitPrefab!: Prefab;
  touchNode!: Node;
  amountLabel!: Label;
  closestoolNode!: Node;
  waterDragonBones!: Figure;

  gameState: number = GameState.Playing;
  moveDir = 1;
  /** Units per second. */
  speed = 500;
  poolName = 'shit';
  amount = 0;

  private readonly poolMap = new Map<string, NodePool>();

  override onLoad(): void {
    physics.runFor(this);
    physics.gravity = { x: 0, y: -320 };
  }

  override start(): void {
    this.touchNode.on('end', this.drop, this);
  }

  override update(dt: number): void {
    const { dogNode, shitRootNode } = this;
    const way = dt * this.speed * this.moveDir;
    dogNode.x += way;
    shitRootNode.x += way;
    if (dogNode.x >= RIGHT_END) this.moveDir = -1;
    else if (dogNode.x <= LEFT_END) this.moveDir = 1;
    // The dog looks where it runs.
    dogNode.scaleX = -this.moveDir;
  }

  private drop(touch: Touch): void {
    if (isMultiTouch(touch) || this.gameState !== GameState.Playing) return;
    const piece = this.getObj(this.poolName, this.shitPrefab);
    Object.assign(piece.get(Shit), { isReceive: false, onReceived: () => this.addAmount() });
    piece.put({ x: 0, y: 0, angle: 0, active: true });
    this.shitRootNode.add(piece);
    this.scheduleOnce(() => this.putObj(this.poolName, piece), RETURNS_AFTER);
  }

  /** Counts a piece that has landed. */
  addAmount(): void {
    if (this.amount >= WANTED) return;
    this.amount++;
    this.amountLabel.string = `${this.amount}/${WANTED}`;
    this.waterDragonBones.node.active = true;
    this.waterDragonBones.play('newAnimation', 1);
    audio.playEffect(this.waterSound);
    if (this.amount < WANTED) return;
    this.gameState = GameState.Busy;
    this.gameRight();
  }

  private gameRight(): void {
    winAfter(this, 0.2, () => celebrate(this.imgRight, this.rightSound, { solved: 0.2, finished: 1 }));
  }

  onClickSound(): void {
    audio.playEffect(this.clickSound);
  }

  // ---- Pools -------------------------------------------------------------------------------------------

  getObj(name: string, prefab: Prefab): Node {
    return this.poolMap.get(name)?.get() ?? instantiate(prefab);
  }

  putObj(name: string, node: Node): void {
    const pool = this.poolMap.get(name) ?? new NodePool();
    this.poolMap.set(name, pool);
    pool.put(node);
  }

  clear(name: string): void {
    this.poolMap.get(name)?.clear();
    this.poolMap.delete(name);
  }

  override onDestroy(): void {
    this.clear(this.poolName);
  }
}
