/*
 * Builds six cause cards in two rows of three, with the six faces in two rows below them. Cards
 * and faces are both named by their index in pairs, and Level_99 matches them by that name alone.
 */
import cake from 'noto:birthday-cake';
import cold from 'noto:cold-face';
import scream from 'noto:face-screaming-in-fear';
import hot from 'noto:hot-face';
import crying from 'noto:loudly-crying-face';
import onion from 'noto:onion';
import partying from 'noto:partying-face';
import sleeping from 'noto:sleeping-face';
import snowflake from 'noto:snowflake';
import spider from 'noto:spider';
import sun from 'noto:sun-with-face';
import teddy from 'noto:teddy-bear';
import { level } from '../../component/level';
import { node, type Picture, picture } from '../../engine';
import { card, paper, slot } from '../../look';
import { Level_99 } from './level';
import words from './words';

/**
 * The index of a pair becomes the name of its card and of its face, so reordering the pairs keeps
 * them matched.
 */
const pairs: readonly (readonly [cause: Picture, face: Picture])[] = [
  [onion, crying],
  [spider, scream],
  [cake, partying],
  [snowflake, cold],
  [teddy, sleeping],
  [sun, hot],
];
/** Not one face lies below its cause. */
const ORDER = [3, 5, 4, 0, 2, 1];

/** A face may be let go anywhere on a card, and goes to the card's own point (0, 0), where the slot is. */
const containerRootNode = node(
  'places',
  {},
  pairs.map(([cause], index) =>
    picture(
      String(index),
      card(208, 240),
      { x: ((index % 3) - 1) * 225, y: index < 3 ? 138 : -122, anchorY: 68 / 240 },
      [picture('cause', cause, { y: 108, height: 96 }), picture('slot', slot(112, 112, '#f1e6d2', 56))],
    ),
  ),
);
/**
 * The name comes from ORDER and the position from the place in the row: the first entry, 3, puts
 * face '3' at x -190, y -285. Like 'places' it has no offset of its own, so a card's position can
 * be used directly as a face's target.
 */
const goodsRootNode = node(
  'faces',
  {},
  ORDER.map((index, place) =>
    picture(String(index), pairs[index][1], {
      x: ((place % 3) - 1) * 190,
      y: place < 3 ? -285 : -420,
      width: 116,
    }),
  ),
);

export default level({
  words,
  scene: [paper({ colour: '#ffe1d1' }), containerRootNode, goodsRootNode],
  mark: { x: 0, y: -360 },
  rules: [Level_99, { containerRootNode, goodsRootNode }],
});
