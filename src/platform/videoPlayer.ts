import { host } from '../engine';
import { outcome } from './promises';
import { interruptedVideo, RewardedVideo } from './rewardedVideo';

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
  /** The host has told that a video began: it will tell so of the next one, too, before that can end. */
  private tellsBeginnings = false;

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
    await outcome(call);
    this.begin(video);
  }

  /** A video is on, which may be one that nobody waits for any more. */
  begin(video = this.expected ?? RewardedVideo.late()): void {
    this.tellsBeginnings = true;
    this.onScreen?.leave();
    // What has not begun by now will say so itself.
    this.videos = [video, ...this.videos.filter(({ state }) => state !== 'expected')];
    video.begin(this.isSilent);
  }

  /** A video was watched to its end. Tells whether it has paid. */
  reward(delay = 0): boolean {
    const now = host.now();
    const begun = this.videos.filter(({ state }) => state !== 'expected' || !this.tellsBeginnings);
    // What comes too soon for the latest one is told of the one before.
    const video = begun.find(({ beginning }) => now - beginning >= this.shortest) ?? begun[0];
    if (video?.state === 'paid') return true;
    if (!video || now - this.lastEnd < this.shortest) return false;
    this.shortest = Math.min(this.shortest, now - video.beginning);
    this.expectEcho();
    video.pay(delay);
    // Whatever went before it was not watched.
    this.videos = this.videos.filter((each) => each.state !== 'gone' || each.beginning > video.beginning);
    return true;
  }

  /** A video has ended, or can't be shown. Should the host mean another one, this one may still be watched. */
  end(isWatched: boolean, delay = 0): void {
    if (!isWatched) this.takeAway()?.refuse(delay);
    else if (this.reward(delay)) this.leave();
  }

  /** A video is gone. How it went is told in so many milliseconds, or it wasn't watched. */
  leave(patience?: number): void {
    const video = this.takeAway();
    video?.leave(patience);
    // Where no beginning is told, the next one may be on already.
    if (video?.state === 'paid' && this.tellsBeginnings) this.expectEcho();
    this.videos = this.videos.filter(({ state }) => state !== 'paid');
  }

  /** Something has ended, and may be told to have ended again. */
  expectEcho(): void {
    this.lastEnd = host.now();
  }

  private takeAway(): RewardedVideo | undefined {
    const video = this.onScreen ?? this.videos[0];
    if (video?.state === 'begun') video.state = 'gone';
    return video;
  }

  private get onScreen(): RewardedVideo | undefined {
    return this.videos.find(({ isOnScreen }) => isOnScreen);
  }

  private get expected(): RewardedVideo | undefined {
    return this.videos.find(({ state }) => state === 'expected');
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
