import type { Course, Filter, Layer, Sound } from './sound';

/** Samples a second. Phones' speakers add nothing above its half. */
export const RATE = 32000;

/** Pitch, volume and filters are set anew once for so many samples. */
const BLOCK = 64;
/** The present stretch of a layer, and the same before its filters. */
const block = new Float64Array(BLOCK);
const unfiltered = new Float64Array(BLOCK);

/** Seconds in which a layer comes and goes at least, so that it never clicks. */
const SHORTEST_ATTACK = 0.0015;
const RELEASE = 0.006;

/** All samples of a sound, from -1 to 1. */
export function render(sound: Sound): Float32Array<ArrayBuffer> {
  const work = renderInSlices(sound);
  for (;;) {
    const slice = work.next();
    if (slice.done) return slice.value;
  }
}

/** The same, layer by layer: whoever draws pictures meanwhile can pause in between. */
export function* renderInSlices(sound: Sound): Generator<void, Float32Array<ArrayBuffer>> {
  const samples = new Float32Array(Math.round(sound.length * RATE));
  for (const [index, layer] of sound.layers.entries()) {
    addLayer(samples, complete(layer, index), sound.isLoop);
    yield;
  }
  level(samples, sound.loudness);
  return samples;
}

/** A layer with all its values. The loops below are fast because each sees one kind of object only. */
function complete(layer: Layer, index: number) {
  const isNoise = layer.pitch === undefined;
  return {
    at: layer.at ?? 0,
    length: layer.length,
    wave: isNoise ? noise() : waveOf(layer.overtones ?? PLAIN),
    /** Layers of noise begin at places of their own: two that are alike would only be louder. */
    phase: isNoise ? (index * 7919) % NOISE : 0,
    pitch: layer.pitch ?? 0,
    stretch: isNoise ? 0 : TABLE / RATE,
    volume: layer.volume ?? 1,
    fade: layer.fade ?? 0,
    attack: Math.max(layer.attack ?? 0, SHORTEST_ATTACK),
    vibrato: layer.vibrato ?? NO_VIBRATO,
    filters: (layer.filters ?? []).map(completeFilter),
  };
}

const completeFilter = ({ pass, at, sharpness = 0.7, volume = 1 }: Filter) => ({
  at,
  damping: 1 / sharpness,
  low: pass === 'low' ? volume : pass === 'high' ? -volume : 0,
  band: pass === 'band' ? volume : pass === 'high' ? -volume : 0,
  whole: pass === 'high' ? volume : 0,
  first: 0,
  second: 0,
});

type FullLayer = ReturnType<typeof complete>;
type FullFilter = ReturnType<typeof completeFilter>;

const PLAIN = [1];
const NO_VIBRATO = [0, 0] as const;

function addLayer(samples: Float32Array, layer: FullLayer, wraps: boolean): void {
  const count = Math.round(layer.length * RATE);
  const first = Math.round(layer.at * RATE);
  let volume = 0;
  for (let start = 0; start < count; start += BLOCK) {
    const size = Math.min(BLOCK, count - start);
    layer.phase = oscillate(layer.wave, layer.phase, strideAt(layer, start / count));
    if (layer.filters.length) filterBlock(layer.filters, start / count);
    const next = volumeAt(layer, (start + size) / count);
    mix(samples, first + start, size, volume, (next - volume) / size, wraps);
    volume = next;
  }
}

function mix(
  into: Float32Array,
  start: number,
  size: number,
  from: number,
  rise: number,
  wraps: boolean,
): void {
  let place = wraps ? start % into.length : start;
  let volume = from;
  for (let i = 0; i < size; i++) {
    if (place >= into.length) {
      if (!wraps) return;
      place = 0;
    }
    into[place++] += block[i] * volume;
    volume += rise;
  }
}

/** Fills the block from a wave that goes round; returns where in the wave the next block begins. */
function oscillate(wave: Float64Array, from: number, stride: number): number {
  const length = wave.length - 1;
  let phase = from;
  for (let i = 0; i < BLOCK; i++) {
    const place = phase | 0;
    block[i] = wave[place] + (wave[place + 1] - wave[place]) * (phase - place);
    phase += stride;
    if (phase >= length) phase -= length;
  }
  return phase;
}

