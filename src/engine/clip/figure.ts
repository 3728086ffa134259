import { Change } from '../changes';
import type { Point } from '../geometry';
import type { Picture } from '../picture';
import { Sprite } from '../sprite';
import { partAt } from './clip';
import { Player, type Playing } from './player';

/** The pictures that a skin gives to the parts, by their paths. */
export type Skin = Readonly<Record<string, Picture>>;

interface Entry {
  name: string;
  loop: boolean;
}

/**
 * A character made of parts that always does something: its default clip starts by itself when it first appears.
 * `play` plays a number of times and tells the end once; `setAnimation` tells the end of every pass.
 * The colour of its node tints all of its pictures.
 */
export class Figure extends Player {
  static override readonly properties = ['clips', 'defaultClip', 'skins', 'timeScale', 'paused'];

  skins: Readonly<Record<string, Skin>> = {};
  /** 0 stands still. */
  timeScale = 1;
  /** Keeps the place; a new play doesn't change it. */
  paused = false;
  /** Hears the ends of clips, by name. */
  onComplete: ((name: string) => void) | null = null;

  private tellsEachPass = false;
  private queue: Entry[] = [];
  private stopObserving: (() => void) | null = null;
  private tinted = '#ffffff';

  override onLoad(): void {
    super.onLoad();
    if (!this.playing && this.clips.length > 0) this.play();
  }

  override onEnable(): void {
    super.onEnable();
    this.stopObserving = this.node.observe((node, what) => {
      if (node === this.node && what & Change.Look) this.tint();
    });
    this.tint();
  }

  override onDisable(): void {
    super.onDisable();
    this.stopObserving?.();
  }

  /** Plays a clip some times: 0 is endless, -1 as often as the clip itself says. */
  play(name = this.defaultClip, times = -1): void {
    this.queue = [];
    this.tellsEachPass = false;
    this.begin(name, times);
  }

  /** Plays a clip once or in a loop. There is one track, 0. */
  setAnimation(_track: 0, name: string, loop: boolean): void {
    this.queue = [];
    this.enter({ name, loop });
  }

  /** Plays a clip when the present one, or its present pass, has ended. */
  addAnimation(_track: 0, name: string, loop: boolean): void {
    if (this.isPlaying) this.queue.push({ name, loop });
    else this.enter({ name, loop });
  }

  override stop(): void {
    this.queue = [];
    super.stop();
  }

  /** How far the present clip has come, 0 to 1. Setting it shows that pose at once. */
  get fraction(): number {
    return this.playing ? this.playing.time / this.playing.length : 0;
  }
  set fraction(share: number) {
    if (!this.playing) return;
    this.playing.time = this.playing.length * share;
    this.setToSetupPose();
    this.show(this.playing);
  }

  /** Dresses the parts in the pictures of a skin. */
  setSkin(name: string): void {
    for (const [path, frame] of Object.entries(this.skins[name] ?? {})) {
      Object.assign(partAt(this.node, path)?.getComponent(Sprite) ?? {}, { frame });
    }
  }

  /** Where a part is in the world. */
  placeOf(part: string): Point {
    return (partAt(this.node, part) ?? this.node).toWorld();
  }

  protected speedOf(): number {
    return this.paused ? 0 : this.timeScale;
  }

  protected passed(playing: Playing): void {
    if (this.tellsEachPass || playing.passesLeft === 0) this.onComplete?.(playing.name);
    const isThrough = playing.passesLeft === 0 || playing.passesLeft === Number.POSITIVE_INFINITY;
    const next = isThrough && playing === this.playing ? this.queue.shift() : null;
    if (next) this.enter(next);
  }

  private tint(): void {
    const { color } = this.node;
    if (color === this.tinted) return;
    this.tinted = color;
    for (const { node } of this.node.getComponentsInChildren(Sprite)) node.color = color;
  }

  private enter({ name, loop }: Entry): void {
    this.tellsEachPass = true;
    this.begin(name, loop ? 0 : 1);
  }
}
