import type { Course, Filter, Layer, Sound } from './sound';

/** Samples a second. Phones' speakers add nothing above its half. */
export const RATE = 32000;

/** Pitch, volume and filters are set anew once for so many samples. */
const BLOCK = 32;
const TABLE = 2048;
/** Seconds in which a layer comes and goes at least, so that it never clicks. */
const SHORTEST_ATTACK = 0.0015;
const RELEASE = 0.006;
/** The level that the loudest 50 ms of a sound of loudness 1 have, and the highest peak. */
const LEVEL = 0.16;
const PEAK = 0.85;
const WINDOW = RATE * 0.05;

const PLAIN = [1];
const tables = new Map<readonly number[], Float32Array>();

/** All samples of a sound, from -1 to 1. */
export function render(sound: Sound): Float32Array<ArrayBuffer> {
  const work = renderInSlices(sound);
  for (;;) {
    const step = work.next();
    if (step.done) return step.value;
  }
}

/** The same, layer by layer: whoever draws pictures meanwhile can pause in between. */
export function* renderInSlices(sound: Sound): Generator<void, Float32Array<ArrayBuffer>> {
  const samples = new Float32Array(Math.round(sound.length * RATE));
  for (const [index, layer] of sound.layers.entries()) {
    addLayer(samples, layer, index + 1, sound.isLoop ?? false);
    yield;
  }
  level(samples, sound.loudness ?? 1);
  return samples;
}

function addLayer(samples: Float32Array, layer: Layer, seed: number, wraps: boolean): void {
  const count = Math.round(layer.length * RATE);
  const first = Math.round((layer.at ?? 0) * RATE);
  const source = layer.pitch === undefined ? noise(seed) : tone(layer, layer.pitch);
  const filters = layer.filters?.map(filtering);
  const block = new Float32Array(BLOCK);
  let volume = volumeAt(layer, 0);
  for (let start = 0; start < count; start += BLOCK) {
    const size = Math.min(BLOCK, count - start);
    source(block, start / count);
    if (filters) filterBlock(block, filters, start / count);
    const next = volumeAt(layer, (start + size) / count);
    const rise = (next - volume) / size;
    for (let i = 0; i < size; i++) {
      const place = first + start + i;
      if (place < samples.length) samples[place] += block[i] * volume;
      else if (wraps) samples[place % samples.length] += block[i] * volume;
      volume += rise;
    }
    volume = next;
  }
}

/** The loudness of a layer when a share of it has passed. */
function volumeAt(layer: Layer, share: number): number {
  const passed = share * layer.length;
  const attack = Math.max(layer.attack ?? 0, SHORTEST_ATTACK);
  const edges = Math.min(1, passed / attack, (layer.length - passed) / RELEASE);
  return valueAt(layer.volume ?? 1, share) * Math.exp(-(layer.fade ?? 0) * share) * Math.max(0, edges);
}

function valueAt(course: Course, share: number): number {
  if (typeof course === 'number') return course;
  const place = share * (course.length - 1);
  const before = Math.min(Math.floor(place), course.length - 1);
  const after = Math.min(before + 1, course.length - 1);
  return course[before] + (course[after] - course[before]) * (place - before);
}

type Source = (block: Float32Array, share: number) => void;

/** Always the same noise for the same layer, so that a sound never changes. */
function noise(seed: number): Source {
  let state = seed * 7919;
  return (block) => {
    for (let i = 0; i < BLOCK; i++) {
      state = (Math.imul(state, 1664525) + 1013904223) | 0;
      block[i] = state / 0x80000000;
    }
  };
}

function tone(layer: Layer, pitch: Course): Source {
  const table = waveTable(layer.overtones ?? PLAIN);
  const [rate, depth] = layer.vibrato ?? [0, 0];
  let phase = 0;
  return (block, share) => {
    const trembling = depth ? 1 + depth * Math.sin(2 * Math.PI * rate * share * layer.length) : 1;
    const stride = (valueAt(pitch, share) * trembling * TABLE) / RATE;
    for (let i = 0; i < BLOCK; i++) {
      const place = phase | 0;
      block[i] = table[place] + (table[place + 1] - table[place]) * (phase - place);
      phase += stride;
      if (phase >= TABLE) phase -= TABLE;
    }
  };
}

/** One period of a tone with its overtones. */
function waveTable(overtones: readonly number[]): Float32Array {
  let table = tables.get(overtones);
  if (table) return table;
  table = new Float32Array(TABLE + 1);
  for (const [index, strength] of overtones.entries()) {
    const turn = (2 * Math.PI * (index + 1)) / TABLE;
    for (let i = 0; i <= TABLE; i++) table[i] += strength * Math.sin(turn * i);
  }
  tables.set(overtones, table);
  return table;
}

interface Filtering extends Filter {
  first: number;
  second: number;
}

const filtering = (filter: Filter): Filtering => ({ ...filter, first: 0, second: 0 });

function filterBlock(block: Float32Array, filters: Filtering[], share: number): void {
  const unfiltered = block.slice();
  block.fill(0);
  for (const filter of filters) addFiltered(block, unfiltered, filter, share);
}

/** A state variable filter: stable however fast its frequency moves. */
function addFiltered(block: Float32Array, from: Float32Array, filter: Filtering, share: number): void {
  const bend = Math.tan(Math.PI * Math.min(valueAt(filter.at, share) / RATE, 0.49));
  const damping = 1 / (filter.sharpness ?? 0.7);
  const gain = 1 / (1 + bend * (bend + damping));
  const volume = filter.volume ?? 1;
  let { first, second } = filter;
  for (let i = 0; i < BLOCK; i++) {
    const rest = from[i] - second;
    const band = gain * (first + bend * rest);
    const low = second + bend * band;
    first = 2 * band - first;
    second = 2 * low - second;
    const passed =
      filter.pass === 'low' ? low : filter.pass === 'band' ? damping * band : from[i] - damping * band - low;
    block[i] += volume * passed;
  }
  filter.first = first;
  filter.second = second;
}

/** Brings a sound to its loudness, as an ear at a small speaker would judge it. */
function level(samples: Float32Array, loudness: number): void {
  const { power, peak } = measure(samples);
  if (peak === 0) return;
  const factor = Math.min((LEVEL * loudness) / Math.sqrt(power), PEAK / peak);
  for (let i = 0; i < samples.length; i++) samples[i] *= factor;
}

/** The mean power of the loudest 50 ms, with the bass taken back, and the highest peak. */
export function measure(samples: Float32Array): { power: number; peak: number } {
  const bass = 1 - Math.exp((-2 * Math.PI * 250) / RATE);
  let low = 0;
  let sum = 0;
  let power = 0;
  let peak = 0;
  for (let i = 0; i < samples.length; i++) {
    low += (samples[i] - low) * bass;
    sum += (samples[i] - low) ** 2;
    peak = Math.max(peak, Math.abs(samples[i]));
    if ((i + 1) % WINDOW === 0 || i === samples.length - 1) {
      power = Math.max(power, sum / WINDOW);
      sum = 0;
    }
  }
  return { power, peak };
}
