/*
 * Answers the engine's wishes to the world outside by the browser's own interfaces, such as
 * storage, requests, language and visibility. A request stands alone and shares nothing with
 * others. Motion keeps state between calls: sensor and key events only note the latest reading or
 * the held keys, and a timer hands one of the two to the listener until it is stopped.
 */
import type { Host, HttpAnswer, HttpRequest, Motion } from '../host';
import { textStorage } from '../textStorage';

/** The world outside as a browser offers it. */
export function browserHost(): Partial<Host> {
  return {
    storage: textStorage(() => window.localStorage),
    http,
    platform: 'browser',
    language: () => navigator.language,
    hasMouse: () => window.matchMedia('(pointer: fine)').matches,
    vibrate: (milliseconds) => void navigator.vibrate?.(milliseconds),
    motion: tilt(),
    globals: window as unknown as Record<string, any>,
    onVisibility: (hear) => document.addEventListener('visibilitychange', () => hear(!document.hidden)),
    onForeignWrite: (hear) => window.addEventListener('storage', hear),
  };
}

const DEFAULT_TIMEOUT = 5000;

/** A request by the browser's own means. */
export async function http({
  method,
  url,
  headers,
  body,
  timeout = DEFAULT_TIMEOUT,
}: HttpRequest): Promise<HttpAnswer> {
  const patience = new AbortController();
  // The time covers the body too, which is read before the timer is cleared. Running out rejects
  // the promise, while an answer such as 404 is returned with its status.
  const timer = setTimeout(() => patience.abort(), timeout);
  try {
    const sent = body as BodyInit | undefined;
    const answer = await fetch(url, { method, headers, body: sent, signal: patience.signal });
    const bytes = new Uint8Array(await answer.arrayBuffer());
    return { status: answer.status, bytes, text: new TextDecoder().decode(bytes) };
  } finally {
    clearTimeout(timer);
  }
}

/**
 * Readings are divided by this, so a pull of 9.81 along an axis gives 1 in size, as much as one
 * held arrow.
 */
const GRAVITY = 9.81;
const ARROWS: Record<string, readonly [number, number]> = {
  ArrowLeft: [-1, 0],
  ArrowRight: [1, 0],
  ArrowUp: [0, 1],
  ArrowDown: [0, -1],
};

/** The phone's tilt; the arrow keys lean a computer the same way. */
function tilt(): Motion {
  // These report the pull itself, all others what holds the phone against it.
  const sign = /iPhone|iPad|Macintosh/.test(navigator.userAgent) ? 1 : -1;
  const pressed = new Set<string>();
  let hear: ((x: number, y: number) => void) | null = null;
  let sensed = { x: 0, y: 0 };
  let timer = 0;

  const sense = ({ accelerationIncludingGravity: pull }: DeviceMotionEvent) => {
    // A reading that lacks either axis is dropped, and the last one stays.
    if (pull?.x != null && pull.y != null)
      sensed = { x: (sign * pull.x) / GRAVITY, y: (sign * pull.y) / GRAVITY };
  };
  const press = (event: KeyboardEvent) => {
    if (!(event.key in ARROWS)) return;
    event.preventDefault();
    if (event.type === 'keydown') pressed.add(event.key);
    else pressed.delete(event.key);
  };
  const report = () => {
    const keys = [...pressed].map((key) => ARROWS[key]);
    // Opposite arrows cancel out: left and right give 0, left and up give -1 and 1.
    const lean = (axis: 0 | 1) => keys.reduce((sum, arrow) => sum + arrow[axis], 0);
    // Held keys win over the sensor, even where they add up to 0.
    if (keys.length > 0) hear?.(lean(0), lean(1));
    else hear?.(sensed.x, sensed.y);
  };

  return {
    start(interval, listener) {
      // Ends a former run first, or its timer would go on after its number is overwritten.
      this.stop();
      hear = listener;
      askForSensor();
      window.addEventListener('devicemotion', sense);
      window.addEventListener('keydown', press);
      window.addEventListener('keyup', press);
      // The interval comes in seconds: 0.1 becomes 100 milliseconds, and 0.005 is raised to 16.
      timer = window.setInterval(report, Math.max(16, interval * 1000));
    },
    stop() {
      hear = null;
      pressed.clear();
      window.clearInterval(timer);
      window.removeEventListener('devicemotion', sense);
      window.removeEventListener('keydown', press);
      window.removeEventListener('keyup', press);
    },
  };
}

/** Some phones want to be asked, and only while a finger is lifted. */
function askForSensor(): void {
  const sensor = (window as any).DeviceMotionEvent as
    | { requestPermission?: () => Promise<unknown> }
    | undefined;
  if (!sensor?.requestPermission) return;
  window.addEventListener('pointerup', () => void sensor.requestPermission?.().catch(() => {}), {
    once: true,
  });
}
