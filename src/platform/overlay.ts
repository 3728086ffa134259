import { engine, host, touch } from '../engine';
import { ask, attempt, PATIENCE, Pending } from './promises';

/** Milliseconds in which a host may still tell what the player has seen already. */
const DELAY = 3000;

/** What covers the game now, or is about to. */
const present = new Set<Overlay>();

/**
 * Something of the host's that covers the game for a while, such as a video. It ends once: when the host tells how, or
 * when it has been forgotten. That shows in two ways: it has not begun after ten seconds of play, or a finger reaches
 * the game itself, which nothing covers any more.
 */
export class Overlay {
  private readonly end = new Pending();
  /** Succeeds when the host tells of a success, and fails in every other case. */
  readonly done = this.end.promise;
  /** When it began, in milliseconds. */
  private beginning: number | null = null;
  /** A finger has reached the game although it should be covered. */
  private isDoubted = false;
  isOver = false;
  private isEarned = false;
  private hasSucceeded = false;
  private timer = 0;

  /** `tidyUp` puts back what was held for it. */
  constructor(private readonly tidyUp: () => void = () => {}) {
    present.add(this);
    this.giveUpAfter(PATIENCE);
  }

  get hasBegun(): boolean {
    return this.beginning !== null;
  }

  /** It is seen now, and lasts as long as the player and the host like. */
  readonly begin = (): void => {
    if (this.hasBegun || this.isOver) return;
    this.beginning = host.now();
    host.clearTimeout(this.timer);
    this.onBegin();
  };

  readonly succeed = (): void => {
    if (this.hasSucceeded) return;
    this.hasSucceeded = true;
    if (this.isOver) this.onLateSuccess();
    else this.finish(this.end.resolve);
  };

  readonly fail = (reason?: unknown): void => {
    if (this.isEarned) this.succeed();
    else if (!this.isOver) this.finish(() => this.end.reject(reason));
  };

  /** The player has done what it takes: however it ends now, it succeeds. */
  earn(): void {
    this.isEarned = true;
  }

  protected onBegin(): void {}
  protected onEnd(): void {}
  /** A success has come when it had already failed. */
  protected onLateSuccess(): void {}

  private finish(settle: () => void): void {
    this.isOver = true;
    present.delete(this);
    host.clearTimeout(this.timer);
    this.onEnd();
    attempt(this.tidyUp);
    settle();
  }

  private giveUpAfter(milliseconds: number): void {
    host.clearTimeout(this.timer);
    this.timer = host.setTimeout(() => this.fail(), milliseconds);
  }

  /** Fingers that were quicker than the overlay prove nothing, nor do those that are quicker than the host's word. */
  private onFinger(): void {
    if (this.isDoubted || this.beginning === null || host.now() - this.beginning < DELAY) return;
    this.isDoubted = true;
    this.giveUpAfter(DELAY);
  }

  /** The time in which the player is elsewhere doesn't count: the host may be showing it. */
  private onVisibility(isShown: boolean): void {
    if (this.hasBegun) return;
    if (isShown) this.giveUpAfter(PATIENCE);
    else host.clearTimeout(this.timer);
  }

  /** The game has come to the front, or left it. */
  static tellVisibility(isShown: boolean): void {
    for (const overlay of present) overlay.onVisibility(isShown);
  }

  static tellFinger(): void {
    for (const overlay of present) overlay.onFinger();
  }
}

touch.onFinger(Overlay.tellFinger);

/** Videos that were watched to their end and have earned nothing yet. */
let unpaid = 0;

/** Keeps a watched video for the next request. */
export const keepVideo = (): void => void unpaid++;

/**
 * A rewarded video. The game stands still behind it, so that nobody loses a level unseen. One that comes too late for
 * its request pays the next one.
 */
export class RewardedVideo extends Overlay {
  protected override onBegin(): void {
    engine.pause(this);
  }
  protected override onEnd(): void {
    engine.resume(this);
  }
  protected override onLateSuccess(): void {
    keepVideo();
  }
}

/** A video that nobody waits for: when it is watched, it is kept. */
export function strayVideo(tidyUp?: () => void): RewardedVideo {
  const video = new RewardedVideo(tidyUp);
  video.done.then(keepVideo, () => {});
  return video;
}

/** Whether a video that was watched before pays for a request. */
export function payWithKeptVideo(): boolean {
  if (unpaid === 0) return false;
  unpaid--;
  return true;
}

/** Forgets what is open and owed: a new host begins. */
export function forgetOverlays(): void {
  unpaid = 0;
  present.clear();
}

/** Asks the host for something that the player sees and closes, such as a share sheet. */
export function askPlayer(call: Parameters<typeof ask>[0]): Promise<void> {
  const overlay = new Overlay();
  overlay.begin();
  ask(call).then(overlay.succeed, overlay.fail);
  return overlay.done;
}
