import { audio, engine, host } from '../engine';
import { LocalStore } from '../frame/localStore';
import { Overlay } from './overlay';
import { PATIENCE, Pending } from './promises';
import { showText } from './toast';
import words from './words';

/** Milliseconds that a video may take of which the host tells nothing. */
const LONGEST = 120_000;

/** Requests that have no video on the screen. */
const waiting = new Set<RewardedVideo>();

/** Videos that were watched to their end and have paid nothing yet. They outlive the page. */
const kept = {
  get count() {
    return Number(LocalStore.getItem('videos')) || 0;
  },
  set count(count) {
    LocalStore.setItem('videos', String(count));
  },
};

/** A request that the page left unanswered. Its video may still be on: a shell plays it beside the page. */
const open = {
  take(): boolean {
    const isOpen = LocalStore.getItem('video') !== null;
    LocalStore.removeItem('video');
    return isOpen;
  },
  note: () => LocalStore.setItem('video', 'open'),
};

/** The video of a request that was open when the page went, if there was one. */
export const interruptedVideo = (): RewardedVideo | null => (open.take() ? RewardedVideo.late() : null);

/** Pays with a watched video: a request that waits for its own, or else the next one. */
export function keepVideo(): void {
  const [next] = waiting;
  if (next) {
    next.succeed();
    return;
  }
  kept.count++;
  showText(words.videoKept);
}

/** Whether a video that was watched before pays for a request. */
export function payWithKeptVideo(): boolean {
  if (kept.count === 0) return false;
  kept.count--;
  return true;
}

/** Forgets what is asked for: a new host begins. */
export function forgetVideos(): void {
  waiting.clear();
}

/** The game has come to the front, or left it. */
export function tellVideosOfVisibility(isShown: boolean): void {
  for (const video of waiting) video.onVisibility(isShown);
}

/** What is known of a video. One that is gone may still be told to have been watched. */
type State = 'expected' | 'begun' | 'gone' | 'paid';

/**
 * A rewarded video, and the request for it. The request is over when it has been answered, or when nothing has begun
 * in ten seconds of play; the video may come later still. The game stands still behind it, so that nobody loses a
 * level unseen.
 */
export class RewardedVideo {
  private readonly answer = new Pending();
  /** Succeeds when a video was watched to its end, and fails without a reason in every other case. */
  readonly done = this.answer.promise;
  /** The request has its answer. */
  isOver = false;
  state: State = 'expected';
  /** When it began, or was asked for, in milliseconds. */
  beginning = host.now();

  private cover: Overlay | null = null;
  private timer = 0;

  constructor() {
    open.note();
    this.wait(PATIENCE);
  }

  /** One that nobody waits for any more. */
  static late(): RewardedVideo {
    const video = new RewardedVideo();
    video.fail();
    return video;
  }

  get isOnScreen(): boolean {
    return this.cover !== null;
  }

  /** Holds the game's sound from now on, until it is over. */
  silenceGame(): void {
    audio.pauseAll(this);
  }

  begin(isSilent: boolean): void {
    this.state = 'begun';
    this.beginning = host.now();
    this.stopWaiting();
    if (isSilent) this.silenceGame();
    engine.pause(this);
    this.cover = new Overlay(() => this.resumeGame());
    this.cover.done.catch(this.fail);
  }

  /** It was watched to its end. Where its own request is over, it pays for another one. */
  pay(delay: number): void {
    this.state = 'paid';
    if (this.isOver) {
      keepVideo();
      return;
    }
    // The page may be closed meanwhile.
    kept.count++;
    host.setTimeout(() => {
      kept.count--;
      this.succeed();
    }, delay);
  }

  /** It was closed before its end, or can't be shown. */
  refuse(delay: number): void {
    host.setTimeout(() => {
      this.cover?.succeed();
      this.fail();
    }, delay);
  }

  /** It is gone from the screen. How it went may still be told for some milliseconds. */
  leave(patience = PATIENCE): void {
    this.cover?.succeed();
    if (!this.isOver) this.wait(patience);
  }

  readonly succeed = (): void => this.settle(this.answer.resolve);
  readonly fail = (): void => {
    if (this.state !== 'paid') this.settle(this.answer.reject);
  };

  onVisibility(isShown: boolean): void {
    // While the player is elsewhere, the host may be showing it.
    if (this.state === 'expected') this.wait(isShown ? PATIENCE : LONGEST);
  }

  private settle(answer: () => void): void {
    this.isOver = true;
    open.take();
    this.stopWaiting();
    if (!this.isOnScreen) this.resumeGame();
    answer();
  }

  private resumeGame(): void {
    this.cover = null;
    engine.resume(this);
    audio.resumeAll(this);
  }

  private wait(patience: number): void {
    host.clearTimeout(this.timer);
    waiting.add(this);
    this.timer = host.setTimeout(this.fail, patience);
  }

  private stopWaiting(): void {
    waiting.delete(this);
    host.clearTimeout(this.timer);
  }
}
