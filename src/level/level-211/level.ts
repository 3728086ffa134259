import { follow, glide } from '../../component/gesture';
import { GameState, isMultiTouch, SelfContained } from '../../component/self-contained';
import {
  audio,
  call,
  component,
  delay,
  forever,
  type Node,
  type Sound,
  sequence,
  stopAll,
  type Touch,
  to,
  tween,
} from '../../engine';
import { changeLooks, type Looks } from '../../look';

const [LEFT, MIDDLE, RIGHT] = [0, 1, 2];
/** The bull that is as wide as the road. */
const LAST = 2;
/** Units per second, reached after three seconds. */
const TOP_SPEED = 400;
const START_TIME = 3;
/** The runner's place on the road, and the seconds of the way back there. */
const [TRACK, BACK_TIME] = [-356.358, 0.3];
/** Seconds between two steps. */
const STRIDE = 0.35;
/** A bull's way, and how much faster than the road it comes. */
const [FROM, INTO, FASTER] = [564, -568.305, 1.2];
/** From there it runs out of sight. */
const GONE = -1000;
/** He stands so far from the middle of the road, between the kerb and the onlookers, and so far below his praise. */
const PAVEMENT = 245;
const [PRAISE, MARK] = [186, 336];
/** The seconds in which he gets there. */
const ASIDE = 0.3;

/** Three bulls come down the road. One can dodge two of them; the third is as wide as the road. */
@component('kvorm_qev_level-211')
export class Level_211 extends SelfContained {
  bgNode!: Node;
  /** The runner. */
  carNode!: Node;
  /** The bulls, in the order in which they come. */
  otherCarNode: Node[] = [];
  /** Holds the two tiles of the road. */
  mapNode!: Node;
  /** Hold what stands beside the road, two tiles each. */
  vergeNodes: Node[] = [];
  leftBtnNode!: Node;
  rightBtnNode!: Node;
  handNode!: Node;
  praiseDragonBones!: Node;
  exclamationNode!: Node;
  otherExclamationNode: Node[] = [];
  warnSound!: Sound;
  bullSound!: Sound;
  praiseSound!: Sound;
  /** How the runner stands there when he is safe. */
  safeLooks!: Looks;

  private speed = 0;
  /** The lane that the runner is in, or on his way to. */
  private currentPos = MIDDLE;
  /** The last button: 0 is left, 1 is right. */
  private currentDir = -1;
  private posArr = [-141.679, 0, 141.679];
  private mapHeight = 800;
  /** Seconds before each bull. */
  private cattleAppearTime = [3, 1, 1];
  private currentTimes = 0;
  /** A finger holds the runner. */
  private isMove = false;

  override onLoad(): void {
    const { bgNode, carNode, leftBtnNode, rightBtnNode, handNode } = this;
    for (const node of [bgNode, leftBtnNode, rightBtnNode]) node.on('start', this.onTouchStart, this);
    carNode.on('move', this.onTouchMove, this);
    for (const node of [leftBtnNode, rightBtnNode, carNode]) {
      node.on('lift', this.onTouchEnd, this);
    }
    handNode.active = false;
    this.scheduleOnce(() => {
      handNode.active = true;
      tween(handNode, forever(to(0.2, { scale: 0.8 }), to(0.2, { scale: 1 })));
    }, 0.3);
    this.scheduleOnce(() => this.sendBull(), this.cattleAppearTime[0]);
    this.schedule(this.stride, STRIDE);
  }

  private stride = (): void => {
    this.carNode.scaleX *= -1;
  };

  // ---- The run -----------------------------------------------------------------------------------------

  override update(dt: number): void {
    if (this.gameState === GameState.Playing)
      this.speed = Math.min(TOP_SPEED, this.speed + (TOP_SPEED / START_TIME) * dt);
    const step = this.speed * dt;
    for (const strip of [this.mapNode, ...this.vergeNodes]) this.scroll(strip, step);
    if (!this.isMove) this.changeLane(step);
    if (this.gameState !== GameState.Playing) return;
    const bull = this.otherCarNode.find((bull) => bull.active && bull.overlaps(this.carNode));
    if (bull) this.crash(bull);
  }

  private scroll(strip: Node, step: number): void {
    const [one, other] = strip.children;
    for (const tile of [one, other]) tile.y -= step;
    for (const [tile, next] of [
      [one, other],
      [other, one],
    ]) {
      if (tile.y > -this.mapHeight) continue;
      tile.y = this.mapHeight;
      next.y = 0;
    }
  }

