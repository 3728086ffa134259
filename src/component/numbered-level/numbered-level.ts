import {
  audio,
  call,
  delay,
  events,
  host,
  instantiate,
  type Node,
  type Point,
  remove,
  type Sound,
  type Step,
  sequence,
  type Touch,
  to,
  tween,
} from '../../engine';
import { click, right, wrong } from '../../sound';
import {
  keepInSight,
  LevelEvent,
  placeOf,
  placeSlip,
  Rules,
  reportFinished,
  reportSolved,
  rightMark,
  wrongMark,
} from '../outcome';

/** A level unsolved for longer than this calls attention to the hint, once. */
const HINT_AFTER = 60;
/** Where a mark stands when the level names no place, and how large it begins. */
const USUAL_PLACE: Point = { x: 25, y: -150 };
const SMALL = 0.3;
const UNSEEN = { active: true, scale: SMALL, opacity: 0 };

/** From `min` to less than `max` + 1; whole, each number from `min` to `max` is as likely. */
export function randomNum(min: number, max: number, isWhole = true): number {
  const found = min + host.random() * (max - min + 1);
  return isWhole ? Math.floor(found) : found;
}

/**
 * What the levels with a plain number share: they show copies of their marks wherever something was right or wrong,
 * and call attention to the hint after a minute.
 */
export class NumberedLevel extends Rules {
  /** What it shows and plays unless the level names something else. */
  static readonly usual: object = {
    rightNode: rightMark,
    wrongNode: wrongMark,
    rightAudio: right,
    errorAudio: wrong,
    btnAudio: click,
  };

  rightNode: Node | null = null;
  wrongNode: Node | null = null;
  rightAudio: Sound | null = null;
  errorAudio: Sound | null = null;
  btnAudio: Sound | null = null;

  /** Seconds of play. */
  timer = 0;
  isTip = false;
  /** 1 for each answer button whose wrong mark still shows. Buttons count from one, this list from zero. */
  btnState: number[] = [];

  /** Seconds from the grown right mark until the result may show. */
  protected readonly finishedAfter: number = 1;
  /** Whether a wrong mark ends with "game_quake". */
  protected readonly quakes: boolean = true;
  /** Whether it ever calls attention to the hint. */
  protected readonly remindsOfHint: boolean = true;

  /** Solved: input is ignored from here on. */
  get isEnd(): boolean {
    return this.isWin;
  }
  set isEnd(isSolved: boolean) {
    this.isWin = isSolved;
  }

  override update(dt: number): void {
    if (this.isEnd) return;
    this.timer += dt;
    if (this.timer <= HINT_AFTER || this.isTip || !this.remindsOfHint) return;
    this.isTip = true;
    events.emit(LevelEvent.Stuck);
  }

  /** Shows a copy of the right mark at a place of its parent, and tells the runner. */
  playRightAction(parent: Node = this.node, position: Point = USUAL_PLACE): void {
    this.celebrateWith(this.copyOf(this.rightNode, parent, position));
  }

  /** The same with the mark itself, where it stands. */
  protected celebrateWith(mark: Node | null): void {
    audio.playEffect(this.rightAudio);
    if (!mark) return;
    mark.put(UNSEEN);
    keepInSight(mark);
    tween(mark, call(reportSolved), appear(), delay(this.finishedAfter), call(reportFinished));
  }

  /** Shows a copy of the wrong mark at a place of its parent. It costs the player nothing. */
  playWrongAction(parent: Node = this.node, position: Point = { x: 0, y: 0 }, onGone?: () => void): void {
    if (this.isWin) return;
    audio.playEffect(this.errorAudio);
    const mark = this.copyOf(this.wrongNode, parent, position);
    if (!mark) return;
    placeSlip(mark);
    tween(
      mark,
      appear(),
      vanish(),
      call(() => this.notifyGameQuakeScreen()),
      call(() => onGone?.()),
      remove(),
    );
  }

  /** A wrong answer: its button means nothing more until the mark is gone. */
  protected refuse(data: number | string, parent: Node, position?: Point): void {
    const index = Number(data) - 1;
    if (this.btnState[index]) return;
    this.btnState[index] = 1;
    this.playWrongAction(parent, position, () => void (this.btnState[index] = 0));
  }

  wrongAt(where: Touch | Node): void {
    this.playWrongAction(this.node, this.node.toLocal(placeOf(where)));
  }

  onClickSound(): void {
    this.playBtnAudio();
  }

  playBtnAudio(): void {
    audio.playEffect(this.btnAudio);
  }

  private notifyGameQuakeScreen(): void {
    if (this.quakes) events.emit('game_quake');
  }

  private copyOf(mark: Node | null, parent: Node, position: Point): Node | null {
    if (!mark) return null;
    const copy = instantiate(mark);
    copy.put({ ...position, ...UNSEEN });
    return parent.add(copy);
  }
}

const appear = (): Step<Node> => sequence<Node>(to(0.1, { opacity: 255 }), to(0.3, { scale: 1 }, 'expoOut'));
const vanish = (): Step<Node> => sequence<Node>(to(0.1, { scale: SMALL }), to(0.1, { opacity: 0 }));
