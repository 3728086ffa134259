import { randomNum } from '../../component/numbered-level';
import { BoxCollider, type Collider, Component, component, type Node } from '../../engine';

/** Where a piece comes from: above the screen. */
const TOP = 667;
/** The column in which pieces fall. */
const COLUMN = 750;
/** Units a second for each point of speed. */
const FALL = 60;
/** So little it weaves where nobody waits for it. */
const ASIDE = 25;

/** What a piece asks of its level. */
export interface Catcher {
  bottomNode: Node;
  productFn(): void;
  onBtn(event: { target: Node }, data: number): void;
}

interface Start {
  level: Catcher;
  /** What all pieces are caught with. */
  parent: Node;
  /** What this one has to land on. */
  lastNode: Node;
  index: number;
  /** Nobody has moved the plate for this one. */
  isLeftAlone: boolean;
}

/** Weaves down from the top until it touches the pile or the floor. */
@component('FallingPiece')
export class FallingPiece extends Component {
  speedNum = 4;
  /** It falls. */
  isStart = false;
  /** It has touched something: that counts once. */
  isCrash = false;
  /** The places between which it weaves. */
  actionArray: number[] = [];
  startNum = 0;
  initData!: Start;

  init(data: Start): void {
    const { node } = this;
    this.initData = data;
    this.isStart = true;
    node.setSiblingIndex(data.index);
    const side = (COLUMN - node.width) / 2;
    const below = node.parent!.toLocal(data.lastNode.worldPosition).x;
    const wall = (below || randomNum(-1, 0)) < 0 ? 1 : -1;
    // No burger makes itself: whoever only watches catches nothing.
    const somewhere = () =>
      data.isLeftAlone ? wall * randomNum(side - ASIDE, side) : randomNum(-side, side);
    node.position = { x: somewhere(), y: TOP };
    const collider = node.getComponent(BoxCollider);
    if (collider) collider.enabled = true;
    this.actionArray = Array.from({ length: randomNum(10, 15) }, somewhere);
  }

  override update(dt: number): void {
    if (!this.isStart) return;
    const { node, actionArray } = this;
    const target = actionArray[this.startNum];
    node.x += (target - node.x) / 10;
    if (Math.abs(target - node.x) < 1) this.startNum = (this.startNum + 1) % actionArray.length;
    node.y -= FALL * this.speedNum * dt;
  }

  onCollisionStay({ node: touched }: Collider): void {
    if (this.isCrash) return;
    this.isCrash = true;
    this.isStart = false;
    const { level } = this.initData;
    if (touched === level.bottomNode) level.onBtn({ target: this.node }, 2);
    else this.land();
  }

  /** It stays where it touched, and is what the next one has to land on. */
  private land(): void {
    const { level, parent, lastNode } = this.initData;
    this.node.reparent(parent);
    this.node.scale = 1;
    const covered = lastNode.getComponent(BoxCollider);
    if (covered) covered.enabled = false;
    level.productFn();
    this.destroy();
  }
}