/** How far in its wave a layer goes with each sample. */
function strideAt({ pitch, stretch, vibrato, length }: FullLayer, share: number): number {
  if (!stretch) return 1;
  const trembling = vibrato[1] ? 1 + vibrato[1] * Math.sin(2 * Math.PI * vibrato[0] * share * length) : 1;
  return valueAt(pitch, share) * trembling * stretch;
}

/** The volume of a layer when a share of it has passed. */
function volumeAt({ length, attack, volume, fade }: FullLayer, share: number): number {
  const edges = Math.min(1, (share * length) / attack, ((1 - share) * length) / RELEASE);
  return valueAt(volume, share) * Math.exp(-fade * share) * edges;
}

function valueAt(course: Course, share: number): number {
  if (typeof course === 'number') return course;
  const place = share * (course.length - 1);
  const before = Math.floor(place);
  const after = Math.min(before + 1, course.length - 1);
  return course[before] + (course[after] - course[before]) * (place - before);
}

/** Samples in one period of a tone. Each wave has its first sample at its end once more. */
const TABLE = 2048;
const waves = new Map<readonly number[], Float64Array>();

function waveOf(overtones: readonly number[]): Float64Array {
  let wave = waves.get(overtones);
  if (wave) return wave;
  wave = new Float64Array(TABLE + 1);
  for (const [index, strength] of overtones.entries()) {
    const turn = (2 * Math.PI * (index + 1)) / TABLE;
    for (let i = 0; i <= TABLE; i++) wave[i] += strength * Math.sin(turn * i);
  }
  waves.set(overtones, wave);
  return wave;
}

/** Two seconds of noise. */
const NOISE = 2 * RATE;
let noiseWave: Float64Array | null = null;

/** Soft noise, with little of what hisses. It is always the same, and so is every sound. */
function noise(): Float64Array {
  if (noiseWave) return noiseWave;
  noiseWave = new Float64Array(NOISE + 1);
  let chance = 1;
  let soft = 0;
  for (let i = 0; i < NOISE; i++) {
    chance = (Math.imul(chance, 1664525) + 1013904223) | 0;
    soft += (chance / 0x80000000 - soft) * 0.45;
    noiseWave[i] = soft;
  }
  noiseWave[NOISE] = noiseWave[0];
  return noiseWave;
}

function filterBlock(filters: readonly FullFilter[], share: number): void {
  unfiltered.set(block);
  block.fill(0);
  for (const filter of filters) addFiltered(filter, Math.min(valueAt(filter.at, share) / RATE, 0.49));
}

/** A state variable filter: stable however fast its frequency moves. */
function addFiltered(filter: FullFilter, frequency: number): void {
  const { damping, whole } = filter;
  const bend = Math.tan(Math.PI * frequency);
  const gain = 1 / (1 + bend * (bend + damping));
  let { first, second } = filter;
  for (let i = 0; i < BLOCK; i++) {
    const band = gain * (first + bend * (unfiltered[i] - second));
    const low = second + bend * band;
    first = 2 * band - first;
    second = 2 * low - second;
    block[i] += whole * unfiltered[i] + filter.band * damping * band + filter.low * low;
  }
  filter.first = first;
  filter.second = second;
}

/** The level of the loudest 50 ms in a sound of loudness 1, and the highest peak of any. */
const LEVEL = 0.16;
const PEAK = 0.85;
const WINDOW = RATE * 0.05;

/** Brings a sound to its loudness, as an ear at a small speaker would judge it. */
function level(samples: Float32Array, loudness: number): void {
  const { power, peak } = measure(samples);
  if (peak === 0) return;
  const factor = Math.min((LEVEL * loudness) / Math.sqrt(power), PEAK / peak);
  for (let i = 0; i < samples.length; i++) samples[i] *= factor;
}

/** The mean power of the loudest 50 ms, without the bass, and the highest peak. */
export function measure(samples: Float32Array): { power: number; peak: number } {
  const bass = 1 - Math.exp((-2 * Math.PI * 250) / RATE);
  let low = 0;
  let power = 0;
  let peak = 0;
  for (let start = 0; start < samples.length; start += WINDOW) {
    const end = Math.min(start + WINDOW, samples.length);
    let sum = 0;
    for (let i = start; i < end; i++) {
      const sample = samples[i];
      low += (sample - low) * bass;
      sum += (sample - low) * (sample - low);
      if (sample > peak) peak = sample;
      else if (-sample > peak) peak = -sample;
    }
    power = Math.max(power, sum / WINDOW);
  }
  return { power, peak };
}
