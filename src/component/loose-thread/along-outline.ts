import {
  collisions,
  component,
  type Drawing,
  type Node,
  type Point,
  type PolygonCollider,
  randomNumber,
  Sprite,
} from '../../engine';
import { LevelRules } from '../level-base';
import { whenPulled } from './pulled';

/** The next row is looked for in such steps. */
const STEP = 10;
/** How far the thread's end trembles to each side. */
const TREMBLE = 3;

/** A stocking comes undone along its outline, row by row, while its thread is pulled down. It wins nothing. */
@component('kvorm_qev_level-435-old - 001')
export class Level_435Old extends LevelRules {
  /** Where the thread leaves the stocking, and where it is held. */
  lineHeadNode!: Node;
  lineTailNode!: Node;
  graphics!: Drawing;
  /** Its sprite is filled, its anchor at its foot. */
  silkStockingNode!: Node;
  polygonCollider!: PolygonCollider;
  /** 1: the rows go from the top to the foot. */
  pullDir = 1;
  touchNode!: Node;
  girl0Node!: Node;
  girl1Node!: Node;

  dir = 1;
  isStart = false;
  speed = 350;
  fallHeight = 5;
  silkStockingStartHeight = 0;

  override onLoad(): void {
    collisions.runFor(this);
    this.silkStockingStartHeight = this.silkStockingNode.height;
    whenPulled(this, this.touchNode, (isPulled) => {
      this.isStart = isPulled;
    });
  }

  override update(dt: number): void {
    if (!this.isStart) return;
    const { lineHeadNode: head, lineTailNode: tail, graphics } = this;
    if (!this.isInSilkStocking(head.position) && !this.nextRow()) return;
    head.x += dt * this.speed * this.dir;
    const trembling = tail.x + randomNumber(-2, 2);
    if (Math.abs(trembling) <= TREMBLE) tail.x = trembling;
    graphics.clear();
    graphics.moveTo(head.x, head.y);
    graphics.lineTo(tail.x, tail.y);
    graphics.stroke();
  }

  /** Turns round at the edge; false if the whole stocking is undone. */
  private nextRow(): boolean {
    const { lineHeadNode: head, silkStockingNode: stocking } = this;
    this.dir *= -1;
    const y = head.y - this.fallHeight * this.pullDir;
    const sprite = stocking.get(Sprite);
    if (y < stocking.y || y > stocking.y + stocking.height) {
      this.isStart = false;
      sprite.fillRange = 0;
      this.girl0Node.active = false;
      this.girl1Node.active = true;
      return false;
    }
    this.silkStockingStartHeight -= this.fallHeight;
    sprite.fillRange = -this.silkStockingStartHeight / stocking.height;
    head.position = this.getLegalPoint(y);
    return true;
  }

  /** The first place of a row that lies in the stocking, or the place below the last one if there is none. */
  private getLegalPoint(y: number): Point {
    const { x } = this.lineHeadNode;
    for (let far = 0; far <= this.silkStockingNode.width; far += STEP) {
      const point = { x: x + far * this.dir, y };
      if (this.isInSilkStocking(point)) return point;
    }
    return { x, y };
  }

  private isInSilkStocking(point: Point): boolean {
    return this.polygonCollider.holds(this.lineHeadNode.parent!.toWorld(point));
  }
}
