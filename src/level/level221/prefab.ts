/*
 * Builds a table with a heap that looks like five books but is made of a brick, a sandwich, a
 * sponge, a cake and a bar of chocolate, so the right count is zero. The heap is one picture and
 * therefore one button. Level221 itself handles minus, plus and the heap, and inherits the
 * handlers for clear and confirm.
 */
import bookPile from 'noto:books';
import eating from 'noto:face-savoring-food';
import curious from 'noto:thinking-face';
import { counter } from '../../component/counter';
import { level } from '../../component/level';
import { Label, picture } from '../../engine';
import {
  box,
  boy,
  circle,
  colours,
  drawn,
  oval,
  partOf,
  room,
  row,
  says,
  scattered,
  shade,
  shape,
  table,
  tint,
} from '../../look';
import { eat } from '../../sound';
import { Level221 } from './level';
import words from './words';

const BRICK = '#c96a4e';
/**
 * All five layers share one space in which y runs downwards: the brick starts at 312, the sandwich
 * at 240, the sponge at 174, the cake's icing at 94 and the chocolate at 50. A layer that changes
 * its height moves those above it.
 */
const brick =
  box(14, 312, 330, 66, BRICK, 5) +
  box(14, 312, 330, 14, tint(BRICK, 0.25), 5) +
  row(5, (i) => oval(56 + i * 62, 350, 18, 13, shade(shade(BRICK))));

/**
 * The upper slice is drawn after the filling and ends at 270, so it hides the filling's edge at
 * 268.
 */
const sandwich =
  box(40, 292, 290, 22, '#e9b872', 11) +
  shape('M34 292Q52 306 70 292T106 292T142 292T178 292T214 292T250 292T286 292T336 290V280H34Z', '#6fbf4b') +
  box(44, 268, 284, 14, '#ff8f7d', 5) +
  shape('M36 268H336L300 284L262 268L190 286L120 268Z', '#ffd25e') +
  box(40, 240, 290, 30, '#e9b872', 15) +
  box(46, 240, 278, 10, '#c98c48', 5);

const SPONGE = '#ffd84f';
/**
 * The pores stay inside: with scattered values of 1, the centre is at 324, 232 and the radius is
 * 7, short of the edges at 338 and 240.
 */
const sponge =
  box(22, 182, 316, 58, SPONGE, 8) +
  box(22, 174, 316, 20, '#4fae74', 7) +
  row(20, (i) =>
    circle(36 + scattered(i) * 288, 204 + scattered(i, 2) * 28, 3 + scattered(i, 3) * 4, shade(SPONGE)),
  );

const CAKE = '#f7d9a8';
const cake =
  box(50, 108, 260, 66, CAKE, 6) +
  box(50, 132, 260, 12, '#fff7ee') +
  box(50, 152, 260, 10, '#f0799f') +
  shape(
    'M44 116V104Q44 94 56 94H304Q316 94 316 104V122Q304 134 296 118Q282 140 268 118Q250 132 236 118Q214 142 198 118Q176 130 160 118Q140 140 122 118Q102 132 86 118Q66 136 44 116Z',
    '#f0799f',
  );

const CHOCOLATE = '#6b3f2a';
/**
 * The five pieces end at 244. The wrapper starts at 248, and its torn edge reaches back to 236
 * over the last piece.
 */
const chocolate =
  box(64, 62, 250, 34, CHOCOLATE, 4) +
  row(5, (i) => box(70 + i * 36, 54, 30, 16, tint(CHOCOLATE, 0.14), 4)) +
  box(248, 50, 72, 48, colours.red, 4) +
  shape('M248 50L236 60L248 70L236 80L248 90L240 98H256V50Z', '#dfe5ea');

/** From afar it is a pile of books. */
const pile = drawn('pile', 360, 380, brick, sandwich, sponge, cake, chocolate);

const reader = boy(
  'reader',
  { face: curious, arms: ['hang', 'chin'], shirt: colours.blue },
  { x: 280, y: -140, scale: 1.05 },
);
const heap = picture('pile', pile, { x: -75, y: 70, width: 340 });
const keys = counter({ x: 0, y: -400 }, true);
const confession = says(
  'confession',
  words.confession.zh,
  { x: -75, y: 262, active: false },
  { width: 520, height: 76, tail: 'middle', size: 40 },
);

/**
 * The real books are drawn in front of the table, but at y -222, well below the foot of the heap,
 * so they don't lie on it and zero stays right.
 */
export default level({
  words,
  scene: [
    room({ wall: '#cfe3da', floor: '#c99566', window: 'none', pattern: 'panels', horizon: -170 }),
    reader,
    picture('table', table(520, 200), { x: -75, y: -190 }),
    picture('real-books', bookPile, { x: -90, y: -222, width: 120 }),
    heap,
    keys.scene,
    confession,
  ],
  rules: [
    Level221,
    {
      countLabel: keys.value.get(Label),
      confirm: keys.confirm,
      confession,
      reader: partOf(reader),
      eating,
      bite: eat,
    },
  ],
  clicks: {
    onMinusBtn: keys.reduce,
    onAddBtn: keys.add,
    onClearBtn: keys.clear,
    onOkBtn: keys.confirm,
    onPile: heap,
  },
  mark: { x: 225, y: 153 },
});
