/*
 * Builds either of two powder manicures from one table. The id selects the customer, nailBar makes
 * the scene, rules and a mould from her looks, and `level` ties them to Level_283 and the texts.
 */
import cherries from 'noto:cherries';
import comet from 'noto:comet';
import moon from 'noto:crescent-moon';
import lemon from 'noto:lemon';
import parrot from 'noto:parrot';
import planet from 'noto:ringed-planet';
import rocket from 'noto:rocket';
import star from 'noto:star';
import strawberry from 'noto:strawberry';
import telescope from 'noto:telescope';
import drink from 'noto:tropical-drink';
import melon from 'noto:watermelon';
import { nailBar } from '../../component/beauty-parlour';
import { type LevelScene, level } from '../../component/level';
import { room } from '../../look';
import { Level_283 } from './level';
import wordsOf from './words';

/**
 * Each entry carries the looks of one customer, two things for the scene and four ornaments. The
 * keys must match those of the win lines, because the same id is used for both lookups.
 */
const customers = {
  '-283': {
    skin: '#d99a68',
    sleeve: '#4ab3a0',
    old: '#7a4fb0',
    ground: room({ wall: '#fff0b8', window: 'none', floor: '#c08a5a' }),
    frame: '#8fd3d9',
    table: '#f49a7a',
    things: [drink, parrot],
    ornaments: [strawberry, lemon, cherries, melon],
  },
  '-284': {
    skin: '#f6c9a6',
    sleeve: '#4a5aa8',
    old: '#6a9a5a',
    ground: room({ wall: '#d5cff5', window: 'none', floor: '#5a5a8a' }),
    frame: '#f3b8d8',
    table: '#7f8fd6',
    things: [rocket, telescope],
    ornaments: [moon, planet, comet, star],
  },
} as const;

export default (id: string): LevelScene => {
  // `things` is split off so that the rest can be spread into nailBar as it is. An id outside the
  // table would fail right here.
  const { things, ...customer } = customers[id as keyof typeof customers];
  // `isPowder` sets this call apart from that of the ordinary ornate manicure, and `mouldNode` is
  // taken from the result as well. `form` 1 is the same number as `finalShape` in Level_283.
  const { scene, rules, ornate, mouldNode } = nailBar({
    ...customer,
    things: [things[0], things[1]],
    steps: 4,
    form: 1,
    isPowder: true,
  });
  // Level_283 reads `mouldNode` as soon as step 0 has ended, so it has to be among the rule
  // values.
  return level({
    words: wordsOf(id),
    scene,
    mark: { x: 250, y: 130 },
    rules: [Level_283, { ...rules, ...ornate, mouldNode, levelID: Number(id) }],
  });
};
