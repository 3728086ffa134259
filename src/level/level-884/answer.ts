/*
 * One pull of about 197 wins; so do 80 and 90, since distance counts from the start.
 */
import { drag, tap } from '../../engine';

export default {
  solve: [drag('cloth', { on: 'cloth', x: -80, y: -180 })],
  alsoByAndBy: [drag('cloth', { on: 'cloth', y: -80 }), drag('cloth', { on: 'cloth', y: -90 })],
  tempting: [tap({ x: 60, y: -290 }), tap({ x: -110, y: -290 })],
  idleTooShort: [drag('cloth', { on: 'cloth', x: -40, y: -90 })],
};
