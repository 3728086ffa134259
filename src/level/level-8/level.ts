import { GameState, isMultiTouch, SelfContained } from '../../component/self-contained';
import {
  audio,
  call,
  component,
  delay,
  hide,
  type Node,
  type Point,
  parallel,
  type Sound,
  STEP,
  type Touch,
  to,
  tween,
  vec,
} from '../../engine';

/** Units a second, to the place that was touched, and to the middle of a find. */
const [FLIGHT, APPROACH] = [200, 100];
/** The beam lifts what is above its end, and so near to that, sideways and upwards. */
const [BESIDE, ABOVE] = [140, 100];
/** As high as the beam's end may go: the saucer stays below the question. */
const HIGHEST = -160;
/** Seconds for which the beam lifts. */
const LIFT = 1.5;
const LIFTING = 3;

/** A saucer looks for souvenirs in the dark: a tap sends its beam. */
@component('kvorm_qev_level-8')
export class Level_8 extends SelfContained {
  /** The end of the beam. */
  lightNode!: Node;
  /** Moves with it, and shows of the things only what is lit. */
  followNode!: Node;
  thingNode: Node[] = [];
  /** Eyes that shine in the dark where the next thing is. */
  eyes: Node[] = [];
  ufoNode!: Node;
  progressNode!: Node;
  beamSound!: Sound;

  thingStartWorldPos: Point[] = [];
  stepIndex = 0;
  isMoving = false;
  speed = FLIGHT;
  time = 0;
  currentCostTime = 0;
  absorbX = 0;
  totalProgressW = 198;
  private endPos = vec();

  override onLoad(): void {
    this.thingStartWorldPos = this.thingNode.map((thing) => thing.worldPosition);
    this.node.on('start', this.onTouch, this);
    this.node.on('end', this.onTouch, this);
    this.showNext();
  }

  /** Something is drawn up: until it is on board, the beam stays. */
  get isBusy(): boolean {
    return this.gameState !== GameState.Playing;
  }

  private onTouch(touch: Touch): void {
    if (isMultiTouch(touch) || this.isBusy) return;
    this.endPos = this.lightNode.parent!.toLocal(touch.location);
    this.endPos.y = Math.min(HIGHEST, this.endPos.y);
    const { x, y } = this.lightNode;
    this.time = Math.hypot(this.endPos.x - x, this.endPos.y - y) / this.speed;
    this.currentCostTime = 0;
    this.isMoving = true;
    // At once: that answers the finger.
    this.travel(STEP);
  }

  private showNext(): void {
    for (const [index, eyes] of this.eyes.entries()) eyes.active = index === this.stepIndex;
    const thing = this.thingNode[this.stepIndex];
    if (thing) thing.active = true;
  }

  override update(dt: number): void {
    if (this.gameState === GameState.Busy) this.align(dt);
    else if (this.isMoving) this.travel(dt);
  }

  private travel(dt: number): void {
    const left = this.time - this.currentCostTime;
    const share = left <= dt ? 1 : dt / left;
    const { x, y } = this.lightNode;
    this.shift((this.endPos.x - x) * share, (this.endPos.y - y) * share);
    this.currentCostTime += dt;
    if (share < 1) return;
    this.isMoving = false;
    this.currentCostTime = 0;
    this.look();
  }

  /** Moves the beam; what it lights stays where it is. */
  private shift(x: number, y: number): void {
    for (const node of [this.lightNode, this.followNode]) node.position = { x: node.x + x, y: node.y + y };
    for (const [index, thing] of this.thingNode.entries())
      thing.position = this.followNode.toLocal(this.thingStartWorldPos[index]);
  }

  private look(): void {
    const thing = this.thingStartWorldPos[this.stepIndex];
    const light = this.lightNode.worldPosition;
    const rise = thing.y - light.y;
    if (Math.abs(thing.x - light.x) > BESIDE || rise <= 0 || rise > ABOVE) return;
    this.gameState = GameState.Busy;
    this.isWin = this.stepIndex === this.thingNode.length - 1;
    this.eyes[this.stepIndex].active = false;
    this.absorbX = this.lightNode.parent!.toLocal(thing).x;
    this.time = Math.abs(this.absorbX - this.lightNode.x) / APPROACH;
    this.currentCostTime = 0;
  }

  private align(dt: number): void {
    const left = this.absorbX - this.lightNode.x;
    const way = Math.min(Math.abs(left), APPROACH * dt) * Math.sign(left);
    this.shift(way, 0);
    if (Math.abs(left) > Math.abs(way)) return;
    this.gameState = LIFTING;
    this.lift(this.thingNode[this.stepIndex]);
  }

  private lift(thing: Node): void {
    audio.playEffect(this.beamSound);
    const saucer = thing.parent!.toLocal(this.ufoNode.worldPosition);
    tween(
      thing,
      parallel<Node>(to(LIFT, { ...saucer, scale: 0.5 })),
      hide(),
      call(() => this.keep()),
    );
    const { width } = this.progressNode;
    const grown = width + this.totalProgressW / this.thingNode.length;
    tween(this.progressNode, delay(1.2), to(0.2, { width: grown }));
  }

  private keep(): void {
    this.gameState = GameState.Playing;
    this.stepIndex++;
    this.showNext();
    if (this.stepIndex < this.thingNode.length) return;
    this.gameState = GameState.Solved;
    this.gameRight();
  }

  gameRight(): void {
    this.succeed({ start: 0.2, solved: 0.2, finished: 1 });
  }
}
