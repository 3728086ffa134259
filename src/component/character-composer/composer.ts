import {
  audio,
  type Box,
  call,
  component,
  delay,
  forever,
  host,
  type Node,
  type Point,
  stopAll,
  type Touch,
  to,
  tween,
} from '../../engine';
import { follow, takeBy } from '../gesture';
import { QuietLevel } from '../numbered-level';

/** The parts lie above all else. */
const FRONT = 99;
/** How much the submit button and the hand grow, and the seconds of each way. */
const [PULSE, BEAT] = [1.15, 0.5];
/** Below the finished character, where its parts lay. */
const RIGHT_MARK: Point = { x: 0, y: -290 };

interface PartState {
  startPos: Point;
  startScale: number;
  moveDis: number;
  isClicked: boolean;
}

/**
 * A character taken apart. Its parts are dragged into a frame so that they stand to each other as in the character;
 * where the whole stands in the frame is up to the player.
 */
@component('kvorm_qev_level-325')
export class CharacterComposer extends QuietLevel {
  /** How far two parts may be off against each other, on each axis. */
  errorV1 = 30;
  frameRoot!: Node;
  /** The finished character. */
  answerRoot1!: Node;
  /** Where the parts belong, in their order; never shown. */
  answerRoot2!: Node;
  submmitBtn!: Node;
  /** Points to the button when the parts stand right. */
  guidHand: Node | null = null;
  /** The slots, each with its part. */
  subRoot!: Node;

  private parts: Node[] = [];
  private readonly stateDict = new Map<Node, PartState>();
  private btnAnimIsPlaying = false;

  override onLoad(): void {
    for (const hidden of [this.guidHand, this.answerRoot1, this.answerRoot2])
      if (hidden) hidden.active = false;
  }

  override start(): void {
    const slots = [...this.subRoot.children];
    this.parts = slots.map(({ children }) => children[0]);
    for (const part of this.parts) this.listenTo(part);
    this.submmitBtn.on('end', this.submit, this);
    this.randomPos(slots);
    for (const part of this.parts) {
      const { position, scale } = part;
      this.stateDict.set(part, { startPos: position, startScale: scale, moveDis: 0, isClicked: false });
    }
  }

  /** Lays the parts over the slots in any order. */
  randomPos(slots: readonly Node[]): void {
    const order = this.getRandomArray([...slots.keys()]);
    for (const [index, part] of this.parts.entries()) {
      part.reparent(this.node);
      part.position = this.node.toLocal(slots[order[index]].worldPosition);
      part.setSiblingIndex(index + FRONT);
    }
  }

  getRandomArray(list: number[]): number[] {
    const mixed: number[] = [];
    while (list.length > 0) mixed.push(...list.splice(Math.floor(host.random() * list.length), 1));
    return mixed;
  }

  // ---- Dragging ----------------------------------------------------------------------------------------

  private get isHolding(): boolean {
    return [...this.stateDict.values()].some(({ isClicked }) => isClicked);
  }

  private listenTo(part: Node): void {
    takeBy(part, [part.child('grip')!]);
    part.on('start', () => this.take(part), this);
    part.on('move', (touch) => this.move(part, touch), this);
    part.on('lift', () => this.release(part), this);
  }

  private take(part: Node): void {
    if (this.isEnd || this.isHolding) return;
    stopAll(part);
    this.stateDict.get(part)!.isClicked = true;
    part.scale = 1;
    // Side by side in the frame, they are told apart by what one sees of them.
    part.child('grip')!.active = false;
    audio.playEffect(this.btnAudio);
  }

  private move(part: Node, touch: Touch): void {
    const state = this.stateDict.get(part)!;
    if (this.isEnd || !state.isClicked) return;
    follow(part, touch);
    state.moveDis += Math.abs(touch.delta.x) + Math.abs(touch.delta.y);
  }

  private release(part: Node): void {
    const state = this.stateDict.get(part)!;
    if (this.isEnd || !state.isClicked) return;
    state.moveDis = 0;
    state.isClicked = false;
    if (this.isInFrame(part)) {
      this.checkShowBtnAnim();
      this.checkShowGuidHand();
    } else {
      part.scale = state.startScale;
      part.child('grip')!.active = true;
      tween(part, to(0.1, state.startPos));
    }
  }

  // ---- Judging -----------------------------------------------------------------------------------------

  private isInFrame(part: Node): boolean {
    return checkRectRectInclude(part.child('box')!.worldBox(), this.frameRoot.worldBox());
  }

  checkAllPartInFrameRootBox(): boolean {
    return this.parts.every((part) => this.isInFrame(part));
  }

  /** Whether the parts stand to each other as in the character. */
  checkSimilarity(): boolean {
    const wanted = this.answerRoot2.children.map(({ worldPosition }) => worldPosition);
    const found = this.parts.map(({ worldPosition }) => worldPosition);
    return found.every((from, one) =>
      found.slice(one + 1).every((place, step) => {
        const other = one + 1 + step;
        const x = wanted[other].x - wanted[one].x - (place.x - from.x);
        const y = wanted[other].y - wanted[one].y - (place.y - from.y);
        return Math.abs(x) <= this.errorV1 && Math.abs(y) <= this.errorV1;
      }),
    );
  }

  /** However long one ponders, nobody points at the hint. */
  override update(): void {}

  private submit(): void {
    if (this.isEnd || this.isHolding) return;
    if (this.checkSimilarity() && this.checkAllPartInFrameRootBox()) {
      if (this.guidHand) this.guidHand.active = false;
      this.winAnim();
    } else {
      this.wrongAt(this.frameRoot);
    }
  }

  winAnim(): void {
    this.isEnd = true;
    for (const [index, part] of this.parts.entries()) {
      const place = this.node.toLocal(this.answerRoot2.children[index].worldPosition);
      tween(
        part,
        to(0.3, place),
        call(() => {
          part.active = false;
          this.answerRoot1.active = true;
        }),
      );
    }
    tween(
      this.node,
      delay(0.5),
      call(() => this.playRightAction(this.node, RIGHT_MARK)),
    );
  }

  // ---- Pointing the way --------------------------------------------------------------------------------

  private checkShowBtnAnim(): void {
    const isReady = this.checkAllPartInFrameRootBox();
    if (isReady === this.btnAnimIsPlaying) return;
    this.btnAnimIsPlaying = isReady;
    if (isReady) pulse(this.submmitBtn);
    else calm(this.submmitBtn);
  }

  private checkShowGuidHand(): void {
    const { guidHand } = this;
    const isRight = this.checkSimilarity();
    if (!guidHand || guidHand.active === isRight) return;
    guidHand.active = isRight;
    if (isRight) pulse(guidHand);
    else calm(guidHand);
  }
}

function pulse(node: Node): void {
  tween(node, forever(to(BEAT, { scale: PULSE }), to(BEAT, { scale: 1 })));
}

function calm(node: Node): void {
  stopAll(node);
  node.scale = 1;
}

/** Whether one of two boxes lies wholly inside the other, without touching its edge. */
export function checkRectRectInclude(a: Box, b: Box): boolean {
  const larger = a.width > b.width && a.height > b.height ? a : b;
  const smaller = a.width < b.width && a.height < b.height ? a : b;
  return (
    smaller.x > larger.x &&
    smaller.y > larger.y &&
    smaller.x + smaller.width < larger.x + larger.width &&
    smaller.y + smaller.height < larger.y + larger.height
  );
}
