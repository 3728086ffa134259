/*
 * Configures a matching puzzle of four pairs in a hall.
 */
import candle from 'noto:candle';
import carpentrySaw from 'noto:carpentry-saw';
import fire from 'noto:fire';
import goat from 'noto:goat';
import herb from 'noto:herb';
import bearded from 'noto:man-beard';
import razor from 'noto:razor';
import wood from 'noto:wood';
import { pairSheet } from '../../component/line-matching';
import { hall } from '../../look';
import words from './words';

/**
 * The first picture of each pair gets shorter through the second: saw cuts wood, fire burns down
 * the candle, goat crops the herb.
 */
export default pairSheet({
  words,
  ground: hall(),
  pairs: [
    [wood, carpentrySaw],
    [bearded, razor],
    [candle, fire],
    [herb, goat],
  ],
});
