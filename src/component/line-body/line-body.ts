import {
  add,
  boxAround,
  Component,
  clickLock,
  component,
  Drawing,
  distance,
  events,
  host,
  length,
  Node,
  type Point,
  PolygonCollider,
  scaled,
  subtract,
  type Touch,
} from '../../engine';
import { LineCollider, physics, RigidBody } from '../../engine/physics';
import { tint } from '../../look';
import { callPen } from '../gesture';
import { LevelEvent } from '../outcome';

/** Points of a line are at least this far apart, in units. */
const SPACING = 20;
/** How close together the places are that are looked at on a finger's way. */
const GRAIN = 5;
/** How thick a line is, on the screen and in the physics world. */
const THICKNESS = 16;

const log = (text: string): void => host.log('log', `%c[DrawLineBody] ** ${text} **`, 'color:#C41A16');

/** Lets the player draw. When the finger lifts, the line becomes a body that things fall on, roll along and bump into. */
@component('DrawLineBody')
export class DrawLineBody extends Component {
  bodyType: RigidBody['type'] = 'static';
  /** Shows the line while the finger moves. Lines have its colour. */
  drawPen!: Drawing;
  lineBodyLayer!: Node;
  friction = 0.2;

  phyMgr = physics;
  /** What the simulation drew before. */
  drawDebugFlags = 0;
  /** The most points that a line may have. */
  maxLength = 120;
  protected touchNode!: Node;
  /** Of the present line, in the world. */
  drawPoints: Point[] = [];
  /** All lines, the oldest first. */
  lines: RigidBody[] = [];
  /** The points of each line in the space of its body. */
  lineLocalPoints: Point[][] = [];
  canDraw = true;
  /** Where nothing can be drawn. */
  banAreaNodes: readonly Node[] = [];
  lastIsBan = false;

  /** Only one finger draws. */
  private finger: number | null = null;

  override onLoad(): void {
    this.drawDebugFlags = physics.debugDrawFlags;
    physics.runFor(this);
    log('开启物理系统');
    this.drawPen.lineWidth = THICKNESS;
    callPen(this.drawPen.node);
    this.touchNode = this.node;
    this.touchNode.on('start', this.onTouchStart, this);
    this.touchNode.on('move', this.onTouchMove, this);
    this.touchNode.on('lift', this.onTouchEnd, this);
    // Not at the win already: what still falls would hang in the air under the right mark.
    events.on(LevelEvent.Finished, this.restorePhysics, this);
  }

  override onDestroy(): void {
    this.touchNode?.offOwner(this);
  }

  private restorePhysics(): void {
    physics.stopFor(this);
    physics.debugDrawFlags = this.drawDebugFlags;
    log(`恢复物理系统状态(enable: ${physics.enabled})`);
  }

  // ---- For the games built on it -----------------------------------------------------------------------

  /** A line has begun. */
  onDrawStartCallBack(_touch: Touch): void {}
  /** It has grown by a point. */
  onDrawMoveCallBack(_touch: Touch): void {}
  /** It has become a body, the last one of `lines`. */
  onDrawEndCallBack(_touch: Touch): void {}
  /** It was too long. */
  onDrawFailCallBack(_touch: Touch): void {}

  /** Whether the last line holds something. A tap leaves but a speck of ink. */
  get hasDrawnLine(): boolean {
    return (this.lineLocalPoints.at(-1)?.length ?? 0) > 1;
  }

  setMaxLen(most: number): void {
    this.maxLength = most;
  }

  setDebug(flags: number): void {
    physics.debugDrawFlags = flags;
  }

  setCanDraw(enabled: boolean): void {
    this.canDraw = enabled;
  }

  /** Nothing can be drawn on the polygon colliders of these nodes. */
  setBanAreaNodes(nodes: readonly Node[]): void {
    this.banAreaNodes = nodes;
  }

  cleanAllLine(): void {
    for (const { node } of this.lines) if (node?.isValid) node.destroy();
    this.lines = [];
    this.lineLocalPoints = [];
  }

  // ---- The finger --------------------------------------------------------------------------------------

  onTouchStart(touch: Touch): void {
    if (!this.canDraw || this.finger !== null) return;
    this.finger = touch.id;
    this.drawPoints = [];
    this.lastIsBan = false;
    // A line that was broken off may still stand there.
    this.drawPen.clear();
    if (this.getTouchPointIsBan(touch.location)) return;
    this.drawPoints.push(touch.location);
    this.onDrawStartCallBack(touch);
  }

