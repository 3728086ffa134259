/*
 * Builds an office with a tired man, a wall calendar and a table with coffee and a clock. The
 * calendar is a pile of three sheets in one place: 29 over 30 over the first of May, which stays
 * when the others are gone. Both versions of the man stand in the same spot, and the rules swap
 * them once 30 is torn off.
 */
import clockPicture from 'noto:alarm-clock';
import coffee from 'noto:hot-beverage';
import cool from 'noto:smiling-face-with-sunglasses';
import tired from 'noto:tired-face';
import { level } from '../../component/level';
import { label, node, picture } from '../../engine';
import { box, circle, colours, drawn, man, room, row, shade, sofa, table } from '../../look';
import { Level_487 } from './level';
import words from './words';

const [WIDTH, HEIGHT] = [270, 310];
const PLACE = { x: 165, y: 120 };

/**
 * The square strip from 60 to 92 covers the rounded lower corners of the coloured head, so that it
 * meets the paper in a straight edge.
 */
const sheetPicture = (colour: string) =>
  drawn(
    'sheet',
    WIDTH,
    HEIGHT,
    box(0, 6, WIDTH, HEIGHT - 6, '#d8cdbb', 14),
    box(0, 0, WIDTH, HEIGHT - 8, '#fffdf7', 14),
    box(0, 0, WIDTH, 92, colour, 14),
    box(0, 60, WIDTH, 32, colour),
    row(2, (i) => circle(70 + i * 130, 20, 9, shade(colour))),
  );
/**
 * The day is also the name of the node, by which the answers find a sheet to drag.
 */
const sheet = (day: string, month: string, colour: string) =>
  picture(day, sheetPicture(colour), PLACE, [
    label('month', month, { y: 98, width: 230, height: 60, size: 46, color: colours.white }),
    label('day', day, { y: -46, size: 150, color: colour, style: { plain: true } }),
  ]);

const things = [
  picture('coffee', coffee, { x: -170, y: -450, width: 130 }),
  picture('clock', clockPicture, { x: 170, y: -450, width: 130 }),
];
/**
 * The order counts: after the two things on the table these are items 2 and 3, and the rules take
 * item 3 for the sheet that wins.
 */
const sheets = [sheet('29', words.april.zh, colours.blue), sheet('30', words.april.zh, colours.blue)];
const HIM = { x: -150, y: -200, scale: 1.15 };
/**
 * The tired one first, then the happy one: the rules tell them apart by position alone. The second
 * starts inactive.
 */
const roleState = [
  man('worker', { face: tired, arms: 'hang', legs: 'sit', shirt: colours.white, detail: 'tie' }, HIM),
  man(
    'idler',
    {
      face: cool,
      arms: ['up', 'hips'],
      legs: 'sit',
      shirt: colours.orange,
      detail: 'buttons',
      trousers: colours.cool,
      sleeves: 'short',
      hat: 'straw',
    },
    { ...HIM, active: false },
  ),
];

export default level({
  words,
  scene: [
    room({
      horizon: -160,
      wall: '#e5dcf5',
      floor: '#b99a86',
      rug: colours.mint,
      window: 'none',
      plant: false,
    }),
    node('calendar', {}, [
      picture('nail', drawn('nail', 24, 24, circle(12, 12, 10, colours.steel)), { x: PLACE.x, y: 284 }),
      sheet('1', words.may.zh, colours.red),
      sheets[1],
      sheets[0],
    ]),
    picture('sofa', sofa(colours.purple, 470), { x: -110, y: -265 }),
    ...roleState,
    picture('table', table(640, 190), { y: -592 }),
    ...things,
  ],
  mark: { x: 190, y: -250 },
  rules: [Level_487, { items: [...things, ...sheets], roleState }],
});
