import { host } from '../engine';
import { outcome } from './promises';
import { interruptedVideo, RewardedVideo, soon } from './rewardedVideo';

/** Milliseconds that a video takes at least, unless the host has shown a shorter one. */
const SHORT = 6000;

/**
 * Who plays videos on a host: an advertisement, or the whole shell. There is one screen, so a word about a video is a
 * word about the one that is on it, or else about the latest that was asked for. Each pays once.
 */
export class VideoPlayer {
  /** What the host may still speak of, the latest first. */
  private videos: RewardedVideo[] = [];
  private lastEnd = Number.NEGATIVE_INFINITY;
  /**
   * Milliseconds after an end in which no other video is watched. Where one advertisement plays them all, nothing else
   * tells the next end from the same one, told again.
   */
  private shortest = SHORT;

  /** `isSilent`: the game makes no sound behind its videos. */
  constructor(private readonly isSilent = false) {}

  /** A shell's, which goes on with its video when the page starts anew. */
  static ofShell(): VideoPlayer {
    const player = new VideoPlayer(true);
    const interrupted = interruptedVideo();
    if (interrupted) player.expect(interrupted);
    return player;
  }

  get isExpecting(): boolean {
    return this.videos.length > 0;
  }

  /** Expects a video that the host has been asked for. */
  expect(video: RewardedVideo): RewardedVideo {
    this.videos.unshift(video);
    return video;
  }

  /** Asks the host to show a video, where its answer tells that it has begun. */
  async show(video: RewardedVideo, call: () => unknown): Promise<void> {
    this.expect(video);
    try {
      await outcome(call);
    } catch (error) {
      video.fail();
      throw error;
    }
    this.begin(video);
  }

  /** A video is on, which may be one that nobody waits for any more. */
  begin(video = this.awaited ?? RewardedVideo.late()): void {
    this.forget(video);
    for (const each of this.videos) if (each.isOnScreen) each.leave();
    // What has not begun by now will say so itself.
    this.videos = [video, ...this.videos.filter(({ state }) => state === 'begun')];
    video.begin(this.isSilent);
  }

  /** A video was watched to its end. Tells whether it has paid. */
  reward(delay = 0): boolean {
    const video = this.onScreen ?? this.videos.find(({ state }) => state !== 'paid');
    const now = host.now();
    if (video?.state === 'paid') return true;
    if (!video || now - this.lastEnd < this.shortest) return false;
    this.shortest = Math.min(this.shortest, now - video.beginning);
    this.expectEcho();
    video.pay(delay);
    return true;
  }

  /** A video has ended, watched to its end or not. */
  end(isWatched: boolean, delay = 0): void {
    if (!isWatched) this.present?.refuse(delay);
    else if (this.reward(delay)) this.leave();
  }

  /** A video is gone. How it went is told in so many milliseconds, or it wasn't watched. */
  leave(patience?: number): void {
    const video = this.present;
    video?.leave(patience);
    if (video?.state !== 'paid') return;
    this.forget(video);
    this.expectEcho();
  }

  /** A video can't be shown. Should the host mean another one, this one may still be watched. */
  fail(delay = 0): void {
    soon(() => {
      this.present?.uncover();
      this.present?.fail();
    }, delay);
  }

  /** Something has ended, and may be told to have ended again. */
  expectEcho(): void {
    this.lastEnd = host.now();
  }

  private forget(video: RewardedVideo): void {
    this.videos = this.videos.filter((each) => each !== video);
  }

  private get onScreen(): RewardedVideo | undefined {
    return this.videos.find(({ isOnScreen }) => isOnScreen);
  }

  private get awaited(): RewardedVideo | undefined {
    return this.videos.find(({ isOver, isOnScreen }) => !isOver && !isOnScreen);
  }

  private get present(): RewardedVideo | undefined {
    return this.onScreen ?? this.awaited ?? this.videos[0];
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
