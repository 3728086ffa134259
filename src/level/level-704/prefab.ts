/*
 * Furnishes a kitchen with an empty fridge, an empty jar and a telephone that can order a pizza.
 * Fridge, jar, lying telephone and order button are the four numbered buttons of Level_704. The
 * telephone exists twice, lying small and held up large, and the level swaps one for the other. At
 * the win the served clip takes the large one away and brings the pizza.
 */
import savoring from 'noto:face-savoring-food';
import burger from 'noto:hamburger';
import pizza from 'noto:pizza';
import spider from 'noto:spider';
import web from 'noto:spider-web';
import tired from 'noto:weary-face';
import { level } from '../../component/level';
import { button, clip, node, picture } from '../../engine';
import {
  box,
  buttonOf,
  colours,
  drawn,
  framedPicture,
  fridge,
  kitchen,
  man,
  oval,
  phone,
  pill,
  roundTable,
  shade,
  tint,
} from '../../look';
import { Level_704 } from './level';
import words from './words';

const openFridge = drawn(
  'open-fridge',
  220,
  420,
  box(0, 0, 208, 412, shade(colours.cool), 28),
  box(16, 16, 176, 380, '#eefaff', 18),
  box(16, 126, 176, 9, '#bfe2ef'),
  box(16, 246, 176, 9, '#bfe2ef'),
);
const jarPicture = drawn(
  'jar',
  110,
  140,
  box(8, 26, 94, 114, 'rgba(214,240,250,.85)', 22),
  box(20, 44, 9, 70, colours.white, 5),
  box(14, 4, 82, 30, colours.go, 10),
  box(24, 10, 40, 7, tint(colours.go, 0.4), 4),
  oval(55, 128, 30, 5, '#c9a06a'),
);

/**
 * The open view must stay the first child, as Level_704 switches on children[0]; web and spider
 * hang on it and appear with it.
 */
const m1 = picture('fridge', fridge(), { x: -250, y: -70 }, [
  picture('inside', openFridge, { active: false }, [
    picture('web', web, { x: 40, y: 116, width: 90 }),
    picture('spider', spider, { x: -20, y: 20, width: 70 }),
  ]),
]);
/**
 * The pivot is a fifth of the way up, so the jar tips about its lower part and not about its
 * middle.
 */
const m2 = picture('jar', jarPicture, { x: 165, y: -172, anchorY: 0.2 });
const m5 = picture('phone', phone(), { x: 285, y: -188, height: 130, angle: 90 });
const m4 = buttonOf('order', pill(220, 90), { text: words.order.zh }, { y: -108, with: [button()] });
/**
 * The button is a child and so shrinks with the telephone at the win, yet Level_704 keeps it
 * inactive until the telephone has its full size.
 */
const m3 = picture('menu', phone(), { x: 130, y: -150, width: 300 }, [
  picture('offer', pizza, { y: 80, width: 170 }),
  m4,
]);
const decoys = node('decoys', {}, [picture('0', framedPicture(burger), { x: 235, y: 160, width: 170 })]);

/**
 * The telephone is gone by 0.2, his face changes at that moment, and the pizza slides in from 520
 * to 280 by 0.45.
 */
const served = clip('served', 0.5, {
  menu: { scale: { 0: 1, 0.2: 0 } },
  'eater/face': { frame: { 0.2: savoring } },
  pizza: { active: { 0: true }, x: { 0: 520, 0.45: [280, 'backOut'] } },
});

export default level({
  words,
  scene: [
    kitchen({ horizon: -250 }),
    m1,
    man('eater', { face: tired, arms: 'hold', shirt: colours.warm }, { x: -20, y: -150, scale: 1.2 }),
    picture('table', roundTable(300, 230), { x: 225, y: -300 }),
    m2,
    m5,
    decoys,
    picture('pizza', pizza, { x: 520, y: -145, width: 150, active: false }),
    m3,
  ],
  mark: { x: 0, y: -470 },
  base: { moveResetNode: decoys },
  rules: [Level_704, { m1, m2, m3, m4, m5 }],
  clicks: { onBtn: { 1: m1, 2: m2, 3: m5, 4: m4 } },
  atTheWin: served,
});
