import {
  Component,
  component,
  type Figure,
  host,
  type Node,
  type Picture,
  randomNumber,
  type Sprite,
  stopAll,
  to,
  tween,
} from '../../engine';
import { repaint } from '../self-contained';

/** The place of the body among the children. */
const BODY = 2;
/** The splat is so much larger than its picture. */
const SPLAT_SCALE = 2.4;
/** A swatted one hardly moves any more. */
const STUNNED = 0.0001;
const RADIANS = Math.PI / 180;

/** Runs about in its parent's rectangle, which begins at the parent's point, and turns as it likes. */
export class Wanderer extends Component {
  dieSpriteFrame: Picture[] = [];
  dieSprite!: Sprite;
  itemDragonBones!: Figure;

  /** It runs: only then can it be swatted. */
  isStartMove = false;
  /** Units a second. */
  speed = 400;
  /** Seconds since the last turn, and until the next one. */
  time = 0;
  nextChangeTime = 0;
  nextChangeAngle = 0;

  private get body(): Node {
    return this.node.child(BODY)!;
  }

  /** As new, and standing still. */
  init(): void {
    this.nextChangeTime = 0;
    this.nextChangeAngle = 0;
    this.time = 0;
    this.isStartMove = false;
    this.dieSprite.node.active = false;
    stopAll(this.body);
    this.body.opacity = 255;
    this.itemDragonBones.timeScale = 1;
  }

  /** Starts anywhere, in any direction. */
  updateView(): void {
    this.init();
    const { width, height } = this.node.parent!;
    this.node.position = { x: randomNumber(0, width), y: randomNumber(0, height) };
    this.node.angle = randomNumber(0, 360);
    this.run();
  }

  protected run(): void {
    this.isStartMove = true;
    this.chooseTurn();
  }

  private chooseTurn(): void {
    this.nextChangeTime = 0.5 + host.random();
    this.nextChangeAngle = randomNumber(-90, 90);
  }

  override update(dt: number): void {
    if (!this.isStartMove) return;
    const { node } = this;
    const way = this.speed * dt;
    node.x -= way * Math.sin(node.angle * RADIANS);
    node.y += way * Math.cos(node.angle * RADIANS);
    this.time += dt;
    this.turnBack();
    if (this.time < this.nextChangeTime) return;
    node.angle += this.nextChangeAngle;
    this.time = 0;
    this.chooseTurn();
  }

  /** From one wall at a time. */
  private turnBack(): void {
    const { node } = this;
    const { width, height } = node.parent!;
    if (node.x > width || node.x < 0) {
      node.angle = 360 - node.angle;
      node.x = node.x < 0 ? 0 : width;
    } else if (node.y < 0 || node.y > height) {
      node.angle = 180 - node.angle;
      node.y = node.y < 0 ? 0 : height;
    }
  }

  /** It was swatted: a splat stays, and the others run over it. */
  hit(): void {
    this.isStartMove = false;
    const splat = this.dieSprite.node;
    repaint(splat, this.dieSpriteFrame[randomNumber(0, 2)]);
    splat.put({ active: true, scale: SPLAT_SCALE, angle: randomNumber(0, 360) });
    this.itemDragonBones.timeScale = STUNNED;
    this.node.setSiblingIndex(0);
    tween(this.body, to(1, { opacity: 0 }));
  }
}

/** The cockroach that a level can swat. */
@component('Cockroach2')
export class Cockroach2 extends Wanderer {}

/** One that only distracts. */
@component('NoTouchCockroach')
export class NoTouchCockroach extends Wanderer {
  /** Starts where it stands, the way it looks. */
  updateView2(): void {
    this.init();
    this.run();
  }
}
