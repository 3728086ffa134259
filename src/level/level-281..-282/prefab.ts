/*
 * Builds either of two levels from one table. The id picks the customer, nailBar turns her looks
 * into scene and rules, and `level` joins these with the texts for the same id.
 */
import butterfly from 'noto:butterfly';
import cat from 'noto:cat';
import blossom from 'noto:cherry-blossom';
import cupcake from 'noto:cupcake';
import clover from 'noto:four-leaf-clover';
import gem from 'noto:gem-stone';
import star from 'noto:glowing-star';
import ladybird from 'noto:lady-beetle';
import heart from 'noto:red-heart';
import snowflake from 'noto:snowflake';
import tea from 'noto:teacup-without-handle';
import watch from 'noto:watch';
import { nailBar } from '../../component/beauty-parlour';
import { type LevelScene, level } from '../../component/level';
import { room } from '../../look';
import { Level_281 } from './level';
import wordsOf from './words';

/**
 * The keys are level ids as text, minus sign included. A further level needs an entry here and a
 * win line under the same key in the texts.
 */
const customers = {
  '-281': {
    skin: '#a46a45',
    sleeve: '#ffd25e',
    old: '#5a8fb8',
    ground: room({ wall: '#d3ecfa', window: 'none', floor: '#7a6a9a' }),
    frame: '#f5a3b5',
    table: '#f0c26a',
    things: [cat, cupcake],
    ornaments: [star, heart, blossom, gem],
  },
  '-282': {
    skin: '#ffdcc2',
    sleeve: '#e8635c',
    old: '#8a6fc0',
    ground: room({ wall: '#dff0cf', window: 'none', floor: '#9a6a48' }),
    frame: '#f7cf7a',
    table: '#e58a7a',
    things: [watch, tea],
    ornaments: [snowflake, clover, butterfly, ladybird],
  },
} as const;

export default (id: string): LevelScene => {
  // The cast only quiets the compiler: `id` must be one of the keys, since taking `things` out of
  // undefined throws.
  const { things, ...customer } = customers[id as keyof typeof customers];
  // `as const` makes `things` readonly, so its two pictures go into a fresh pair that is not.
  // `form` 2 agrees with `finalShape` in Level_281.
  const { scene, rules, ornate } = nailBar({
    ...customer,
    things: [things[0], things[1]],
    steps: 4,
    form: 2,
  });
  // `levelID` stands after the spreads and so wins over a value of that name in them; '-282'
  // becomes the number -282.
  return level({
    words: wordsOf(id),
    scene,
    mark: { x: 250, y: 130 },
    rules: [Level_281, { ...rules, ...ornate, levelID: Number(id) }],
  });
};
