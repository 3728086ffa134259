import { GameState, isMultiTouch, SelfContained } from '../../component/self-contained';
import {
  audio,
  component,
  forever,
  type Node,
  type Sound,
  stopAll,
  type Touch,
  to,
  tween,
} from '../../engine';

/** Units a second, reached after three seconds; and what is left of it once the brake is on. */
const [TOP_SPEED, START_TIME, BRAKED] = [400, 3, 200];
/** The others are slower: the road runs faster than they come. */
const SLOWER = 1.2;
/** Near enough to the line to stand. */
const STANDS = 200;
/** A tile of the road is as high. */
const TILE = 955;

/** Late for the meeting: past the other cars, and then there is a red light. */
@component('kvorm_qev_level-195')
export class Level_195 extends SelfContained {
  bgNode!: Node;
  carNode!: Node;
  otherCarNode: Node[] = [];
  /** Holds the two tiles of the road. */
  mapNode!: Node;
  trafficLightNode!: Node;
  leftBtnNode!: Node;
  rightBtnNode!: Node;
  stopBtnNode!: Node;
  handNode!: Node;
  praiseDragonBones!: Node;
  brakeSound!: Sound;
  crashSound!: Sound;

  speed = 0;
  /** 0 is left, 1 is right: it holds after the finger has gone. */
  currentDir = -1;
  limitLeft = -79.48;
  limitRight = 78.636;
  /** The brake is on. */
  isOver = false;

  override onLoad(): void {
    const { bgNode, leftBtnNode, rightBtnNode, stopBtnNode, handNode } = this;
    for (const node of [bgNode, leftBtnNode, rightBtnNode, stopBtnNode])
      node.on('start', this.onTouchStart, this);
    for (const node of [leftBtnNode, rightBtnNode]) node.on('lift', this.onTouchEnd, this);
    handNode.active = false;
    this.scheduleOnce(() => {
      handNode.active = true;
      tween(handNode, forever(to(0.2, { scale: 0.8 }), to(0.2, { scale: 1 })));
    }, 0.3);
  }

  // ---- The drive ---------------------------------------------------------------------------------------

  override update(dt: number): void {
    const isDriving = this.gameState === GameState.Playing;
    if (!this.isOver && isDriving)
      this.speed = Math.min(TOP_SPEED, this.speed + (TOP_SPEED / START_TIME) * dt);
    if (this.isOver && isDriving && this.trafficLightNode.distanceTo(this.carNode) <= STANDS) {
      this.stand();
      return;
    }
    this.roll(this.speed * dt);
    if (isDriving) this.watch();
  }

  private roll(step: number): void {
    const [one, other] = this.mapNode.children;
    for (const tile of [one, other]) tile.y -= step;
    for (const [tile, next] of [
      [one, other],
      [other, one],
    ]) {
      if (tile.y > -TILE) continue;
      tile.y = TILE;
      next.y = 0;
    }
    this.trafficLightNode.y -= step;
    for (const car of this.otherCarNode) car.y -= step / SLOWER;
    const { carNode, currentDir } = this;
    if (currentDir === 0 && carNode.x - step >= this.limitLeft) carNode.x -= step;
    if (currentDir === 1 && carNode.x + step <= this.limitRight) carNode.x += step;
  }

  private watch(): void {
    const { carNode, otherCarNode, trafficLightNode } = this;
    if ([...otherCarNode, trafficLightNode].some((other) => other.overlaps(carNode))) this.crash();
    else if (!this.isOver && otherCarNode.every(({ y }) => y <= carNode.y)) this.stopBtnNode.active = true;
  }

  private stand(): void {
    this.gameState = GameState.Solved;
    this.speed = 0;
    this.praiseDragonBones.x = this.praiseDragonBones.parent!.toLocal(this.carNode.worldPosition).x;
    this.praiseDragonBones.active = true;
    this.succeed({ start: 2.2, solved: 0.2, finished: 1 });
  }

  private crash(): void {
    this.speed = 0;
    this.gameState = GameState.Busy;
    audio.playEffect(this.crashSound);
    this.errorNode!.x = this.errorNode!.parent!.toLocal(this.carNode.worldPosition).x;
    this.fail(0.5, { hold: Number.POSITIVE_INFINITY });
  }

  // ---- The driver --------------------------------------------------------------------------------------

  private ignores = (touch: Touch): boolean => isMultiTouch(touch) || this.gameState === GameState.Solved;

  private onTouchStart(touch: Touch): void {
    if (this.ignores(touch)) return;
    this.onBtnSound();
    const { currentTarget } = touch;
    if (currentTarget === this.leftBtnNode) this.currentDir = 0;
    if (currentTarget === this.rightBtnNode) this.currentDir = 1;
    if (currentTarget !== this.stopBtnNode || this.isOver) return;
    this.isOver = true;
    this.speed = BRAKED;
    audio.playEffect(this.brakeSound);
  }

  private onTouchEnd(touch: Touch): void {
    if (this.ignores(touch)) return;
    stopAll(this.handNode);
    this.handNode.active = false;
  }
}
