/*
 * Builds a sheet of three chains in a sports hall, each running from what is worn, through what is
 * taken along, to the place.
 */
import goggles from 'noto:goggles';
import ice from 'noto:ice';
import iceHockey from 'noto:ice-hockey';
import iceSkate from 'noto:ice-skate';
import onePieceSwimsuit from 'noto:one-piece-swimsuit';
import runningShoe from 'noto:running-shoe';
import stadium from 'noto:stadium';
import stopwatch from 'noto:stopwatch';
import waterWave from 'noto:water-wave';
import { chainSheet } from '../../component/line-matching';
import { hall } from '../../look';
import words from './words';

/**
 * A chain reads down a column: ice skate, ice hockey, ice.
 */
export default chainSheet({
  words,
  ground: hall(),
  rows: [
    [iceSkate, onePieceSwimsuit, runningShoe],
    [iceHockey, goggles, stopwatch],
    [ice, waterWave, stadium],
  ],
});
