import { drag, tap } from '../../engine';

export default {
  solve: [drag('mp3', { on: 'mp3', x: -40, y: 170 })],
  /** He should stop the music. But which of these buttons does it? */
  tempting: [tap('mp3', 3)],
};
