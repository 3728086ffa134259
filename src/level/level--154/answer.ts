import { tap, wait } from '../../engine';

/** Faster taps don't count. */
const fill = (option: string, count: number) =>
  Array.from({ length: count }, () => [tap(option), wait(0.1)]).flat();

export default {
  solve: [...fill('large', 3), wait(1), ...fill('small', 20), wait(4)],
  tempting: [...fill('small', 20), wait(1), ...fill('large', 3), wait(4)],
};
