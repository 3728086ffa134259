/*
 * Builds a toy shop where a buyer faces a price of 999 on three wheels. The register is the node
 * that takes the swipe, and the price inside it carries the clip that the rules play. The buyer
 * exists twice, before and after, and the rules swap the two by `active`. Purse, ticket and card
 * can tempt the player, but the level's rules have no use for them.
 */
import coin from 'noto:coin';
import card from 'noto:credit-card';
import tram from 'noto:locomotive';
import nestingDolls from 'noto:nesting-dolls';
import purse from 'noto:purse';
import rocket from 'noto:rocket';
import thrilled from 'noto:star-struck';
import teddy from 'noto:teddy-bear';
import ticket from 'noto:ticket';
import shocked from 'noto:worried-face';
import { level } from '../../component/level';
import { ClipPlayer, clip, label, mask, node, picture, use } from '../../engine';
import { colours, girl, room, wallShelf } from '../../look';
import { Level_447 } from './level';
import { counter, DIGIT, register, wheelShade } from './pictures';
import words from './words';

const COUNTER = { x: 112, y: -330 };
const PRICE = { x: COUNTER.x, y: COUNTER.y + 20 };

// ---- The price: a nine on each of three wheels; smaller numbers lie above it ---------------------------

const wheel = (index: number) =>
  node(
    `wheel${index}`,
    { x: (index - 1) * 94 },
    Array.from({ length: 11 }, (_, up) =>
      label(`${up}`, String((20 - up) % 10), {
        y: (up - 1) * DIGIT.height,
        size: 84,
        color: colours.ink,
        style: { plain: true },
      }),
    ),
  );
/**
 * Label `up` shows (20 - up) % 10 at height (up - 1) × 82, so 9 is in the window at first. Nine
 * steps down bring label 10, a 0, into it; eight bring label 9, a 1.
 */
const down = (steps: number) => ({ y: { 0: 0, 0.7: [-steps * DIGIT.height, 'backOut'] } }) as const;
/**
 * The price ends at 001, not 000. Paths start at the price node, so renaming a wheel or its parent
 * would cut it off from the clip.
 */
const reduced = clip('reduced', 0.7, {
  'wheels/wheel0': down(9),
  'wheels/wheel1': down(9),
  'wheels/wheel2': down(8),
});
/**
 * x 48 puts the middle wheel in the middle opening of the register: 129 + 94 + 45 = 268, less half
 * the width of 440. The mask is 106 high and a digit 82, which leaves 12 of each neighbour in
 * sight.
 */
const numberNode = node('price', { x: 48, y: 0, with: [use(ClipPlayer, { clips: [reduced] })] }, [
  node('wheels', { width: 278, height: 106, with: [mask()] }, [0, 1, 2].map(wheel)),
  picture('shade', wheelShade),
]);
const touchNode = picture('register', register, PRICE, [
  picture('coin', coin, { x: -162, width: 84 }),
  numberNode,
]);

// ---- Who wants the bear, and what she has --------------------------------------------------------------

const HER = { x: -240, y: -254, scale: 1.2 };
/**
 * The bear on the counter belongs to this half, so hiding it takes the bear away just as the other
 * half shows it in her arms.
 */
const face0 = node('before', {}, [
  picture('teddy', teddy, { x: COUNTER.x + 50, y: COUNTER.y + 238, width: 240 }),
  girl('buyer', { face: shocked, arms: 'chin' }, HER),
]);
const face1 = node('after', { active: false }, [
  girl('owner', { face: thrilled, arms: 'heart' }, HER, [
    picture('hers', teddy, { x: 34, y: -38, width: 150 }),
  ]),
]);

const goods = node('goods', {}, [
  picture('0', purse, { x: -130, y: -530, width: 116 }),
  picture('1', ticket, { x: 60, y: -530, width: 124 }),
  picture('2', card, { x: 250, y: -530, width: 124 }),
]);

const toys = [nestingDolls, rocket, tram].map((toy, index) =>
  picture(`toy${index}`, toy, { x: -250 + index * 130, y: 172, width: 112 }),
);

const background = room({
  horizon: -400,
  wall: '#ffe39a',
  pattern: 'stripes',
  floor: '#c98f62',
  window: 'none',
});

export default level({
  words,
  scene: [
    background,
    picture('shelf', wallShelf(420, '#c98f62'), { x: -122, y: 102 }),
    ...toys,
    picture('counter', counter, COUNTER),
    face0,
    face1,
    touchNode,
    goods,
  ],
  mark: { x: 150, y: -80 },
  base: { bgNode: [background], moveResetNode: goods },
  rules: [Level_447, { touchNode, face0, face1, numberNode }],
});
