import type { Picture } from '../picture';
import { clip } from './clip';
import { Player, type Playing } from './player';

/** Shows pictures one after the other in the sprite of its node. */
export class FrameAnim extends Player {
  static override readonly properties = ['frames', 'interval', 'playOnLoad'];

  frames: readonly Picture[] = [];
  /** Seconds that each picture stays. */
  interval = 0.1;
  /** Loops from the opening of the scene on. */
  playOnLoad = false;

  private callback: (() => void) | null = null;

  override onLoad(): void {
    if (this.playOnLoad && !this.playing) this.playLoop();
  }

  /** Calls back once, after the last picture. */
  playOnce(callback: (() => void) | null = null): void {
    this.run(1, callback);
  }

  playLoop(): void {
    this.run(0, null);
  }

  override get isPlaying(): boolean {
    return super.isPlaying;
  }
  override set isPlaying(value: boolean) {
    if (!value) this.stop();
    else if (!this.isPlaying) this.playLoop();
  }

  protected speedOf(): number {
    return 1;
  }

  protected passed({ passesLeft }: Playing): void {
    if (passesLeft === 0) this.callback?.();
  }

  private run(times: number, callback: (() => void) | null): void {
    const { frames, interval } = this;
    const frame = Object.fromEntries(frames.map((each, index) => [index * interval, each]));
    this.clips = [clip('frames', frames.length * interval, { '.': { frame } })];
    this.callback = callback;
    this.begin('frames', times);
  }
}
