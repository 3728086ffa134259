/*
 * Configures a rock, paper, scissors chain puzzle from just three pictures.
 */
import pageFacingUp from 'noto:page-facing-up';
import rock from 'noto:rock';
import scissors from 'noto:scissors';
import { chainSheet } from '../../component/line-matching';
import { classroom } from '../../look';
import words from './words';

/**
 * Each row is the one above shifted left by one, so every picture beats the one below it.
 */
export default chainSheet({
  words,
  ground: classroom({}),
  rows: [
    [rock, scissors, pageFacingUp],
    [scissors, pageFacingUp, rock],
    [pageFacingUp, rock, scissors],
  ],
});
