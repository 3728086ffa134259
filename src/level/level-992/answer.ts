/*
 * Puts both hats on their men, by the head and lower down.
 */
import { drag, wait } from '../../engine';

/**
 * The wait of 0.3 is as long as putOn's tween.
 */
export default {
  solve: [drag('redHat', 'pyjamasHead'), wait(0.3), drag('woolHat', 'coatHead')],
  also: [drag('redHat', { on: 'pyjamas', y: -150 }), wait(0.3), drag('woolHat', { on: 'coat', y: -150 })],
  tempting: [drag('redHat', 'coatHead')],
};
