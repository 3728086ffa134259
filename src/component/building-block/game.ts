import {
  Component,
  component,
  events,
  find,
  instantiate,
  type Label,
  length,
  type Node,
  type Picture,
  type Point,
  PolygonCollider,
  type Prefab,
  Sprite,
  type Touch,
} from '../../engine';
import { physics, RigidBody } from '../../engine/physics';
import { polygonUnion } from '../../engine/polygons';
import { callPiece } from '../gesture';
import { askForRestart } from '../outcome';
import { LANDED } from './block';
import { woodBlock } from './wood';

/** Rows from the top, each with the ids of its blocks: cells with the same id are one block. */
export type Tower = readonly (readonly number[])[];

/** The tower is so many cells wide and high. */
export const [ACROSS, DOWN] = [5, 8];
/** Further from the tower's axis a block is out, and the tower stands by itself. */
const OUT = 100;
/** A block follows a gentle hand: steps of so many units are too quick for it. */
const QUICK = 15;
/** The ball has fallen when it is lower. */
export const LOWEST = -526.718;

/** Blocks are pulled out of a tower on which a ball lies. */
@component('BuildingBlockGame')
export class BuildingBlockGame extends Component {
  blockLayer!: Node;
  /** As large as the whole tower. */
  blockPrefab!: Prefab;
  ball!: Node;
  /** Shows how many blocks are left to pull: the picture of this number. */
  blockSprite!: Sprite;
  blockSpriteFrame: Picture[] = [];
  lblTime!: Label;

  gridWidth = 0;
  gridHeight = 0;
  /** The tower's upper left corner, from its middle. */
  startPosOffset: Point = { x: 0, y: 0 };
  /** Hears the touches, wherever they begin. */
  protected touchNode!: Node;
  polyList: PolygonCollider[] = [];
  limitBlockAmount = 0;
  /** How many blocks have landed. */
  currentAmount = 0;
  isFail = false;
  /** Seconds that the ball still has to hold out. */
  resultTime = 3;

  onSuccessCallBack: () => void = () => {};
  onFailCallBack: () => void = () => {};

  private isWon = false;
  /** Stays in hand from one touch to the next. */
  private selected: PolygonCollider | null = null;

  override onLoad(): void {
    physics.runFor(this);
    const { width = 0, height = 0 } = this.blockPrefab.root.values;
    this.gridWidth = width / ACROSS;
    this.gridHeight = height / DOWN;
    this.startPosOffset = { x: -width / 2, y: height / 2 };
    this.initTouchEvent();
    this.lblTime.node.opacity = 0;
    this.lblTime.string = this.resultTime;
    events.on(LANDED, this.isFall, this);
  }

  override onDestroy(): void {
    this.touchNode.offOwner(this);
  }

  /** Builds the tower, of which so many blocks have to be pulled. */
  init(tower: Tower, limit: number): void {
    this.limitBlockAmount = limit;
    this.blockSprite.frame = this.blockSpriteFrame[limit];
    this.createBlock(this.initBlockData(tower));
  }

  // ---- The tower ---------------------------------------------------------------------------------------

  /** The outline of each block, in the order of their ids. */
  initBlockData(tower: Tower): Point[][] {
    const ids = [...new Set(tower.flat())].sort((a, b) => a - b);
    return ids.map((id) => {
      const cells = tower.flatMap((row, down) =>
        row.flatMap((each, across) => (each === id ? [this.getOneGridPolyPoints(down, across)] : [])),
      );
      // Cells apart from the first one belong to no block.
      const [first] = cells[0];
      const regions = polygonUnion(cells);
      return (
        regions.find((region) => region.some(({ x, y }) => x === first.x && y === first.y)) ?? regions[0]
      );
    });
  }

  /** A cell's corners, clockwise from the upper left one. */
  getOneGridPolyPoints(row: number, column: number): Point[] {
    const { gridWidth, gridHeight, startPosOffset } = this;
    const [left, top] = [startPosOffset.x + column * gridWidth, startPosOffset.y - row * gridHeight];
    const [right, bottom] = [left + gridWidth, top - gridHeight];
    return [
      { x: left, y: top },
      { x: right, y: top },
      { x: right, y: bottom },
      { x: left, y: bottom },
    ];
  }

  createBlock(outlines: readonly Point[][]): void {
    for (const [index, outline] of outlines.entries()) {
      const block = instantiate(this.blockPrefab);
      block.name = String(index);
      callPiece(block);
      const collider = block.get(PolygonCollider);
      collider.points = outline;
      block.get(RigidBody).type = 'static';
      const { width, height } = block;
      block.get(Sprite).frame = woodBlock(index, outline, width, height);
      this.blockLayer.add(block);
      this.polyList.push(collider);
    }
  }

  // ---- Touch -------------------------------------------------------------------------------------------

  initTouchEvent(): void {
    this.touchNode = find('Canvas')!;
    this.touchNode.on('start', this.select, this);
    this.touchNode.on('move', this.pull, this);
    this.touchNode.on('lift', this.wake, this);
  }

  private select({ location }: Touch): void {
    const touched = this.polyList.find((block) => block.holds(location));
    if (!touched) return;
    this.selected = touched;
    touched.get(RigidBody).type = 'dynamic';
  }

  private pull({ delta }: Touch): void {
    if (this.selected && length(delta) < QUICK) this.selected.node.x += delta.x;
  }

  /** Once a block is out, the others have to stand by themselves. */
  private wake(): void {
    if (!this.selected || Math.abs(this.selected.node.x) <= OUT) return;
    this.selected.friction = 0;
    for (const block of this.polyList) block.get(RigidBody).type = 'dynamic';
  }

  // ---- The verdict -------------------------------------------------------------------------------------

  private isFall(): void {
    if (this.isWon) return;
    this.currentAmount++;
    const left = this.limitBlockAmount - this.currentAmount;
    if (left >= 0) this.blockSprite.frame = this.blockSpriteFrame[left];
    if (left > 0 || this.isFail) return;
    this.touchNode.offOwner(this);
    this.lblTime.node.opacity = 255;
    // Each further block that falls counts, too, and shortens the wait.
    this.schedule(() => this.countDown(), 1);
  }

  private countDown(): void {
    this.resultTime--;
    this.lblTime.string = this.resultTime;
    if (this.resultTime > 0) return;
    this.lblTime.node.opacity = 0;
    this.unscheduleAllCallbacks();
    if (this.ball.y < LOWEST) return;
    this.isWon = true;
    this.ball.get(RigidBody).type = 'static';
    this.onSuccessCallBack();
  }

  override lateUpdate(): void {
    if (this.isFail || this.isWon || this.ball.y >= LOWEST) return;
    this.isFail = true;
    this.lblTime.node.opacity = 0;
    this.onFailCallBack();
    this.unscheduleAllCallbacks();
    this.scheduleOnce(askForRestart, 1);
  }
}
