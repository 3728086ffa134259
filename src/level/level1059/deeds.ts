/*
 * Two attempts at level 1059 that break its order: a finger takes a thing out without the tongs,
 * and the tongs are used too early.
 */
import { cut } from '../../component/surgery';
import { drag, stroke, tap, vec, wait } from '../../engine';
import type { Deeds } from '../deeds';

/**
 * The change of tools lasts 2 s, so a wait of 2.3 s ends after it and one of 0.2 s ends in the
 * middle of it.
 */
export default {
  'a finger takes a bitter thing itself': [
    cut,
    wait(2.3),
    drag({ on: 'bitter2' }, vec(-250, 0), 0.8),
    'home',
  ],
  'the tongs are used 0.2 s after the cut': [
    cut,
    wait(0.2),
    stroke(['tongs', vec(-70, -320), vec(-30, -230), vec(-70, -120)], 1.2),
    wait(3),
    tap('bitter0'),
    'home',
  ],
} satisfies Deeds;
