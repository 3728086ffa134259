import { audio, engine, host } from '../engine';
import { LocalStore } from '../frame/localStore';
import { Overlay } from './overlay';
import { outcome, PATIENCE, Pending } from './promises';
import { showText } from './toast';
import words from './words';

/*
 * How rewarded videos are settled, whatever a host mixes up, forgets or says twice:
 *
 * 1. "Watched" pays, once for each request at most. For four seconds after that it is the same word, said again.
 * 2. It pays the request whose video it was. If that is over: the oldest open one, or else the next one.
 * 3. "Not watched" and errors only end a request. If "watched" still comes, it pays. Only who refuses to show a video, or
 *    shows something else in its place, has told the last of it.
 * 4. The game stands still from a video's beginning to its end, or until a finger reaches it. Nothing is paid by that.
 * 5. A request of which nothing is heard in ten seconds of play is over. After a restart a word counts if one was open.
 * 6. Who gets to see no video hears so, once. Who has closed one knows.
 */

/** Rule 6: why a request fails of which the player needs no further word. */
export const KNOWN = 'The player knows.';

/** Rule 1: milliseconds in which an end may be told again. */
const ECHO = 4000;

/** Rule 5: milliseconds of silence while the player is elsewhere, where the host may be showing the video. */
const LONGEST = 120_000;

/** The requests that have no answer yet, the oldest first. */
const open = new Set<RewardedVideo>();

/** Videos that were watched to their end and have paid nothing yet. They outlive the page. */
const kept = {
  get count() {
    return Number(LocalStore.getItem('videos')) || 0;
  },
  set count(count) {
    LocalStore.setItem('videos', String(count));
  },
};

/** A new host begins. */
export function forgetVideos(): void {
  open.clear();
}

/** The game has come to the front, or left it. */
export function tellVideosOfVisibility(isShown: boolean): void {
  for (const video of open) if (!video.isHeardOf) video.wait(isShown ? PATIENCE : LONGEST);
}

/** Pays with a watched video: its own request if that is open, or else the oldest one, or else the next one. */
export function payVideo(delay = 0, own: RewardedVideo | null = null): void {
  // The page may be closed meanwhile.
  kept.count++;
  const [oldest] = open;
  const request = own && !own.isOver ? own : oldest;
  if (!request) {
    showText(words.videoKept);
    return;
  }
  request.close();
  host.setTimeout(() => {
    payWithKeptVideo();
    request.succeed();
  }, delay);
}

/** Whether a video that was watched before pays for a request. */
export function payWithKeptVideo(): boolean {
  if (kept.count === 0) return false;
  kept.count--;
  return true;
}

/** A request for a rewarded video. */
export class RewardedVideo {
  private readonly answer = new Pending();
  /** Succeeds when a video was watched to its end, and fails in every other case: as known, or without a reason. */
  readonly done = this.answer.promise;
  readonly succeed = this.answer.resolve;
  /** The host has told something of its video. */
  isHeardOf = false;
  /** It has told that there is none. */
  isMissing = false;
  private timer = 0;

  constructor() {
    open.add(this);
    LocalStore.setItem('video', 'open');
    this.wait(PATIENCE);
  }

  get isOver(): boolean {
    return !open.has(this);
  }

  /** It has its answer, told or not. */
  close(): void {
    open.delete(this);
    if (open.size === 0) LocalStore.removeItem('video');
  }

  readonly fail = (): void => {
    if (this.isOver) return;
    this.close();
    this.answer.reject(this.isHeardOf && !this.isMissing ? KNOWN : undefined);
  };

  /** A video has begun: it takes as long as it takes. */
  begin(): void {
    this.isHeardOf = true;
    host.clearTimeout(this.timer);
  }

  /** Waits for so many milliseconds, and no longer. */
  wait(patience: number): void {
    host.clearTimeout(this.timer);
    this.timer = host.setTimeout(this.fail, patience);
  }
}

/** Who plays videos on a host: an advertisement, or the whole shell. */
export class VideoPlayer {
  /** The latest request. */
  private video: RewardedVideo | null = null;
  /** The video that is on. */
  private cover: Overlay | null = null;
  private lastEnd = Number.NEGATIVE_INFINITY;
  /** Rule 1: how many requests may still pay. A word beyond that belongs to no video. */
  private unpaid = 0;

  /** `isSilent`: the game makes no sound behind its videos. */
  constructor(private readonly isSilent = false) {}

  /** The player of a shell, which plays on while the page starts anew. */
  static ofShell(): VideoPlayer {
    const player = new VideoPlayer(true);
    if (LocalStore.getItem('video')) player.unpaid = 1;
    LocalStore.removeItem('video');
    return player;
  }

  /** When the video that is on has begun. */
  get beginning(): number {
    return this.cover?.beginning ?? Number.POSITIVE_INFINITY;
  }

  /** Expects a video that the host has been asked for. An older request has failed. */
  expect(video: RewardedVideo): RewardedVideo {
    this.video?.fail();
    this.video = video;
    this.unpaid++;
    return video;
  }

  /** Expects none: what ends from now on without having begun is something else. */
  expectNone(): void {
    this.unpaid = 0;
  }

  /** Asks the host to show a video, where its answer tells that it has begun, or that it never will. */
  async show(video: RewardedVideo, call: () => unknown): Promise<void> {
    this.expect(video);
    try {
      await outcome(call);
    } catch (error) {
      this.unpaid = Math.max(0, this.unpaid - 1);
      throw error;
    }
    this.begin();
  }

  /** A video is on that was asked for, if only by the page before. */
  beginAsked(): void {
    this.unpaid ||= 1;
    this.begin();
  }

  /** A video is on, which may be one that nobody waits for any more. */
  begin(): void {
    const { video } = this;
    this.cover?.succeed();
    video?.begin();
    engine.pause(this);
    if (this.isSilent) audio.pauseAll(this);
    this.cover = new Overlay(() => {
      this.cover = null;
      engine.resume(this);
      audio.resumeAll(this);
    });
    this.cover.done.catch(() => video?.fail());
  }

  /** A video was watched to its end, and may still be on. */
  reward(delay = 0): void {
    if (this.unpaid === 0 || this.isEcho) return;
    this.unpaid--;
    this.expectEcho();
    payVideo(delay, this.video);
  }

  /** A video has ended. */
  end(isWatched: boolean, delay = 0): void {
    // When an end is told again, the next video may be on.
    if (isWatched && this.isEcho) return;
    if (isWatched) this.reward(delay);
    this.leave(delay);
  }

  /** A video can't be shown, or breaks off. */
  lose(delay = 0): void {
    const { video } = this;
    if (video && !video.isHeardOf) video.isMissing = true;
    this.leave(delay);
  }

  /** A video is gone. Whether it was watched is told within so many milliseconds, or it wasn't. */
  leave(patience = PATIENCE): void {
    this.cover?.succeed();
    this.video?.begin();
    this.video?.wait(patience);
  }

  private get isEcho(): boolean {
    return host.uptime() - this.lastEnd <= ECHO;
  }

  /** Something has ended, and may be told to have ended again. */
  expectEcho(): void {
    this.lastEnd = host.uptime();
  }
}

const players = new WeakMap<object, VideoPlayer>();

/** The player of an advertisement. It is listened to once: a host may hand out the same one for every video. */
export function playerOf(ad: object, isSilent: boolean, listen: (player: VideoPlayer) => void): VideoPlayer {
  let player = players.get(ad);
  if (!player) {
    player = new VideoPlayer(isSilent);
    listen(player);
    players.set(ad, player);
  }
  return player;
}
