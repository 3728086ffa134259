import {
  audio,
  Component,
  call,
  component,
  delay,
  Figure,
  host,
  instantiate,
  jumpTo,
  type Label,
  type Node,
  NodePool,
  type Picture,
  type Prefab,
  type Sound,
  Sprite,
  stopAll,
  to,
  tween,
} from '../../engine';
import { physics } from '../../engine/physics';
import { itemType, NutItem1, NutItem2, type NutKind } from './nuts';

/** Units a second at which the nuts roll. */
const ROLL = 300;
/** Where the nuts roll in, out of sight. */
const ENTRANCE = -450;
/** How far the stone comes down, and the seconds for the ways down and up: less than between two nuts. */
const BLOW = 92;
const [DOWN, UP] = [0.06, 0.14];
/** The stone breaks at this slip. */
const STONE_BEARS = 3;
/** Seconds for one swing of the hovering hand. */
const HOVER = 2.2;
/** Seconds in which a kernel flies to the jar. */
const FLIGHT = 0.4;
/** Seconds after which the remains of a nut are cleared away. */
const REMAINS = 0.6;

const Item = { Nut: 'item1', Piece: 'item2' } as const;
type Item = (typeof Item)[keyof typeof Item];

/** Nuts roll by under a stone: each tap brings it down. The third blow beside a nut breaks the stone. */
@component('HitNut_GameMgr')
export class HitNut_GameMgr extends Component {
  clickSound!: Sound;
  hitClip!: Sound;
  unhitClip!: Sound;
  stoneBrokenClip!: Sound;
  nutLayer!: Node;
  brokenLayer!: Node;
  /** Behind the jar: here the kernels fall and lie. */
  dropLayer!: Node;
  guidanceLayer!: Node;
  /** A lifted finger, and one that taps while a nut lies under the stone. */
  g1!: Node;
  g2!: Node;
  /** What the stone hits. */
  colliderArea!: Node;
  /** Beyond it a nut is gone. */
  checkNode!: Node;
  nutBrokenPrefab!: Prefab;
  stoneBrokenPrefab!: Prefab;
  nutPrefab!: Prefab;
  walnutPrefab!: Prefab;
  /** One for each kind. */
  walnutRigidBodyPrefab: Prefab[] = [];
  hand!: Node;
  handSp!: Sprite;
  shadowHand!: Node;
  stone!: Node;
  labCurItem!: Label;
  labTotalItem!: Label;
  /** The cracks that each slip leaves in the stone. */
  sf!: Picture;
  /** How far the hand hovers up and down. */
  floatRange = 8;

  gameWin: () => void = () => {};
  gameFail: () => void = () => {};

  readonly poolMap = new Map<Item, NodePool>([
    [Item.Nut, new NodePool()],
    [Item.Piece, new NodePool()],
  ]);
  readonly prefabMap = new Map<Item, Prefab>();

  private kind: NutKind = itemType.hetao;
  private goal = 0;
  private queue: readonly number[] = [1];
  private smashed = 0;
  private slips = 0;
  private isOn = false;
  private isStriking = false;
  private handY = 0;
  private passed = 0;
  private rolledIn = 0;
  private untilNext = 0;

  /** Starts a game. The queue tells the seconds from each nut to the next; at its end it begins anew. */
  init(kind: NutKind, goal: number, queue: readonly number[]): void {
    Object.assign(this, { kind, goal, queue, isOn: true, handY: this.hand.y });
    this.prefabMap.set(Item.Nut, this.nutPrefab).set(Item.Piece, this.walnutPrefab);
    this.labCurItem.string = '0';
    this.labTotalItem.string = String(goal);
    physics.runFor(this);
    this.node.on('start', this.strike, this);
  }

  override update(dt: number): void {
    this.passed += dt;
    for (const nut of this.nuts) this.moveNut(nut, ROLL * dt);
    if (!this.isOn) return;
    this.untilNext -= dt;
    if (this.untilNext <= 0) this.rollIn();
    if (!this.isStriking)
      this.hand.y = this.handY + this.floatRange * Math.sin((this.passed / HOVER) * 2 * Math.PI);
    const isNow = this.nutUnderStone !== null;
    this.g1.active = !isNow;
    this.g2.active = isNow;
  }

