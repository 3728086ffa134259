/*
 * Lists drags of the hair that solve the level, even by its tag, and tempting moves with other
 * things.
 */
import { drag, tap } from '../../engine';

export default {
  solve: [drag('hair', { x: 230, y: -430 })],
  also: [drag('hair', { on: 'hair', x: -160 })],
  alsoByTheTag: [drag({ on: 'hair', x: 90, y: -40 }, { on: 'hair', x: 210, y: -150 })],
  tempting: [
    drag('weather', { x: -230, y: 236 }),
    drag('body', { x: -250, y: -330 }),
    drag('0', 'hair'),
    drag('1', 'hair'),
    tap({ on: 'hair', y: 34 }),
  ],
};
