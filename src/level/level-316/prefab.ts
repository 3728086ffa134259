/*
 * Builds a chain level about materials, with the raw material in the first row and two things made
 * of it below.
 */
import castle from 'noto:castle';
import chair from 'noto:chair';
import gloves from 'noto:gloves';
import moai from 'noto:moai';
import rock from 'noto:rock';
import socks from 'noto:socks';
import violin from 'noto:violin';
import wood from 'noto:wood';
import yarn from 'noto:yarn';
import { chainSheet } from '../../component/line-matching';
import { paper } from '../../look';
import words from './words';

/**
 * Index 1 is stone: rock, then the moai, then the castle.
 */
export default chainSheet({
  words,
  ground: paper({ colour: '#f6e2c8', pattern: 'squares' }),
  rows: [
    [wood, rock, yarn],
    [chair, moai, socks],
    [violin, castle, gloves],
  ],
});
