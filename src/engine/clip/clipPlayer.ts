import { Player, type Playing } from './player';

/** Plays clips on its node and the parts below, when it is told to. */
export class ClipPlayer extends Player {
  static override readonly properties = ['clips', 'defaultClip', 'playOnLoad', 'speeds'];

  /** Plays the default clip when the scene opens. */
  playOnLoad = false;
  /** Hears the end of each clip, once, after its last pass. */
  onComplete: ((name: string) => void) | null = null;

  private ownSpeeds: Record<string, number> = {};

  /** How fast single clips run, by name: 1 when nothing is said, 0 stands still. Can be changed meanwhile. */
  get speeds(): Record<string, number> {
    return this.ownSpeeds;
  }
  set speeds(speeds: Record<string, number>) {
    this.ownSpeeds = { ...speeds };
  }

  override onLoad(): void {
    super.onLoad();
    if (this.playOnLoad && !this.playing) this.play();
  }

  /** From the start, in the place of whatever plays. */
  play(name = this.defaultClip): void {
    this.begin(name, -1);
  }

  protected speedOf(name: string): number {
    return this.speeds[name || this.defaultClip] ?? 1;
  }

  protected passed({ name, passesLeft }: Playing): void {
    if (passesLeft === 0) this.onComplete?.(name);
  }
}