  /** A step that would pass the lane isn't made. */
  private changeLane(step: number): void {
    const { carNode, currentPos, currentDir, posArr } = this;
    const lane = posArr[currentPos];
    if (currentDir === 0 && currentPos !== RIGHT && carNode.x - step >= lane) carNode.x -= step;
    if (currentDir === 1 && currentPos !== LEFT && carNode.x + step <= lane) carNode.x += step;
  }

  private crash(bull: Node): void {
    this.speed = 0;
    this.gameState = GameState.Busy;
    this.errorNode!.x = this.errorNode!.parent!.toLocal(this.carNode.worldPosition).x;
    stopAll(bull);
    this.fail(0.5, { hold: Number.POSITIVE_INFINITY });
  }

  // ---- The player --------------------------------------------------------------------------------------

  private ignores = (touch: Touch): boolean => isMultiTouch(touch) || this.gameState !== GameState.Playing;

  private onTouchStart(touch: Touch): void {
    if (this.ignores(touch)) return;
    this.onBtnSound();
    if (touch.currentTarget === this.leftBtnNode) {
      this.currentDir = 0;
      this.currentPos = Math.max(LEFT, this.currentPos - 1);
    }
    if (touch.currentTarget === this.rightBtnNode) {
      this.currentDir = 1;
      this.currentPos = Math.min(RIGHT, this.currentPos + 1);
    }
  }

  private onTouchMove(touch: Touch): void {
    if (this.ignores(touch)) return;
    follow(this.carNode, touch);
    this.isMove = true;
  }

  private onTouchEnd(touch: Touch): void {
    if (this.ignores(touch)) return;
    stopAll(this.handNode);
    this.handNode.active = false;
    if (touch.currentTarget === this.carNode && this.isMove) this.judge();
  }

  /** Who is off the road is safe. */
  private judge(): void {
    const { carNode, mapNode, posArr, currentPos } = this;
    if (carNode.overlaps(mapNode)) {
      glide(carNode, { x: posArr[currentPos], y: TRACK }, BACK_TIME).ended.then((end) => {
        if (end === 'done') this.isMove = false;
      });
      return;
    }
    this.gameState = GameState.Solved;
    this.speed = 0;
    for (const node of [this.leftBtnNode, this.rightBtnNode]) node.active = false;
    this.praise(carNode.x < 0 ? 0 : 1);
    this.succeed({ start: 2.2, solved: 0.2, finished: 1 });
  }

  private praise(side: 0 | 1): void {
    const { praiseDragonBones: praise, rightNode } = this;
    const place = { x: side ? PAVEMENT : -PAVEMENT, y: TRACK };
    tween(this.carNode, to(ASIDE, place, 'sineOut'));
    praise.position = { x: place.x, y: place.y + PRAISE };
    rightNode!.position = { x: place.x, y: place.y + MARK };
    praise.active = true;
    this.unschedule(this.stride);
    changeLooks(this.carNode, this.safeLooks);
    audio.playEffect(this.praiseSound);
  }

  // ---- The bulls ---------------------------------------------------------------------------------------

  private sendBull(): void {
    if (this.gameState !== GameState.Playing) return;
    const { currentTimes, exclamationNode, posArr } = this;
    const bull = this.otherCarNode[currentTimes];
    const isLast = currentTimes === LAST;
    const x = posArr[isLast ? MIDDLE : this.currentPos];
    exclamationNode.x = x;
    for (const mark of [exclamationNode, ...(isLast ? this.otherExclamationNode : [])]) flash(mark);
    audio.playEffect(this.warnSound);
    bull.put({ x, active: true });
    const seconds = (FROM - INTO) / this.speed / FASTER;
    tween(
      bull,
      delay(1),
      call(() => audio.playEffect(this.bullSound)),
      to(seconds, { y: INTO }),
      call(() => this.callNext()),
      to((seconds * (INTO - GONE)) / (FROM - INTO), { y: GONE }),
    );
  }

  private callNext(): void {
    this.currentTimes++;
    const wait = this.cattleAppearTime[this.currentTimes];
    if (wait !== undefined) this.scheduleOnce(() => this.sendBull(), wait);
  }
}

/** A warning lights up twice. */
function flash(mark: Node): void {
  const [on, off] = [
    { opacity: 255, scale: 1.1 },
    { opacity: 0, scale: 1 },
  ];
  stopAll(mark);
  tween(
    mark,
    sequence<Node>(to(0.2, on), delay(0.3), to(0.1, off), delay(0.3), to(0.1, on), delay(0.3), to(0.1, off)),
  );
}
