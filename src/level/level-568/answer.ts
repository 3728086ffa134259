/*
 * Taps the hidden things one after another, with pauses that outlast the 0.8 seconds in which the
 * rules accept no further tap.
 */
import { tap, wait } from '../../engine';

const all = ['pizza', 'pencil', 'watermelon', 'lollipop', 'strawberry'];
const find = (...names: string[]) => names.flatMap((name) => [tap(`camp/${name}`), wait(0.85)]);

/**
 * The tempting run finds one thing and then taps scenery that has no button.
 */
export default {
  solve: find(...all),
  tempting: [...find('pizza'), tap({ on: 'tent' }), tap({ on: 'boat' })],
  /** One at a time. */
  idleAtOnce: all.map((name) => tap(`camp/${name}`)),
};
