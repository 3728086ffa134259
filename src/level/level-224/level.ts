import { Homes } from '../../component/gesture';
import { BaseLevel } from '../../component/level-base';
import {
  Component,
  call,
  component,
  delay,
  distanceToSegment,
  type Figure,
  forever,
  type Node,
  type Picture,
  type Point,
  type Sprite,
  stopAll,
  type Touch,
  to,
  tween,
} from '../../engine';

/** How near the two may come: the first from the left, the second from the right. */
const BOUNDS = [-65.005, 86.55];
/** So many degrees an arm turns at each move of a finger, and from here it holds. */
const [TURN, HOLDS] = [5, 110];

/** Arms that wait for a finger are held out so far, and beckon so much further, in seconds for each way. */
const [HELD_OUT, BECKON, BEAT] = [26, 14, 0.6];
/** The hand's way from the shoulder, and how far beside the arm a finger takes it. */
const [LENGTH, GRIP] = [126, 52];

/** So an arm lies round a grandchild, who comes so near. */
const [HUG, NEAR] = [28, 150];

/** Two grandchildren come to his sides; then his arms want to go round them. */
@component('kvorm_qev_level-224')
export class Level_224 extends Component {
  /** The two, named "0" and "1", and their places. */
  goodsRootNode!: Node;
  containerRootNode!: Node;
  /** His arms, once they can be lifted, and as they hang before. */
  leftHand!: Node;
  rightHand!: Node;
  leftHand_temp!: Node;
  rightHand_temp!: Node;
  /** The two hope for a hug, "hope0" and "hope1", and are glad of it, "face1" and "face0". */
  faces!: Figure;
  /** His own face, and how it looks in the end, under hearts. */
  face!: Sprite;
  content!: Picture;
  love!: Node;

  pairNodeName: string[] = [];
  isPair0 = false;
  isPair1 = false;
  isBendState = false;
  isFaceChange = false;
  isFaceChange2 = false;
  private girlStartPos!: Homes;

  private get base(): BaseLevel {
    return this.get(BaseLevel);
  }

  override onLoad(): void {
    const figures = this.goodsRootNode.children;
    this.girlStartPos = new Homes(figures);
    for (const figure of figures) {
      figure.on('move', this.onFigure, this);
      figure.on('lift', this.onLift, this);
    }
  }

  private isIdle({ touches, currentTarget }: Touch): boolean {
    return touches.length > 1 || this.base.gameState !== 0 || this.pairNodeName.includes(currentTarget.name);
  }

  // ---- The two -----------------------------------------------------------------------------------------

  private onFigure(touch: Touch): void {
    if (this.isIdle(touch)) return;
    const figure = touch.currentTarget;
    const index = Number(figure.name);
    const x = figure.x + touch.delta.x;
    if (index === 0 ? x <= BOUNDS[0] : x >= BOUNDS[1]) figure.x = x;
    const place = this.containerRootNode.children[index];
    if (figure.overlaps(place)) this.settle(figure, place, index);
  }

  private settle(figure: Node, place: Node, index: number): void {
    this.pairNodeName.push(figure.name);
    if (index === 0) this.isPair0 = true;
    else this.isPair1 = true;
    this.faces.play(`hope${index}`);
    tween(figure, to(0.2, place.position));
    this.scheduleOnce(() => this.isPair0 && this.isPair1 && this.bend(), 0.2);
  }

  private onLift(touch: Touch): void {
    if (!this.isIdle(touch)) this.girlStartPos.send(touch.currentTarget, 0.3, 'expoOut');
  }

  // ---- His arms ----------------------------------------------------------------------------------------

  private bend(): void {
    if (this.isBendState) return;
    this.isBendState = true;
    for (const [arm, side] of [
      [this.leftHand, -1],
      [this.rightHand, 1],
    ] as const) {
      arm.put({ active: true, angle: side * HELD_OUT });
      arm.touchParts.outline = (point) => isAtArm(arm, point);
      arm.on('move', this.onArm, this);
      arm.on('lift', () => this.beckon(arm), this);
      this.beckon(arm);
    }
    for (const arm of [this.leftHand_temp, this.rightHand_temp]) arm.active = false;
  }

  /** An arm that isn't round its grandchild yet wants to go on upwards. */
  private beckon(arm: Node): void {
    if (this.isRound(arm)) return;
    const { angle } = arm;
    stopAll(arm);
    tween(
      arm,
      forever(
        to(BEAT, { angle: Math.sign(angle) * Math.min(Math.abs(angle) + BECKON, HOLDS - TURN) }, 'sineInOut'),
        to(BEAT, { angle }, 'sineInOut'),
      ),
    );
  }

  private onArm({ currentTarget: arm }: Touch): void {
    if (this.isRound(arm)) return;
    stopAll(arm);
    arm.angle += arm === this.leftHand ? -TURN : TURN;
    if (Math.abs(arm.angle) >= HOLDS) this.hold(arm);
  }

  private isRound(arm: Node): boolean {
    return arm === this.leftHand ? this.isFaceChange : this.isFaceChange2;
  }

  /** The arm lies round its grandchild, who is glad. */
  private hold(arm: Node): void {
    const isLeft = arm === this.leftHand;
    if (isLeft) this.isFaceChange = true;
    else this.isFaceChange2 = true;
    this.faces.play(isLeft ? 'face1' : 'face0');
    tween(arm, to(0.4, { angle: isLeft ? -HUG : HUG }, 'sineInOut'));
    tween(this.goodsRootNode.child(isLeft ? 0 : 1)!, to(0.4, { x: isLeft ? -NEAR : NEAR }, 'sineInOut'));
    if (!this.isFaceChange || !this.isFaceChange2) return;
    this.base.gameState = 1;
    this.face.frame = this.content;
    this.love.active = true;
    tween(
      this.node,
      delay(0.5),
      call(() => this.base.gameRight()),
    );
  }
}

const isAtArm = (arm: Node, point: Point): boolean =>
  distanceToSegment(point, arm.worldPosition, arm.toWorld({ x: 0, y: -LENGTH })) < GRIP;
