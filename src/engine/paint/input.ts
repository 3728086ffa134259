import { engine, onReset } from '../engine';
import { distance, type Point, vec } from '../geometry';
import { screen } from '../screen';
import { type TouchKind, touch } from '../touch';
import { turns } from '../turns';

/** So near to a click a resting finger is lifted, in units. */
const REACH = 45;
const FIRST_RESTING_ID = 1000;
/** Some mice count lines; each is as high as this, in pixels. */
const LINE = 33;

interface Resting {
  id: number;
  point: Point;
  dot: HTMLElement;
}

/** Turns the pointers on a canvas into touches of the scene. */
export function hearPointers(canvas: HTMLCanvasElement): void {
  const down = new Map<number, Point>();
  let resting: Resting[] = [];
  let lastResting = FIRST_RESTING_ID;

  const send = (kind: TouchKind, id: number, point: Point, event?: Event) =>
    touch.input(kind, id, point, event ? timeOf(event) : performance.now());

  const lift = (event: PointerEvent, kind: 'end' | 'cancel') => {
    if (!down.delete(event.pointerId)) return;
    send(kind, event.pointerId, pointOf(canvas, event), event);
  };

  canvas.addEventListener('pointerdown', (event) => {
    if (event.pointerType === 'mouse' && event.button !== 0) return;
    canvas.setPointerCapture(event.pointerId);
    const point = pointOf(canvas, event);
    liftResting('cancel', restingAt(point));
    down.set(event.pointerId, point);
    send('start', event.pointerId, point, event);
  });
  canvas.addEventListener('pointermove', (event) => {
    if (!down.has(event.pointerId)) return;
    const point = pointOf(canvas, event);
    down.set(event.pointerId, point);
    send('move', event.pointerId, point, event);
  });
  canvas.addEventListener('pointerup', (event) => lift(event, 'end'));
  canvas.addEventListener('pointercancel', (event) => lift(event, 'cancel'));
  canvas.addEventListener('lostpointercapture', (event) => lift(event, 'cancel'));

  // Also beside the canvas, where a wide window has most of its room.
  window.addEventListener(
    'wheel',
    (event) => {
      event.preventDefault();
      const unit = event.deltaMode === WheelEvent.DOM_DELTA_PIXEL ? 1 : LINE;
      const scale = (unit * screen.width) / canvas.getBoundingClientRect().width;
      if (!engine.isPaused)
        touch.roll(pointOf(canvas, event), vec(event.deltaX * scale, event.deltaY * scale));
    },
    { passive: false },
  );

  /** Those that a click lifts: the near ones, and all where one finger plays alone. */
  const restingAt = (point: Point) =>
    resting.filter((finger) => !turns.areForSeveral || distance(finger.point, point) < REACH);
  const liftResting = (kind: 'end' | 'cancel', which = resting) => {
    for (const { id, point, dot } of which) {
      send(kind, id, point);
      dot.remove();
    }
    resting = resting.filter((finger) => !which.includes(finger));
  };

  // A mouse has one finger. Where several play, a right click puts down a further one, which rests until it is clicked.
  canvas.addEventListener('mousedown', (event) => {
    if (event.button !== 2) return;
    const point = pointOf(canvas, event);
    const here = restingAt(point);
    liftResting('end', here);
    if (here.length > 0 || !turns.areForSeveral) return;
    const finger = { id: ++lastResting, point, dot: dotAt(event) };
    resting.push(finger);
    send('start', finger.id, point, event);
  });

  const cancelAll = () => {
    for (const [id, point] of down) send('cancel', id, point);
    down.clear();
    liftResting('cancel');
  };
  window.addEventListener('blur', cancelAll);
  window.addEventListener('pagehide', cancelAll);
  document.addEventListener('visibilitychange', () => document.hidden && cancelAll());
  onReset(() => liftResting('cancel'));

  for (const kind of ['contextmenu', 'selectstart', 'dragstart', 'gesturestart']) {
    document.addEventListener(kind, (event) => event.preventDefault());
  }
  // Old phones scroll and zoom in spite of the style sheet.
  canvas.addEventListener('touchmove', (event) => event.preventDefault(), { passive: false });
}

/** Where a pointer is in the world, held at the edge of the visible area. */
function pointOf(canvas: HTMLCanvasElement, event: MouseEvent): Point {
  const box = canvas.getBoundingClientRect();
  const share = (at: number) => Math.min(1, Math.max(0, at));
  return {
    x: share((event.clientX - box.left) / box.width) * screen.width,
    y: (1 - share((event.clientY - box.top) / box.height)) * screen.height,
  };
}

/** Some browsers count an event's time from 1970; frames count from the page's start. */
const timeOf = (event: Event) => Math.min(event.timeStamp, performance.now());

function dotAt(event: MouseEvent): HTMLElement {
  const dot = document.createElement('i');
  dot.className = 'resting-finger';
  dot.style.left = `${event.clientX}px`;
  dot.style.top = `${event.clientY}px`;
  document.body.append(dot);
  return dot;
}
