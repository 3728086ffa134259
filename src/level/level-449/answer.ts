/*
 * By the line, the finger goes from 220 above the float to 250 above the bucket, so the float ends
 * 30 above it.
 */
import { drag, wait } from '../../engine';

export default {
  solve: [drag('line', 'bucket')],
  alsoByTheLine: [drag({ on: 'line', y: 220 }, { on: 'bucket', y: 250 })],
  tempting: [drag('line', { x: 250, y: -420 }), wait(1), drag('line', { x: -280, y: -480 }), wait(1)],
  idle: [drag({ on: 'bucket' }, 'girl'), drag({ on: 'line', y: 220 }, 'bucket')],
};
