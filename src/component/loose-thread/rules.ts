import {
  audio,
  ClipPlayer,
  call,
  component,
  delay,
  type Figure,
  type Node,
  randomOf,
  repeat,
  type Sound,
  sequence,
  stopAll,
  to,
  tween,
} from '../../engine';
import { LevelRules } from '../level-base';
import { askForRestart } from '../outcome';

/** Seconds from one look of hers to the warning of the next. */
const PEACE = [2, 3];
/** The warning mark blinks so often, within so many seconds each way; after a last pause she looks. */
const [BLINKS, BLINK, PAUSE] = [2, 0.15, 0.5];
/** So long she looks. */
const LOOK = 1;
/** A short touch pulls for so long. */
const TUG = 1;
/** Seconds between two clicks of a finger that holds on. */
const CLICK = 0.3;
/** The level whose thing wears something on its head while she looks, and how high that is at first. */
export const WITH_HEADGEAR = -549;
const [HEADGEAR, HEADGEAR_LASTS] = [221, 10];

/** 0: nobody has pulled yet. */
enum State {
  Waiting = 0,
  Playing = 1,
  Caught = 2,
}

/** A thread hangs loose. Hold to pull it, and let go whenever the watcher looks round. */
@component('kvorm_qev_level-435')
export class Level_435 extends LevelRules {
  touchNode!: Node;
  /** The watcher, busy, and looking. */
  girl0Node!: Node;
  girl1Node!: Node;
  /** Warns of the next look. */
  surprised!: Node;
  /** What comes undone. */
  sp!: Figure;
  /** What the thief hides behind while nobody pulls. */
  bookNode!: Node;
  levelID = -1;
  headgear: Node | null = null;
  enSound: Sound | null = null;

  gameState = State.Waiting;
  /** 1 while she looks. */
  isComeBack = 0;
  /** Seconds that the thread has been pulled. */
  time = 0;
  /** A finger is down. */
  isPause = false;
  /** The last touch began less than a second ago. */
  isMove = false;

  private readonly click = () => this.gameBase.onClickSound();

  override onLoad(): void {
    this.touchNode.on('start', this.pull, this);
    this.touchNode.on('lift', this.letGo, this);
    this.sp.paused = true;
    this.sp.onComplete = () => this.finish();
  }

  override update(dt: number): void {
    if (this.isComeBack && this.isPause && this.gameState === State.Playing) this.getCaught();
    if (!this.sp.paused) this.time += dt;
    if (this.gameState !== State.Playing) return;
    if (this.isPause || this.isMove) {
      this.sp.paused = false;
      this.bookNode.active = false;
    } else this.rest();
  }

  // ---- The thief ---------------------------------------------------------------------------------------

  private pull(): void {
    this.isPause = true;
    this.isMove = true;
    this.scheduleOnce(() => void (this.isMove = false), TUG);
    this.unschedule(this.click);
    this.schedule(this.click, CLICK);
    if (this.gameState !== State.Waiting) return;
    this.gameState = State.Playing;
    this.comeBack();
  }

  private letGo(): void {
    this.isPause = false;
    this.rest();
  }

  private rest(): void {
    this.unschedule(this.click);
    this.sp.paused = true;
    this.bookNode.active = true;
  }

  /** Nothing comes undone any more, and she doesn't look away again. */
  private getCaught(): void {
    this.gameState = State.Caught;
    this.unscheduleAllCallbacks();
    this.rest();
    this.gameBase.showWrong();
    this.scheduleOnce(askForRestart, 0.5);
  }

  private finish(): void {
    if (this.gameState === State.Caught) return;
    this.girl0Node.active = false;
    this.girl1Node.active = true;
    this.sp.node.active = false;
    if (this.headgear) this.headgear.active = false;
    this.unscheduleAllCallbacks();
    stopAll(this.surprised);
    this.surprised.opacity = 0;
    this.gameBase.gameRight();
  }

  // ---- The watcher -------------------------------------------------------------------------------------

  /** Sooner or later she looks round, again and again. */
  private comeBack(): void {
    const blink = sequence<Node>(to(BLINK, { opacity: 255 }), to(BLINK, { opacity: 0 }));
    this.scheduleOnce(() => {
      tween(
        this.surprised,
        repeat(BLINKS, blink),
        delay(PAUSE),
        call(() => this.look()),
      );
    }, randomOf(PEACE));
  }

  private look(): void {
    if (!this.isPause) {
      this.isMove = false;
      this.rest();
    }
    this.turn(true);
    audio.playEffect(this.enSound);
    this.scheduleOnce(() => {
      this.turn(false);
      this.comeBack();
    }, LOOK);
  }

  private turn(isLooking: boolean): void {
    this.isComeBack = isLooking ? 1 : 0;
    this.girl0Node.active = !isLooking;
    this.girl1Node.active = isLooking;
    this.surprised.opacity = isLooking ? 255 : 0;
    if (this.levelID === WITH_HEADGEAR) this.cover(isLooking);
  }

  /** What is left of a thing can be seen while she looks, too, and everything else stands still. */
  private cover(isCovered: boolean): void {
    const { headgear, time } = this;
    const height = Math.max(0, HEADGEAR * (1 - time / HEADGEAR_LASTS));
    if (headgear) Object.assign(headgear, { active: isCovered }, isCovered && { height });
    this.sp.node.active = !isCovered;
    const player = this.node.child('game')?.getComponent(ClipPlayer);
    if (isCovered) player?.stop();
    else player?.play();
  }
}
