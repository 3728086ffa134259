/*
 * Lets a cockroach loose as the temptation, using the NoTouchCockroach variant.
 */
import { cockroach, NoTouchCockroach } from '../../component/cockroach';
import { handsOff } from '../../component/sky-ladder';
import { node } from '../../engine';
import words from './words';

/**
 * The two nodes cover the same area, 750 by 1100, and have to be resized together to stay so.
 */
export default handsOff({
  words,
  sky: '#f3ead0',
  disappear: false,
  temptation: [
    node('run', { x: -375, y: -600, width: 750, height: 1100 }),
    node('place', { x: -375, y: -600, width: 750, height: 1100 }, [cockroach('bug', NoTouchCockroach)]),
  ],
});
