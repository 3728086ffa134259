import {
  add,
  Component,
  component,
  contains,
  type Drawing,
  distance,
  intersects,
  length,
  type Node,
  type Point,
  scaled,
  subtract,
  type TiledMap,
  type Touch,
} from '../../engine';
import { callPen } from '../gesture';

/** A finger that came out of a wall goes on only this close to the path's end. */
const NEAR = 200;
/** A path's points lie further apart than this, in units. After a wide move there are points in between. */
const GAP = 5;
/** From here on a move is wide: there may be a wall in between. */
const WIDE = 10;
/** The usual walk, in units per second. A path of more points than this takes a second for as many. */
const SPEED = 500;
/** How a walker sways: degrees, and units of the way for each radian. */
const [WADDLE, STRIDE] = [7, 16];
/** Seconds until everything is back in its place after a walk in vain. */
const RESET = 0.5;

/** What the walker meets. */
const Met = { Nothing: 0, Target: 1, Disturbance: 2 } as const;

interface TouchHandlers {
  sFunc(touch: Touch): void;
  mFunc(touch: Touch): void;
  eFunc(touch: Touch): void;
}

/** A maze of tiles. The finger draws a way from the player's feet, and when it is lifted the player walks it. */
@component('TiledmapMaze')
export class TiledmapMaze extends Component {
  /** Its layer "wall" is in the way. */
  tiledMap!: TiledMap;
  nodePaint!: Drawing;
  player!: Node;
  /** Takes the touches. */
  range!: Node;
  nodeTarget!: Node;
  /** Lies on a wrong way: who passes it picks it up, and walks on. */
  nodeDisturbance!: Node;

  /** The drawn way, in the world. */
  drawPoints: Point[] = [];
  /** The present touch draws. */
  canDraw = false;
  /** The finger is in a wall, or came out of it too far away. */
  isBan = false;
  /** The player walks, or waits for the reset after that, or has arrived. */
  isTween = false;
  runIndex = 0;
  playerSpeed = SPEED;
  isWin = false;

  private isOnWay = false;
  private walked = 0;
  /** The finger that draws: others are let be. */
  private finger: number | null = null;

  /** The player has reached the target. */
  gameWin: () => void = () => {};
  /** The player has walked in vain, and stands at the end of the way. */
  gameFail: (player: Node) => void = () => {};

  override onLoad(): void {
    this.initEvent();
    this.initGraphics();
  }

  private initEvent(): void {
    this.moveEvent(this.range, {
      sFunc: (touch) => this.begin(touch),
      mFunc: (touch) => this.goOn(touch),
      eFunc: (touch) => this.end(touch),
    });
  }

  /** What it draws is what fingers draw. */
  private initGraphics(): void {
    callPen(this.nodePaint.node);
  }

  private moveEvent(node: Node, { sFunc, mFunc, eFunc }: TouchHandlers): void {
    node.on('start', sFunc, this);
    node.on('move', mFunc, this);
    node.on('lift', eFunc, this);
  }

  // ---- Drawing the way ---------------------------------------------------------------------------------

  private begin({ id, location }: Touch): void {
    if (this.isTween || (this.canDraw && this.finger !== null)) return;
    this.drawPoints = [];
    this.nodePaint.clear();
    const { player } = this;
    // A hat may reach over the wall into the next way.
    this.canDraw = contains(player.worldBox(), location) && this.isOpen(player.worldPosition, location);
    if (!this.canDraw) return;
    this.finger = id;
    this.isBan = false;
    this.drawPoints.push(location);
    this.draw();
  }

  private goOn({ id, location }: Touch): void {
    if (!this.canDraw || id !== this.finger) return;
    if (this.isContains(location)) {
      this.isBan = true;
      return;
    }
    const last = this.drawPoints[this.drawPoints.length - 1];
    const way = distance(last, location);
    if (way <= NEAR) this.isBan = false;
    if (this.isBan) return;
    if (way > WIDE) this.checkPoints(last, location);
    else if (way > GAP) this.drawPoints.push(location);
    this.draw();
  }