  // ---- The nuts ----------------------------------------------------------------------------------------

  private get nuts(): Node[] {
    return [...this.nutLayer.children];
  }

  private rollIn(): void {
    const nut = this.take(Item.Nut);
    nut.position = { x: ENTRANCE, y: 0 };
    nut.get(NutItem1).init(this.kind);
    this.nutLayer.add(nut);
    this.untilNext += this.queue[this.rolledIn++ % this.queue.length];
  }

  private moveNut(nut: Node, way: number): void {
    nut.get(NutItem1).roll(way);
    if (nut.x > this.checkNode.x) this.poolMap.get(Item.Nut)!.put(nut);
  }

  private get nutUnderStone(): Node | null {
    const { x, width } = this.colliderArea;
    const off = (nut: Node) => Math.abs(nut.x - x);
    const [nearest] = this.nuts.sort((one, other) => off(one) - off(other));
    return nearest && off(nearest) < width / 2 ? nearest : null;
  }

  private take(item: Item): Node {
    return this.poolMap.get(item)!.get() ?? instantiate(this.prefabMap.get(item)!);
  }

  // ---- The stone ---------------------------------------------------------------------------------------

  private strike(): void {
    if (!this.isOn || this.isStriking) return;
    this.isStriking = true;
    audio.playEffect(this.clickSound);
    tween(
      this.hand,
      to(DOWN, { y: this.handY - BLOW }, 'quadIn'),
      call(() => this.land()),
      to(UP, { y: this.handY }, 'quadOut'),
      call(() => {
        this.isStriking = false;
      }),
    );
    tween(this.shadowHand, to(DOWN, { scale: 1.2 }), to(UP, { scale: 1 }));
  }

  private land(): void {
    const nut = this.nutUnderStone;
    if (nut) this.smash(nut);
    else this.slip();
  }

  private smash(nut: Node): void {
    this.guidanceLayer.active = false;
    audio.playEffect(this.hitClip);
    this.showBroken(this.nutBrokenPrefab, nut.position, Object.keys(itemType)[this.kind]);
    this.poolMap.get(Item.Nut)!.put(nut);
    this.sendToJar(nut.position);
    this.labCurItem.string = String(++this.smashed);
    if (this.smashed < this.goal) return;
    this.isOn = false;
    this.gameWin();
  }

  /** The kernel hops off the table, and from the jar's mouth on it falls by itself. */
  private sendToJar(from: Node['position']): void {
    const piece = this.take(Item.Piece);
    piece.get(NutItem2).init(this.kind);
    this.brokenLayer.add(piece);
    piece.position = from;
    const mouth = this.brokenLayer.toLocal(this.dropLayer.toWorld({ x: host.random() * 90 - 45, y: 0 }));
    const arrive = () => {
      const fallen = instantiate(this.walnutRigidBodyPrefab[this.kind]);
      this.dropLayer.add(fallen);
      fallen.worldPosition = piece.worldPosition;
      this.poolMap.get(Item.Piece)!.put(piece);
    };
    tween(piece, jumpTo(FLIGHT, mouth, 90), call(arrive));
  }

  private slip(): void {
    this.slips++;
    audio.playEffect(this.unhitClip);
    const crack = this.stone.children[this.slips - 1];
    if (crack) {
      crack.get(Sprite).frame = this.sf;
      crack.active = true;
    }
    if (this.slips < STONE_BEARS) return;
    this.isOn = false;
    this.guidanceLayer.active = false;
    this.stone.active = false;
    audio.playEffect(this.stoneBrokenClip);
    this.showBroken(this.stoneBrokenPrefab, this.colliderArea.position);
    this.gameFail();
  }

  private showBroken(prefab: Prefab, place: Node['position'], skin?: string): void {
    const remains = instantiate(prefab);
    this.brokenLayer.add(remains);
    remains.position = place;
    if (skin) remains.get(Figure).setSkin(skin);
    tween(
      remains,
      delay(REMAINS),
      call(() => remains.destroy()),
    );
  }

  override onDestroy(): void {
    stopAll(this.hand);
    for (const pool of this.poolMap.values()) pool.clear();
  }
}
