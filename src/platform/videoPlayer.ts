import { host } from '../engine';
import { outcome } from './promises';
import type { RewardedVideo } from './rewardedVideo';

/** Milliseconds that a video lasts at least, unless its host shows that they may be shorter. */
const SHORT = 5000;

/**
 * Who plays videos on a host: an advertisement, or the whole shell. It tells that one has begun or ended, but not which
 * one, and maybe late, twice or never. Here each word finds its video, and each video that was watched pays once.
 */
export class VideoPlayer {
  /** What has been asked for or is on, the latest first. */
  private videos: RewardedVideo[] = [];
  private tellsBeginnings = false;
  /** Milliseconds that the shortest video took which was watched to its end. */
  private shortest: number | null = null;
  /** When the last one was told as watched. */
  private lastEnd = Number.NEGATIVE_INFINITY;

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
      video.close();
      throw error;
    }
    this.begin(video);
  }

  /** A video is on: the one named, or the one that is waited for. Tells whether there is any. */
  begin(video = this.coming): boolean {
    if (!video || video.state === 'watched') return false;
    this.tellsBeginnings = true;
    this.videos = this.videos.filter(
      (each) => each === video || each.state === 'expected' || each.state === 'on',
    );
    video.begin();
    return true;
  }

  /** The present video was played to its end, and pays however it is closed. */
  earn(): void {
    if (this.present?.coversGame || this.begin()) this.present!.mayPay = true;
    else this.end(true);
  }

  /** The present video has ended, watched to its end or not. The request hears of it after a delay. */
  end(isWatched: boolean, delay = 0): void {
    const video = this.present;
    if (!video || this.isRepeat(video, isWatched)) return;
    if (!isWatched) {
      video.close(delay);
      return;
    }
    this.lastEnd = host.now();
    if (video.state !== 'expected')
      this.shortest = Math.min(this.shortest ?? SHORT, this.lastEnd - video.beginning);
    video.pay(delay);
  }

  /**
   * Whether the host may still speak of the video before. Should it say nothing better of this one, the word counts in
   * the end.
   */
  private isRepeat(video: RewardedVideo, isWatched: boolean): boolean {
    const now = host.now();
    const shortest = this.shortest ?? 0;
    const isTooSoon = now - video.beginning < shortest;
    if (video.state === 'expected' && !video.isOver) {
      if (this.tellsBeginnings) video.mayPay ||= isWatched && !isTooSoon;
      return this.tellsBeginnings;
    }
    if (!isWatched) return false;
    if (!video.coversGame) return video.isOver && now - this.lastEnd <= shortest;
    video.mayPay ||= isTooSoon;
    return isTooSoon;
  }

  /** The present video is gone; how it went is told in so many milliseconds, or it wasn't watched. */
  leave(patience: number): void {
    const video = this.present;
    if (video && !this.isRepeat(video, video.mayPay)) video.leave(patience);
  }

  /** The present video was not watched to its end, or never came: the open request fails. */
  refuse(delay = 0): void {
    this.videos.find((video) => !video.isOver)?.close(delay);
  }

  /** The one that has begun last, or else the one that is waited for. */
  private get present(): RewardedVideo | undefined {
    return (
      this.videos.find(({ state }) => state === 'on' || state === 'closed') ??
      this.videos.find(({ state }) => state === 'expected')
    );
  }

  /** The next that can begin. */
  private get coming(): RewardedVideo | undefined {
    const coming = this.videos.filter(({ state }) => state === 'expected' || state === 'refused');
    return coming.find((video) => !video.isOver) ?? coming[0];
  }
}

const players = new WeakMap<object, VideoPlayer>();

/** The player of an advertisement. It is listened to once: a host may hand out the same one for every video. */
export function playerOf(ad: object, listen: (player: VideoPlayer) => void): VideoPlayer {
  let player = players.get(ad);
  if (!player) {
    player = new VideoPlayer();
    listen(player);
    players.set(ad, player);
  }
  return player;
}