  private end({ id }: Touch): void {
    if (!this.canDraw || id !== this.finger) return;
    this.finger = null;
    this.canDraw = false;
    if (this.drawPoints.length < 2) return;
    this.playerSpeed = Math.max(SPEED, this.drawPoints.length);
    this.run();
  }

  private isContains(point: Point): boolean {
    return this.tiledMap.isWall(point);
  }

  /** Leads the way on to a far touch: straight, or round one corner. Through a wall there is no way. */
  private checkPoints(last: Point, point: Point): void {
    const corners = [point, { x: point.x, y: last.y }, { x: last.x, y: point.y }];
    const corner = corners.find((each) => this.isOpen(last, each) && this.isOpen(each, point));
    if (!corner) return;
    this.drawPoints.push(...between(last, corner), ...between(corner, point));
  }

  /** Whether one can walk straight from one point to another. */
  private isOpen(from: Point, to: Point): boolean {
    return !between(from, to).some((point) => this.isContains(point));
  }

  private draw(): void {
    const { nodePaint, drawPoints } = this;
    nodePaint.clear();
    for (const [index, point] of drawPoints.entries()) {
      const { x, y } = nodePaint.node.toLocal(point);
      if (index === 0) nodePaint.moveTo(x, y);
      else nodePaint.lineTo(x, y);
    }
    if (drawPoints.length > 1) nodePaint.stroke();
  }

  // ---- Walking it --------------------------------------------------------------------------------------

  /** Sets out along the drawn way. */
  private run(): void {
    this.runIndex = 0;
    this.isTween = true;
    this.isOnWay = true;
  }

  override update(dt: number): void {
    // Points lie close together: a step of the clock may pass several.
    for (let left = dt * this.playerSpeed; this.isOnWay && left > 0; ) left = this.walk(left);
  }

  /** Goes on by so many units, at most to the next point. Returns what is left over. */
  private walk(units: number): number {
    const { player } = this;
    const point = player.parent!.toLocal(this.drawPoints[this.runIndex]);
    const way = subtract(point, player.position);
    const far = length(way);
    this.walked += Math.min(far, units);
    player.angle = WADDLE * Math.sin(this.walked / STRIDE);
    if (units < far) {
      player.position = add(player.position, scaled(way, units / far));
      return 0;
    }
    player.position = point;
    this.look();
    return units - far;
  }

  /** At each point the player looks round, and nowhere else. */
  private look(): void {
    const met = this.checkCollider();
    if (met === Met.Disturbance) this.nodeDisturbance.active = false;
    this.runIndex++;
    const isWin = met === Met.Target;
    if (!isWin && this.runIndex < this.drawPoints.length) return;
    this.isOnWay = false;
    this.player.angle = 0;
    if (!isWin) {
      this.arriveInVain();
      return;
    }
    this.isWin = true;
    this.nodeTarget.active = false;
    this.gameWin();
  }

  private arriveInVain(): void {
    this.nodePaint.clear();
    this.runIndex = 0;
    this.gameFail(this.player);
    this.scheduleOnce(() => {
      this.nodeDisturbance.active = true;
      this.nodeTarget.active = true;
      this.isTween = false;
    }, RESET);
  }

  /** What the player touches, with no wall in between. */
  private checkCollider(): number {
    const { player } = this;
    const touches = (thing: Node) =>
      thing.active &&
      intersects(thing.boxInParent(), player.boxInParent()) &&
      this.isOpen(player.worldPosition, thing.worldPosition);
    if (touches(this.nodeTarget)) return Met.Target;
    return touches(this.nodeDisturbance) ? Met.Disturbance : Met.Nothing;
  }
}

/** Points on the straight way from one to another, which ends the list. */
function between(from: Point, to: Point): Point[] {
  const way = subtract(to, from);
  const steps = Math.ceil(distance(from, to) / GAP);
  return Array.from({ length: steps }, (_, index) => add(from, scaled(way, (index + 1) / steps)));
}
