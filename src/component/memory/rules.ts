import {
  audio,
  call,
  component,
  delay,
  type Node,
  type Picture,
  remove,
  type Sound,
  Sprite,
  type Step,
  sequence,
  stopAll,
  to,
  tween,
} from '../../engine';
import { SelfContained } from '../self-contained';

/** A card that lies face down shows nothing. */
const DOWN = -1;
/** Seconds for half a turn, and until the card is judged. */
const [HALF, JUDGED] = [0.1, 0.5];
/** So many may lie open without a pair; one more closes them all. */
const OPEN = 2;

/** Cards that lie face down: two with the same face vanish, and the board has to be cleared. */
@component('kvorm_qev_level-138')
export class Level_138 extends SelfContained {
  /** The cards: each has a star as its first child. */
  centerContent!: Node;
  /** The face of each card, as an index. */
  boardArr: number[] = [];
  boardSpriteFrame: Picture[] = [];
  /** The back. */
  boardSp!: Picture;
  starAudio!: Sound;

  /** Cards that have been judged, in that order. A pair leaves its second card here. */
  boardNodes: Node[] = [];
  /** The faces of those that are still to be found. */
  private readonly faceOf = new Map<Node, number>();
  private readonly shown = new Map<Node, number>();

  override start(): void {
    for (const [index, card] of this.centerContent.children.entries()) {
      this.faceOf.set(card, this.boardArr[index]);
      this.shown.set(card, DOWN);
      card.on('end', () => this.flipUp(card), this);
    }
  }

  private isOpen(card: Node): boolean {
    return this.shown.get(card) !== DOWN;
  }

  /** A card that lies open turns again. One that is on its way out stays as it is. */
  private flipUp(card: Node): void {
    const face = this.faceOf.get(card);
    if (face === undefined) return;
    this.shown.set(card, face);
    const left = [...this.faceOf.keys()];
    this.isWin = left.length === 2 && left.every((each) => this.isOpen(each));
    this.turn(card, this.boardSpriteFrame[face]);
    this.scheduleOnce(() => this.judge(card), JUDGED);
  }

  private turn(card: Node, picture: Picture): void {
    this.onBtnSound();
    stopAll(card);
    card.scale = 1;
    tween(
      card,
      flip(() => void (card.get(Sprite).frame = picture)),
    );
  }

  private judge(card: Node): void {
    if (!this.isOpen(card) || !this.faceOf.has(card)) return;
    const other = this.centerContent.children.find(
      (each) => each !== card && this.faceOf.has(each) && this.shown.get(each) === this.shown.get(card),
    );
    if (other) {
      this.boardNodes = this.boardNodes.filter((each) => each !== card && each !== other);
      this.clear([card, other]);
    }
    if (!this.boardNodes.includes(card)) this.boardNodes.push(card);
    if (this.boardNodes.length > OPEN) this.closeAll();
  }

  /** One after the other, until a card of a found pair comes. */
  private closeAll(): void {
    const found = this.boardNodes.find((card) => !this.faceOf.has(card));
    for (const card of this.boardNodes) {
      if (card === found) break;
      this.shown.set(card, DOWN);
      this.turn(card, this.boardSp);
    }
    this.boardNodes = found ? this.boardNodes.filter((card) => card !== found) : [];
  }

  private clear(pair: readonly Node[]): void {
    audio.playEffect(this.starAudio);
    for (const card of pair) {
      this.faceOf.delete(card);
      card.children[0].active = true;
      tween(card, delay(0.2), to(0.2, { opacity: 0 }), remove());
    }
    this.scheduleOnce(() => this.checkCleared(), 0.5);
  }

  private checkCleared(): void {
    if (this.centerContent.children.length === 0) this.solve({ start: 0.3, solved: 0.7, finished: 1 }, true);
  }
}

const flip = (swap: () => void): Step<Node> =>
  sequence<Node>(to(HALF, { scaleX: 0 }), call(swap), to(HALF, { scaleX: 1 }));
