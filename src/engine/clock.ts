import { guarded } from './errors';

/** The length of every step of the game, in seconds. */
export const STEP = 1 / 60;

/** Times that add up to the same moment may differ by rounding. */
const TOLERANCE = 1e-6;

/** The game's own time. It stands while the game is paused. */
export const clock = {
  /** Seconds of play since the start. */
  time: 0,
  /** The number of the present step, or of the last one between steps. */
  step: 0,
  /**
   * Seconds between the moment at which the running callback was due and the end of this step.
   * What it starts takes them over, so that chains built from callbacks lose no time.
   */
  late: 0,
};

/** Who a timer belongs to: it stands still while the owner does, and dies with it. */
interface TimerOwner {
  isValid: boolean;
  isTicking: boolean;
}

interface TimerRequest {
  owner: TimerOwner | null;
  call: (dt: number) => void;
  delay: number;
  interval: number;
  repeats: number;
}

export interface Timer extends TimerRequest {
  /** Seconds until it is due. */
  left: number;
  countsFrom: number;
  isOver: boolean;
  stop(): void;
}

let running: Timer[] = [];

export const timers = {
  get count(): number {
    return running.length;
  },

  add(request: TimerRequest): Timer {
    const timer: Timer = {
      ...request,
      interval: request.interval > 0 ? request.interval : STEP,
      left: request.delay > 0 ? request.delay - clock.late : STEP,
      countsFrom: clock.step + 1,
      isOver: false,
      stop() {
        timer.isOver = true;
      },
    };
    if (request.owner && !request.owner.isValid) timer.isOver = true;
    else running.push(timer);
    return timer;
  },

  /** Ends the timers of an owner: all, or those that call one function. */
  cancel(owner: TimerOwner, call?: (dt: number) => void): void {
    for (const timer of running) {
      if (timer.owner === owner && (!call || timer.call === call)) timer.isOver = true;
    }
  },

  advance(seconds: number): void {
    running = running.filter((timer) => !timer.isOver && (timer.owner?.isValid ?? true));
    for (const timer of running) {
      if (timer.countsFrom <= clock.step && isTicking(timer)) timer.left -= seconds;
    }
    timers.callDue();
  },

  /** Calls what is due, the longest overdue first; also what those calls have made due. */
  callDue(): void {
    for (let timer = nextDue(); timer; timer = nextDue()) {
      clock.late = Math.max(0, -timer.left);
      if (timer.repeats > 0) {
        timer.repeats--;
        timer.left += timer.interval;
      } else {
        timer.isOver = true;
      }
      const { call, owner, interval } = timer;
      guarded(() => call.call(owner, interval), 'timer', owner);
    }
    clock.late = 0;
  },

  clear(): void {
    for (const timer of running) timer.isOver = true;
    running = [];
  },
};

const isTicking = (timer: Timer) => timer.owner?.isTicking ?? true;

function nextDue(): Timer | null {
  let next: Timer | null = null;
  for (const timer of running) {
    if (timer.left > TOLERANCE || timer.isOver || !isTicking(timer)) continue;
    if (!next || timer.left < next.left - TOLERANCE) next = timer;
  }
  return next;
}

/** Calls after some seconds of play; with an owner, only while that lives. */
export function after(seconds: number, call: () => void, owner: TimerOwner | null = null): Timer {
  return timers.add({ owner, call, delay: seconds, interval: 0, repeats: 0 });
}