  onTouchMove(touch: Touch): void {
    if (!this.canDraw || touch.id !== this.finger) return;
    const { previousLocation: from, location: into } = touch;
    const way = subtract(into, from);
    const steps = this.banAreaNodes.length > 0 ? Math.ceil(length(way) / GRAIN) : 0;
    const places = Array.from({ length: steps }, (_, step) => add(from, scaled(way, (step + 1) / steps)));
    // However fast a finger goes, it meets all that is barred on its way, and the place where its line stopped.
    const isClose = this.lastIsBan || places.some((place) => this.getTouchPointIsBan(place));
    for (const place of isClose ? places : [into]) this.goOn(place, touch);
  }

  private goOn(location: Point, touch: Touch): void {
    const last = this.drawPoints.at(-1);
    const way = last ? distance(last, location) : 0;
    if (last && way === 0) return;
    if (this.getTouchPointIsBan(location)) {
      this.lastIsBan = true;
      return;
    }
    if (!last) {
      this.drawPoints.push(location);
      this.lastIsBan = false;
      return;
    }
    // Behind an area where nothing can be drawn a line goes on only from where it stopped.
    if (this.lastIsBan && way > SPACING) return;
    this.drawLine(last, location);
    if (!this.lastIsBan && way < SPACING) return;
    this.drawPoints.push(location);
    this.lastIsBan = false;
    this.onDrawMoveCallBack(touch);
  }

  onTouchEnd(touch: Touch): void {
    if (touch.id !== this.finger) return;
    this.finger = null;
    // A thumb that only rested there has drawn nothing, nor has a finger that never came where it may draw.
    const least = touch.kind === 'cancel' ? 2 : 1;
    if (this.canDraw && this.drawPoints.length >= least) this.finishLine(touch);
  }

  @clickLock(0.2)
  private finishLine(touch: Touch): void {
    this.drawPen.clear();
    const { length } = this.drawPoints;
    if (length > this.maxLength) {
      this.drawPoints = [];
      this.onDrawFailCallBack(touch);
      const told = `绘制线段失败, 绘制线段长度(${length}) 超过阈值(${this.maxLength})`;
      host.log('error', `[DrawLineBody] --> ${told}`);
      return;
    }
    const body = this.genLineBody(this.drawPoints);
    this.lines.push(body);
    this.lineLocalPoints.push(this.drawPoints.map((point) => body.node.toLocal(point)));
    this.onDrawEndCallBack(touch);
  }

  private getTouchPointIsBan(point: Point): boolean {
    return this.banAreaNodes.some((area) => area.getComponent(PolygonCollider)?.holds(point));
  }

  private drawLine(from: Point, into: Point): void {
    trace(
      this.drawPen,
      [from, into].map((point) => this.drawPen.node.toLocal(point)),
    );
  }

  // ---- The body ----------------------------------------------------------------------------------------

  private genLineBody(points: readonly Point[]): RigidBody {
    const node = this.lineBodyLayer.add(new Node('line'));
    const { x, y, width, height } = boxAround(points);
    node.worldPosition = { x: x + width / 2, y: y + height / 2 };
    const places = points.map((point) => node.toLocal(point));
    // A tap leaves a speck of ink, which holds nothing.
    if (places.length > 1)
      node.addComponent(LineCollider, { points: places, thickness: THICKNESS, friction: this.friction });
    const { strokeColor } = this.drawPen;
    const look = node.addComponent(Drawing, { lineWidth: THICKNESS, strokeColor });
    trace(look, places);
    Object.assign(look, { lineWidth: THICKNESS / 3, strokeColor: tint(strokeColor, 0.35) });
    trace(look, places);
    return node.addComponent(RigidBody, { type: this.bodyType });
  }
}

/** Draws a line through some places; a single one makes a dot. */
function trace(drawing: Drawing, places: readonly Point[]): void {
  const [first, ...rest] = places;
  drawing.moveTo(first.x, first.y);
  for (const { x, y } of rest.length > 0 ? rest : [{ x: first.x + 0.1, y: first.y }]) drawing.lineTo(x, y);
  drawing.stroke();
}
