import { audio, engine, host } from '../engine';
import { Overlay } from './overlay';
import { PATIENCE, Pending } from './promises';
import { showText } from './toast';
import words from './words';

/** Requests whose video has not begun. */
const waiting = new Set<RewardedVideo>();
/** Videos that were watched to their end and have paid nothing yet. */
let kept = 0;

/** Pays with a watched video: a request that waits for its own, or else the next one. */
export function keepVideo(): void {
  const [next] = waiting;
  if (next) {
    next.succeed();
    return;
  }
  kept++;
  showText(words.videoKept);
}

/** Whether a video that was watched before pays for a request. */
export function payWithKeptVideo(): boolean {
  if (kept === 0) return false;
  kept--;
  return true;
}

/** Forgets what is asked for and owed: a new host begins. */
export function forgetVideos(): void {
  kept = 0;
  waiting.clear();
}

/** The game has come to the front, or left it. */
export function tellVideosOfVisibility(isShown: boolean): void {
  for (const video of waiting) video.onVisibility(isShown);
}

/** What is known of a video. One that was refused may come all the same. */
type State = 'expected' | 'refused' | 'on' | 'closed' | 'watched';

/**
 * A request for a rewarded video, and the video itself. The request is over when it has been answered, or when nothing
 * has begun in ten seconds of play; the video may come later still. The game stands still behind it, so that nobody
 * loses a level unseen.
 */
export class RewardedVideo {
  private readonly answer = new Pending();
  /** Succeeds when a video was watched to its end, and fails in every other case. */
  readonly done = this.answer.promise;
  /** The request has its answer. */
  isOver = false;
  state: State = 'expected';
  /** When it began, or was asked for, in milliseconds. */
  beginning = host.now();
  /** It counts as watched, should the host say nothing better before the request is over. */
  mayPay = false;
  /** The game's sound is held behind it. */
  isSilent = false;

  private cover: Overlay | null = null;
  private timer = 0;

  constructor() {
    waiting.add(this);
    this.giveUpAfter(PATIENCE);
  }

  get hasBegun(): boolean {
    return this.state !== 'expected' && this.state !== 'refused';
  }

  get coversGame(): boolean {
    return this.cover !== null;
  }

  /** Holds the game's sound from now on, until it is over. */
  silenceGame(): void {
    this.isSilent = true;
    audio.pauseAll(this);
  }

  begin(): void {
    if (this.hasBegun) return;
    this.beginning = host.now();
    this.mayPay = false;
    this.stopWaiting();
    // The host has told of its end first.
    if (this.state === 'refused') {
      this.state = 'closed';
      return;
    }
    this.state = 'on';
    if (this.isSilent) this.silenceGame();
    engine.pause(this);
    this.cover = new Overlay(() => this.uncover());
    this.cover.done.catch(this.fail);
  }

  /** It was watched to its end. Where its own request is over, it pays for another one. */
  pay(delay = 0): void {
    this.state = 'watched';
    soon(() => {
      this.cover?.succeed();
      if (this.isOver) keepVideo();
      else this.succeed();
    }, delay);
  }

  /** It was closed before its end, or refused. */
  close(delay = 0): void {
    this.state = this.hasBegun ? 'closed' : 'refused';
    this.mayPay = false;
    soon(this.fail, delay);
  }

  /** It is gone from the screen. How it went may still be told for some milliseconds. */
  leave(patience: number): void {
    this.state = 'closed';
    this.mayPay = false;
    this.cover?.succeed();
    if (!this.isOver) this.giveUpAfter(patience);
  }

  readonly succeed = (): void => this.settle(this.answer.resolve);
  readonly fail = (reason?: unknown): void => {
    if (this.state === 'watched') return;
    if (this.state === 'on' && this.mayPay) this.pay();
    else this.settle(() => this.answer.reject(reason));
  };

  onVisibility(isShown: boolean): void {
    // The time in which the player is elsewhere doesn't count: the host may be showing it.
    if (isShown) this.giveUpAfter(PATIENCE);
    else host.clearTimeout(this.timer);
  }

  private settle(answer: () => void): void {
    this.cover?.succeed();
    if (this.isOver) return;
    this.isOver = true;
    this.stopWaiting();
    this.uncover();
    answer();
  }

  private uncover(): void {
    this.cover = null;
    engine.resume(this);
    audio.resumeAll(this);
  }

  private stopWaiting(): void {
    waiting.delete(this);
    host.clearTimeout(this.timer);
  }

  private giveUpAfter(milliseconds: number): void {
    host.clearTimeout(this.timer);
    this.timer = host.setTimeout(() => (this.mayPay ? this.pay() : this.fail()), milliseconds);
  }
}

/** At once, or after a delay. */
function soon(call: () => void, delay: number): void {
  if (delay) host.setTimeout(call, delay);
  else call();
}
