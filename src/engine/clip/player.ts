import { changes } from '../changes';
import { clock } from '../clock';
import { Component } from '../component';
import { onStep } from '../engine';
import { errors, guarded } from '../errors';
import { stillness } from '../stillness';
import { type Clip, type Joint, jointsOf, partAt, read, valueAt, write } from './clip';

/** So long lasts a clip that is missing or has no length: whoever waits for its end goes on. */
const STAND_IN_SECONDS = 0.5;

/** Times that add up to the same moment may differ by rounding. */
const TOLERANCE = 1e-6;

const players = new Set<Player>();

onStep('clips', (seconds) => {
  for (const player of [...players])
    if (!stillness.holds(player.node)) guarded(() => player.advance(seconds), 'clip', player);
});

/** A clip in progress. */
export interface Playing {
  readonly name: string;
  readonly length: number;
  readonly joints: readonly Joint[];
  /** Seconds into the present pass. */
  time: number;
  passesLeft: number;
  readonly countsFrom: number;
}

/**
 * What all players of clips share. A clip counts from the step after its start, stands still while its node is
 * hidden, writes only what it has keys for, and nothing once it has ended.
 */
export abstract class Player extends Component {
  static override readonly isEngineOwn = true;

  clips: readonly Clip[] = [];
  /** What plays when no name is given: without one, the first clip. */
  defaultClip = '';

  protected playing: Playing | null = null;
  private readonly setupPose: { joint: Joint; value: unknown }[] = [];
  private readonly remembered = new Set<Clip>();

  /** Hears the end of each pass; the last one has none left. */
  protected abstract passed(playing: Playing): void;
  protected abstract speedOf(name: string): number;

  override onLoad(): void {
    this.rememberSetupPose();
    for (const { name, parts } of this.clips) {
      const missing = Object.keys(parts).filter((path) => !partAt(this.node, path));
      if (missing.length > 0)
        errors.report(`Clip "${name}" moves "${missing[0]}", which is not there.`, this.node.path);
    }
  }

  override onEnable(): void {
    players.add(this);
  }

  override onDisable(): void {
    players.delete(this);
  }

  get isPlaying(): boolean {
    return this.playing !== null && this.playing.passesLeft > 0;
  }

  /** The clip that plays or has played last. */
  get currentClip(): string {
    return this.playing?.name ?? '';
  }

  /** Seconds of a clip; null when there is none of this name. */
  lengthOf(name: string): number | null {
    return this.clipNamed(name)?.length ?? null;
  }

  /** Ends the clip where it is; its end is not told. */
  stop(): void {
    if (this.playing) this.playing.passesLeft = 0;
  }

  /** Puts all that the clips move back to where it stood at first. */
  setToSetupPose(): void {
    this.rememberSetupPose();
    for (const { joint, value } of this.setupPose) write(joint, value);
  }

  /** Moves the clip on by a step. */
  advance(seconds: number): void {
    const { playing } = this;
    if (!playing || !this.isPlaying || playing.countsFrom > clock.step) return;
    const speed = this.speedOf(playing.name);
    if (!(speed > 0)) return;
    playing.time += seconds * speed;
    const goesOn = () => playing === this.playing && this.isPlaying && this.isRunning;
    while (goesOn() && playing.time >= playing.length - TOLERANCE) this.endPass(playing, speed);
    if (goesOn()) this.show(playing);
  }

  protected begin(name: string, times: number): void {
    if (!this.isValid) return;
    changes.count++;
    this.rememberSetupPose();
    const clip = this.clipNamed(name);
    const passes = times < 0 ? (clip?.times ?? 1) : times;
    this.playing = {
      name: name || (clip?.name ?? ''),
      length: clip && clip.length > 0 ? clip.length : STAND_IN_SECONDS,
      joints: clip ? jointsOf(this.node, clip) : [],
      time: clock.late * this.speedOf(name),
      passesLeft: passes || Number.POSITIVE_INFINITY,
      countsFrom: clock.step + 1,
    };
    this.show(this.playing);
  }

  protected show({ joints, time }: Playing): void {
    for (const joint of joints) write(joint, valueAt(joint.keys, time + TOLERANCE));
  }

  private endPass(playing: Playing, speed: number): void {
    const over = Math.max(0, playing.time - playing.length);
    playing.passesLeft--;
    playing.time = playing.passesLeft > 0 ? over : playing.length;
    if (playing.passesLeft === 0) this.show(playing);
    clock.late = over / speed;
    guarded(() => this.passed(playing), `end of clip "${playing.name}"`, this);
    clock.late = 0;
  }

  private clipNamed(name: string): Clip | undefined {
    const wanted = name || this.defaultClip;
    return wanted ? this.clips.find((clip) => clip.name === wanted) : this.clips[0];
  }

  /** Notes where the parts stood before any clip moved them; clips may come later than others. */
  private rememberSetupPose(): void {
    for (const clip of this.clips) {
      if (this.remembered.has(clip)) continue;
      this.remembered.add(clip);
      for (const joint of jointsOf(this.node, clip)) {
        const isKnown = this.setupPose.some(
          ({ joint: { node, field } }) => node === joint.node && field === joint.field,
        );
        if (!isKnown) this.setupPose.push({ joint, value: read(joint) });
      }
    }
  }
}
