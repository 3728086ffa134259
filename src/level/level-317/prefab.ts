/*
 * Builds a chain level about counting legs, with the digit in the middle row between two animals
 * that have that many.
 */
import ant from 'noto:ant';
import digitEight from 'noto:digit-eight';
import digitSix from 'noto:digit-six';
import digitTwo from 'noto:digit-two';
import ladyBeetle from 'noto:lady-beetle';
import octopus from 'noto:octopus';
import penguin from 'noto:penguin';
import rooster from 'noto:rooster';
import spider from 'noto:spider';
import { chainSheet } from '../../component/line-matching';
import { meadow } from '../../look';
import words from './words';

/**
 * Index 0 stands for six legs, index 1 for two, and index 2 for the eight of octopus and spider.
 */
export default chainSheet({
  words,
  ground: meadow({ horizon: 160, sky: '#f9e3c4' }),
  rows: [
    [ant, rooster, octopus],
    [digitSix, digitTwo, digitEight],
    [ladyBeetle, penguin, spider],
  ],
});
