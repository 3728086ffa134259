/*
 * Builds the scene and the rule's settings for three levels in which a customer is made up and
 * then gets a picture on her cheek. The id picks her looks, her room and four patterns. The
 * patterns are used twice, as hidden pictures on the face and as choices in a panel, and the rule
 * links the two by index alone. Level_296 gets both, together with the rules that salon returns.
 */
import balloon from 'noto:balloon';
import butterfly from 'noto:butterfly';
import blossom from 'noto:cherry-blossom';
import moon from 'noto:crescent-moon';
import clover from 'noto:four-leaf-clover';
import star from 'noto:glowing-star';
import ladybird from 'noto:lady-beetle';
import popper from 'noto:party-popper';
import rainbow from 'noto:rainbow';
import heart from 'noto:red-heart';
import snowflake from 'noto:snowflake';
import shell from 'noto:spiral-shell';
import strawberry from 'noto:strawberry';
import sunflower from 'noto:sunflower';
import fish from 'noto:tropical-fish';
import tulip from 'noto:tulip';
import { choice, DecorateSelect, salon } from '../../component/beauty-parlour';
import parlourWords from '../../component/beauty-parlour/words';
import { type LevelScene, level } from '../../component/level';
import { node, type Picture, picture } from '../../engine';
import { room } from '../../look';
import { Level_296 } from './level';
import wordsOf from './words';

/**
 * With satisfies the compiler checks that each entry has a list of patterns, yet keeps the exact
 * keys, which the cast below relies on.
 */
const customers = {
  '-296': {
    look: {
      skin: '#ffd9b8',
      hair: '#f0bd4f',
      iris: '#4a90d9',
      robe: '#6fb8ea',
      lids: '#5ec2b0',
      cheeks: '#ff8a94',
      lips: '#e8507a',
    },
    ground: room({ wall: '#ffe9a8', window: 'none', floor: '#b3764a' }),
    frame: '#fdfdf5',
    table: '#f08f7d',
    things: [balloon, popper],
    patterns: [butterfly, star, heart, blossom],
  },
  '-297': {
    look: {
      skin: '#a96e48',
      hair: '#2f2430',
      iris: '#5a3a28',
      robe: '#ff9d5c',
      lids: '#f2c14e',
      cheeks: '#d8504a',
      lips: '#b8284f',
    },
    ground: room({ wall: '#c6ecd0', pattern: 'dots', window: 'none', floor: '#8a6a4a' }),
    frame: '#ffe3c2',
    table: '#6fb59a',
    things: [sunflower, tulip],
    patterns: [ladybird, clover, strawberry, sunflower],
  },
  '-298': {
    look: {
      skin: '#f6c79c',
      hair: '#5b3f8c',
      iris: '#7a5ac0',
      robe: '#9b7ede',
      lids: '#5d8fe8',
      cheeks: '#ff7f9c',
      lips: '#c23a86',
    },
    ground: room({ wall: '#d9d3f7', window: 'none', floor: '#6a6fa8' }),
    frame: '#e8f6ff',
    table: '#f2b6cf',
    things: [shell, fish],
    patterns: [moon, snowflake, rainbow, shell],
  },
} satisfies Record<string, { patterns: Picture[]; [more: string]: unknown }>;

export default (id: string): LevelScene => {
  // What is left in customer (look, ground, frame and table) goes to salon as it is. An id without
  // an entry would throw here.
  const { things, patterns, ...customer } = customers[id as keyof typeof customers];
  // The pictures have no position of their own, so all four lie on the same spot of the cheek,
  // inactive. The rule turns on one of them and shrinks it from scale 4, about 304 wide, to its
  // 76.
  const icons = node(
    'patterns',
    { x: 102, y: -58 },
    patterns.map((each, index) => picture(`pattern${index}`, each, { width: 76, angle: -8, active: false })),
  );
  // Made from the same list as the icons. If one of them were sorted or filtered, a tap would
  // bring up a different picture from the one chosen.
  const panel = choice('choice', parlourWords.pattern.zh, patterns);
  // The five steps are the four tools in order and the choice of a picture, which the rule checks
  // off as number 4.
  const { scene, rules } = salon({
    ...customer,
    things: [things[0], things[1]],
    order: ['powder', 'blush', 'shadow', 'lipstick'],
    steps: 5,
    onFace: [icons],
    extras: [panel],
  });
  // levelID comes after the spread and replaces the default of the class, so that the panel is
  // opened with the number of this level.
  return level({
    words: wordsOf(id),
    scene,
    mark: { x: 250, y: 130 },
    rules: [
      Level_296,
      { ...rules, levelID: Number(id), decorateSelectRoot: panel.get(DecorateSelect), describeIcon: icons },
    ],
  });
};
