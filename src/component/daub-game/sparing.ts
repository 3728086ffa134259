import { audio, call, component, type Node, type Sound, to, tween } from '../../engine';
import { askForRestart } from '../outcome';
import { DaubRules } from './rules';

/** The brushes' radius: small, so that a finger can go round what has to stay. */
const RADIUS = 15;
/** A piece is gone when this share of it is. */
const GONE = 0.9;
/** So much of what has to go is enough, and so much of what has to stay is too much. */
const [ENOUGH, TOO_MUCH] = [0.7, 0.3];
/** Nothing that has to go may be left out: so much of each piece, at least. */
const BEGUN = 0.3;
/** Seconds from a mistake to the level's new start. */
const RESTART_AFTER = 0.5;

/** Some things on a picture have to be rubbed away, others have to stay: those have "error" in their names. */
@component('kvorm_qev_level-419')
export class Sparing extends DaubRules {
  /** Steps back when all is done. */
  roleNode!: Node;
  tipNode!: Node;
  starNode!: Node;
  starSound: Sound | null = null;
  /** The picture as it should be. */
  finalNode!: Node;

  /** How much of each piece is gone: 1 is all that can be asked. */
  rateArr: number[] = [];
  errArrIndex: number[] = [];
  rightArrIndex: number[] = [];
  allErrArea = 0;
  allRightArea = 0;
  isErr = false;

  protected readonly thresholds = [];
  protected override readonly drawableAtStart = [];

  override start(): void {
    super.start();
    for (const [index, brush] of this.daubGame.daubs.entries()) {
      brush.canDraw = true;
      brush.raduis = RADIUS;
      this.rateArr[index] = 0;
      (brush.node.name.includes('error') ? this.errArrIndex : this.rightArrIndex).push(index);
    }
    this.allErrArea = sum(this.errArrIndex, (index) => this.areaOf(index));
    this.allRightArea = sum(this.rightArrIndex, (index) => this.areaOf(index));
  }

  protected override onPaint(index: number, ratio: number): void {
    const share = Math.min(1, ratio / GONE);
    const brush = this.daubGame.daubs[index];
    if (share === 1 && this.rightArrIndex.includes(index)) {
      brush.drawFinish();
      brush.node.active = false;
    }
    this.soundRubbing();
    this.rateArr[index] = share;
    this.judge();
  }

  /** After a mistake nothing can be won any more: the level is about to start anew. */
  private judge(): void {
    const { gameBase } = this;
    if (this.isErr || !gameBase.isGame) return;
    if (this.shareOf(this.errArrIndex, this.allErrArea) >= TOO_MUCH) {
      this.isErr = true;
      gameBase.showWrong();
      this.scheduleOnce(askForRestart, RESTART_AFTER);
      return;
    }
    const isEnough = this.shareOf(this.rightArrIndex, this.allRightArea) >= ENOUGH;
    if (isEnough && this.rightArrIndex.every((index) => this.rateArr[index] >= BEGUN)) this.finish();
  }

  private finish(): void {
    this.isWin = true;
    this.tipNode.active = false;
    for (const brush of this.daubGame.daubs) {
      brush.canDraw = false;
      brush.node.active = false;
    }
    this.finalNode.active = true;
    tween(
      this.roleNode,
      to(0.5, { scale: 0.6 }),
      call(() => {
        audio.playEffect(this.starSound);
        this.starNode.active = true;
        this.gameBase.gameRight(1);
      }),
    );
  }

  private areaOf(index: number): number {
    const { width, height } = this.daubGame.daubs[index].displayNode!;
    return width * height;
  }

  private shareOf(indices: readonly number[], area: number): number {
    return sum(indices, (index) => this.areaOf(index) * this.rateArr[index]) / area;
  }
}

const sum = (indices: readonly number[], measure: (index: number) => number): number =>
  indices.reduce((total, index) => total + measure(index), 0);
