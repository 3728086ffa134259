import { host } from '../host';
import type { AudioOutput, Playing } from './output';
import type { Sound } from './sound';
import { RATE, renderInSlices } from './synthesiser';

/** Before the first touch a page is mute. An effect that waited longer than this many ms comes too late. */
const LATEST = 250;
/** How long a slice of making samples may keep the page from drawing, and the pause after it, in ms. */
const SLICE = 4;
const PAUSE = 8;
/** Before the first touch nothing can be heard, and the page has better things to do. */
const MUTE_PAUSE = 60;
/** Samples of so many seconds are kept: some 15 MB. */
const KEPT_SECONDS = 120;
/** A browser's limiter makes all louder by this, to make up for what it may take away. */
const LIMITER_RAISE = 1.25;
/** What a browser takes for the player's wish to hear something. */
const GESTURES = ['pointerdown', 'pointerup', 'touchend', 'click', 'keydown'];

/** The page's speaker. It opens in the first touch, and rests while the page is hidden. */
export function webOutput(): AudioOutput {
  const speaker = new Speaker();
  for (const gesture of GESTURES)
    window.addEventListener(gesture, () => speaker.open(), { capture: true, passive: true });
  document.addEventListener('visibilitychange', () => speaker.rest(document.hidden));
  return speaker;
}

/** One sound on its way through the speaker. */
interface Voice {
  readonly playing: Playing;
  readonly askedAt: number;
  /** Seconds of the sound that were heard before it was held. */
  heard: number;
  run: { source: AudioBufferSourceNode; gain: GainNode; since: number } | null;
}

class Speaker implements AudioOutput {
  private context: AudioContext | null = null;
  private out: AudioNode | null = null;
  private readonly voices = new Map<number, Voice>();
  private readonly recordings = new Recordings(() => (this.context ? PAUSE : MUTE_PAUSE));

  start(playing: Playing): void {
    const voice: Voice = { playing, askedAt: performance.now(), heard: 0, run: null };
    this.voices.set(playing.id, voice);
    this.recordings.make(playing.sound, () => this.settle(voice));
  }

  change(playing: Playing): void {
    const voice = this.voices.get(playing.id);
    if (!voice) return;
    voice.run?.gain.gain.setTargetAtTime(playing.volume, this.now, 0.015);
    this.settle(voice);
  }

  stop(playing: Playing): void {
    const voice = this.voices.get(playing.id);
    this.voices.delete(playing.id);
    if (voice) this.halt(voice);
  }

  /** Has to be called inside the page's own event, or the browser refuses. */
  open(): void {
    if (this.context?.state === 'running' || navigator.userActivation?.isActive === false) return;
    this.context ??= this.connect();
    this.context.resume().catch(() => {}); // The next touch tries again.
  }

  rest(isHidden: boolean): void {
    const change = isHidden ? this.context?.suspend() : this.context?.resume();
    change?.catch(() => {});
  }

  private get now(): number {
    return this.context?.currentTime ?? 0;
  }

  private connect(): AudioContext {
    // Older Safaris have it by another name, can't make its parts by `new`, and give nothing back when they connect them.
    const Context: typeof AudioContext = window.AudioContext ?? host.globals.webkitAudioContext;
    const context = new Context({ latencyHint: 'interactive' });
    // Many sounds at once are pressed together instead of cut off.
    const limiter = context.createDynamicsCompressor();
    limiter.threshold.value = -6;
    limiter.knee.value = 6;
    limiter.ratio.value = 12;
    limiter.attack.value = 0.003;
    limiter.release.value = 0.15;
    const back = context.createGain();
    back.gain.value = 1 / LIMITER_RAISE;
    limiter.connect(back);
    back.connect(context.destination);
    this.out = limiter;
    context.addEventListener('statechange', () => this.catchUp());
    return context;
  }

  /** Starts what was asked for while the page was mute: music, and the effect of this very touch. */
  private catchUp(): void {
    if (this.context?.state !== 'running') return;
    for (const voice of this.voices.values()) {
      const isLate =
        !voice.run && !voice.heard && !voice.playing.isMusic && performance.now() - voice.askedAt > LATEST;
      if (isLate && !voice.playing.isHeld) this.voices.delete(voice.playing.id);
      else this.settle(voice);
    }
  }

  /** Lets a voice sound or be still, as its sound now asks. */
  private settle(voice: Voice): void {
    const { playing, run } = voice;
    if (this.context?.state !== 'running' || !this.voices.has(playing.id)) return;
    if (playing.isHeld && run) {
      voice.heard += this.now - run.since;
      this.halt(voice);
    } else if (!playing.isHeld && !run) {
      this.run(voice);
    }
  }

  private run(voice: Voice): void {
    const { context, out } = this;
    const samples = this.recordings.get(voice.playing.sound);
    if (!context || !out || !samples) return;
    const { id, isLooped, volume } = voice.playing;
    const buffer = context.createBuffer(1, samples.length, RATE);
    buffer.getChannelData(0).set(samples);
    const source = context.createBufferSource();
    source.buffer = buffer;
    source.loop = isLooped;
    const gain = context.createGain();
    gain.gain.value = volume;
    source.connect(gain);
    gain.connect(out);
    source.start(0, voice.heard % buffer.duration);
    voice.run = { source, gain, since: this.now };
    source.onended = () => {
      gain.disconnect();
      if (voice.run?.source === source) this.voices.delete(id);
    };
  }

  /** Fades out within a moment: a wave that is cut off clicks. */
  private halt(voice: Voice): void {
    voice.run?.gain.gain.setTargetAtTime(0, this.now, 0.01);
    voice.run?.source.stop(this.now + 0.06);
    voice.run = null;
  }
}

/** The samples of the sounds heard lately. */
class Recordings {
  private readonly ready = new Map<Sound, Float32Array>();
  private readonly waiting = new Map<Sound, (() => void)[]>();

  constructor(private readonly pause: () => number) {}

  get(sound: Sound): Float32Array | null {
    return this.ready.get(sound) ?? null;
  }

  /** Makes the samples of a sound, a short one at once, and tells when they are there. */
  make(sound: Sound, tell: () => void): void {
    const samples = this.ready.get(sound);
    if (samples) {
      this.keep(sound, samples);
      tell();
      return;
    }
    const others = this.waiting.get(sound);
    if (others) {
      others.push(tell);
      return;
    }
    this.waiting.set(sound, [tell]);
    this.work(sound, renderInSlices(sound));
  }

  private work(sound: Sound, slices: ReturnType<typeof renderInSlices>): void {
    const end = performance.now() + SLICE;
    let slice = slices.next();
    while (!slice.done && performance.now() < end) slice = slices.next();
    if (!slice.done) {
      setTimeout(() => this.work(sound, slices), this.pause());
      return;
    }
    this.keep(sound, slice.value);
    const waiting = this.waiting.get(sound) ?? [];
    this.waiting.delete(sound);
    for (const tell of waiting) tell();
  }

  /** Puts a sound last in the row, from whose front the longest unheard ones go. */
  private keep(sound: Sound, samples: Float32Array): void {
    this.ready.delete(sound);
    this.ready.set(sound, samples);
    let kept = 0;
    for (const { length } of this.ready.values()) kept += length;
    for (const [oldest, { length }] of this.ready) {
      if (kept <= KEPT_SECONDS * RATE || oldest === sound) return;
      kept -= length;
      this.ready.delete(oldest);
    }
  }
}
