/*
 * Dresses five costumes, each with its own hat.
 */
import { drag, wait } from '../../engine';

/**
 * The pause lets one hat settle before the next is taken.
 */
const dress = (hat: string, costume: string) => [drag(hat, costume), wait(0.5)];

export default {
  solve: [
    ...dress('crown', 'robe'),
    ...dress('helmet', 'jacket'),
    ...dress('pointed', 'cloak'),
    ...dress('goggles', 'bathing'),
    ...dress('toque', 'apron'),
  ],
  /** Red on red. */
  tempting: dress('helmet', 'robe'),
  idleOnAGuest: dress('crown', 'guest0'),
};
