/*
 * Builds a chain level about eating, where the top row holds the tools and the two rows below hold
 * food eaten with them.
 */
import chopsticks from 'noto:chopsticks';
import custard from 'noto:custard';
import dumpling from 'noto:dumpling';
import earOfCorn from 'noto:ear-of-corn';
import hamburger from 'noto:hamburger';
import openHands from 'noto:open-hands';
import potOfFood from 'noto:pot-of-food';
import spoon from 'noto:spoon';
import sushi from 'noto:sushi';
import { chainSheet } from '../../component/line-matching';
import { room } from '../../look';
import words from './words';

/**
 * Bare hands count as a tool: index 2 joins them to the hamburger and the ear of corn.
 */
export default chainSheet({
  words,
  ground: room({ window: 'none', wall: '#ffd9a8', pattern: 'panels', floor: '#a87040' }),
  rows: [
    [chopsticks, spoon, openHands],
    [sushi, potOfFood, hamburger],
    [dumpling, custard, earOfCorn],
  ],
});
