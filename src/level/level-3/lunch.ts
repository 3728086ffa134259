import broccoli from 'noto:broccoli';
import carrot from 'noto:carrot';
import chocolate from 'noto:chocolate-bar';
import doughnut from 'noto:doughnut';
import corn from 'noto:ear-of-corn';
import fries from 'noto:french-fries';
import burger from 'noto:hamburger';
import kiwi from 'noto:kiwi-fruit';
import lollipop from 'noto:lollipop';
import pizza from 'noto:pizza';
import apple from 'noto:red-apple';
import melon from 'noto:watermelon';
import type { Picture } from '../../engine';
import { at, box, colours, drawn, inside, placed, row, shade, shape } from '../../look';

const [WIDTH, HEIGHT] = [680, 430];
const BOX = colours.cool;
const HELPING = '#e9f8ff';

/** Where a compartment begins. */
const cornerOf = (index: number): [number, number] => [
  22 + (index % 3) * 216,
  20 + Math.floor(index / 3) * 192,
];

const helping = (food: Picture, index: number): string => {
  const [x, y] = cornerOf(index);
  return box(x, y + 6, 204, 174, HELPING, 26) + placed(food, x + 102, y + 92, 160);
};

/** A lunch box with six compartments, from the upper left to the lower right. */
const filledWith = (...food: Picture[]): string =>
  box(0, 10, WIDTH, HEIGHT - 10, shade(BOX), 44) +
  box(0, 0, WIDTH, HEIGHT - 14, BOX, 44) +
  row(6, (i) => {
    const [x, y] = cornerOf(i);
    return box(x, y, 204, 180, shade(BOX), 26) + helping(food[i], i);
  });

/** Only the helpings: round them there is nothing to rub. */
const healthy = [kiwi, melon, carrot, broccoli, corn, apple].map((food, index) =>
  at(...cornerOf(index), box(20, 8, 164, 168, HELPING, 20) + placed(food, 102, 92, 160)),
);

/** What each sweet thing stands for has about its shape. */
export const lunch = {
  greasy: drawn(
    'greasy',
    WIDTH,
    HEIGHT,
    filledWith(doughnut, pizza, fries, lollipop, chocolate, burger),
    // Somebody's thumb was here.
    inside(
      'thumb',
      shape('M50 150Q60 118 96 122Q150 128 178 96Q206 84 204 116Q190 168 110 176Q46 186 50 150Z', '#000'),
      helping(kiwi, 0),
    ),
  ),
  healthy: drawn('healthy', WIDTH, HEIGHT, ...healthy),
};
