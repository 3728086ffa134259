import { clock } from './clock';
import { onReset, onStep } from './engine';
import { guarded } from './errors';
import type { Point } from './geometry';
import { host } from './host';
import { Listeners } from './listeners';

/** Seconds between two reports of the sensor. */
const INTERVAL = 0.016;

/** A jolt is a change of this many g from one step to the next. */
const JOLT = 0.8;
/** So many jolts make a shake, each within this many seconds of the last. */
const JOLTS = 3;
const SHAKE_SECONDS = 0.5;

/** A phone lies on its side when so much of its weight pulls that way, in g. */
const LYING = 0.7;

export type Gesture = 'shake' | 'lie on the right side';

const listeners = new Listeners();

let isOn = false;
/** What the sensor has told since the last step. */
let sensed: Point | null = null;
let watched: { holds: (pull: Point) => boolean; tell: (holds: boolean) => void; held: boolean } | null = null;

/** The phone's tilt: the pull in g, about -1 to 1 on each axis, x to the right and y up the screen. */
export const motion = {
  get enabled(): boolean {
    return isOn;
  },
  set enabled(on: boolean) {
    if (on === isOn) return;
    isOn = on;
    sensed = null;
    if (on) host.motion.start(INTERVAL, (x, y) => void (sensed = { x, y }));
    else host.motion.stop();
  },

  /** Hears the tilt, at most once a step, while the sensor is on. */
  on(handler: (pull: Point) => void, owner: object | null = null): void {
    listeners.add('tilt', handler, owner);
  },
  off(handler?: (pull: Point) => void, owner?: object | null): void {
    listeners.drop('tilt', handler, owner);
  },

  /** Switches the sensor on and tells when a gesture begins to hold and when it stops. There is one at a time. */
  watchGesture(gesture: Gesture, tell: (holds: boolean) => void): void {
    watched = { holds: gesture === 'shake' ? shaking() : (pull) => pull.x > LYING, tell, held: false };
    motion.enabled = true;
  },
  /** Ends that, and the sensor unless somebody else listens to it. */
  stopGesture(): void {
    if (!watched) return;
    watched = null;
    if (listeners.isEmpty) motion.enabled = false;
  },

  stop(): void {
    watched = null;
    listeners.drop(null);
    motion.enabled = false;
  },
};

onStep('input', () => {
  const pull = sensed;
  sensed = null;
  if (!pull) return;
  listeners.call('tilt', [pull], (call, owner) => guarded(call, 'tilt', owner));
  if (!watched) return;
  const holds = watched.holds(pull);
  if (holds === watched.held) return;
  watched.held = holds;
  const { tell } = watched;
  guarded(() => tell(holds), 'gesture');
});

onReset(motion.stop);

/** Tells whether the phone has been jolted often enough lately. */
function shaking(): (pull: Point) => boolean {
  let before: Point | null = null;
  let jolts: number[] = [];
  return (pull) => {
    const isJolt = before && Math.hypot(pull.x - before.x, pull.y - before.y) > JOLT;
    before = pull;
    if (isJolt) jolts.push(clock.time);
    const last = jolts[jolts.length - 1] ?? Number.NEGATIVE_INFINITY;
    if (clock.time - last > SHAKE_SECONDS) jolts = [];
    return jolts.length >= JOLTS;
  };
}
