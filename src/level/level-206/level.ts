import { isMultiTouch, SelfContained } from '../../component/self-contained';
import {
  audio,
  call,
  component,
  type Label,
  type Node,
  type Point,
  type Sound,
  stopAll,
  type Touch,
  to,
  tween,
} from '../../engine';
import words from './words';

/** How far apart the options of each row stand. */
const moveDistance = [480, 350, 250];
const clueArr = [words.hair.zh, words.eyes.zh, words.mouth.zh];
export const rightOptionIndex = [2, 2, 0];
/** Seconds of one step to the side. */
const STEP = 0.5;
/** Nobody has read a clue any sooner, in seconds: until then a finger still means the one before. */
const READING = 0.8;
/** Options in a row. */
export const OPTIONS = 4;

/** The ways to browse: the options wander to the left, or to the right. */
const [LEFT, RIGHT] = [0, 1];

/** A portrait is put together from three clues, row by row. */
@component('kvorm_qev_level-206')
export class Level_206 extends SelfContained {
  leftBtnNode!: Node;
  rightBtnNode!: Node;
  defineBtnNode!: Node;
  /** Shows where to begin. */
  handNode!: Node;
  bgNode!: Node;
  /** Its children are the rows; theirs the options. */
  allNode!: Node;
  clueLabel!: Label;
  photoNode!: Node;
  lightNode!: Node;
  takePhoto!: Sound;

  currentChooseType = 0;
  currentIndex = [0, 0, 0];
  startDir = LEFT;
  isMove = false;
  private isClueNew = false;
  private allOrganPos: Point[][] = [];

  override onLoad(): void {
    this.allOrganPos = this.allNode.children.map((row) => row.children.map((option) => option.position));
    this.bgNode.on('start', this.onBackground, this);
    for (const button of [this.leftBtnNode, this.rightBtnNode, this.defineBtnNode]) {
      button.on('lift', this.onPress, this);
    }
    this.layOut();
  }

  private get row(): readonly Node[] {
    return this.allNode.children[this.currentChooseType].children;
  }

  /** Where an option of this row stands when it is chosen. */
  private homeOf(option: Node): number {
    return this.allOrganPos[this.currentChooseType][this.row.indexOf(option)].x;
  }

  private layOut(): void {
    const { row } = this;
    const step = moveDistance[this.currentChooseType];
    const chosen = this.currentIndex[this.currentChooseType];
    for (const option of row) option.active = true;
    for (const [slot, places] of [
      [OPTIONS - 1, -1],
      [1, 1],
      [2, 2],
    ])
      row[(chosen + slot) % OPTIONS].x += places * step;
    this.clueLabel.string = clueArr[this.currentChooseType];
    this.isClueNew = true;
    this.scheduleOnce(() => {
      this.isClueNew = false;
    }, READING);
  }

  private onBackground(touch: Touch): void {
    if (!isMultiTouch(touch) && !this.isWin) this.onBtnSound();
  }

  private onPress(touch: Touch): void {
    if (isMultiTouch(touch) || this.isWin) return;
    this.onBtnSound();
    stopAll(this.handNode);
    this.handNode.active = false;
    if (this.isMove) return;
    if (touch.currentTarget === this.defineBtnNode) this.confirm();
    else this.browse(touch.currentTarget === this.leftBtnNode ? LEFT : RIGHT);
  }

  private browse(direction: number): void {
    const way = direction === LEFT ? -1 : 1;
    const { row, currentChooseType: type } = this;
    const step = moveDistance[type];
    /** Beyond the last place an option goes round to the other end. */
    const goRound = (option: Node) => {
      if (option.x * way < 1.5 * step) return false;
      option.x = this.homeOf(option) - way * 2 * step;
      return true;
    };
    if (this.startDir !== direction) row.some(goRound);
    this.startDir = direction;
    this.currentIndex[type] = (this.currentIndex[type] - way + OPTIONS) % OPTIONS;
    this.isMove = true;
    const chosen = row[this.currentIndex[type]];
    const arrive = () => {
      this.isMove = false;
    };
    for (const option of row) {
      if (option === chosen) tween(option, to(STEP, { x: this.homeOf(option) }), call(arrive));
      else
        tween(
          option,
          to(STEP, { x: option.x + way * step }),
          call(() => void goRound(option)),
        );
    }
  }

  private confirm(): void {
    if (this.isClueNew) return;
    const type = this.currentChooseType;
    const chosen = this.currentIndex[type];
    if (chosen !== rightOptionIndex[type]) {
      this.fail(0.5);
      return;
    }
    for (const [index, option] of this.row.entries()) option.active = index === chosen;
    this.startDir = LEFT;
    this.currentChooseType++;
    if (this.currentChooseType < moveDistance.length) this.layOut();
    else this.photograph();
  }

  private photograph(): void {
    this.isWin = true;
    audio.playEffect(this.takePhoto);
    const develop = () =>
      tween(
        this.photoNode,
        to(0.8, { scale: 1 }),
        call(() => this.succeed({ start: 0.5, solved: 0.2, finished: 1 })),
      );
    tween(this.lightNode, to(0.2, { opacity: 255 }), to(0.2, { opacity: 0 }), call(develop));
  }
}
