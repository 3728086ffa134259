/*
 * Draws one room twice, by night and by lamplight, and lays the lit one over the dark one. The cat
 * lies between them and starts inactive, so she can't show before the win. Once the switch is
 * rubbed away, Level_700 hides it together with the light and brings her out. Drawings count from
 * the top left with y downwards, the scene from its middle with y upwards, so places have to be
 * converted.
 */
import { level } from '../../component/level';
import { erasable, Tessivo3_Daub } from '../../component/tessivo3';
import { picture } from '../../engine';
import {
  backdrop,
  box,
  circle,
  colours,
  drawn,
  floorLamp,
  oval,
  placed,
  row,
  shade,
  shape,
  sofa,
  tint,
} from '../../look';
import { Level_700 } from './level';
import words from './words';

/** As much as the tallest screen shows. */
const [WIDTH, HEIGHT] = [750, 2000];
/**
 * Counted in the drawing; in the scene it is 1000 - 1313 = -313.
 */
const FLOOR = 1313;
/** By night she lies where one sees a cushion by day. */
const CAT = { x: -185, y: -130 };
/**
 * Both rooms get their sofa and lamp from here, so nothing jumps when the light goes.
 */
const furniture = (isLit: boolean): string =>
  placed(sofa(isLit ? colours.mint : '#55708a', 440), 250, FLOOR - 100, 440) +
  placed(floorLamp(isLit ? colours.warm : '#8b8178', isLit), 600, FLOOR - 180, 190);

/** The same room by night and by lamplight. Only by night there is a cat in it. */
const night = backdrop(
  'dark-room',
  box(0, 0, WIDTH, HEIGHT, '#8a9cc4'),
  box(0, FLOOR, WIDTH, HEIGHT - FLOOR, '#65769f'),
);
const catPicture = drawn(
  'cat',
  220,
  170,
  oval(110, 110, 84, 58, '#141a2b'),
  shape('M42 90L52 10L96 56ZM178 90L168 10L124 56Z', '#141a2b'),
  oval(78, 100, 19, 22, '#ffe14d') + oval(142, 100, 19, 22, '#ffe14d'),
  oval(78, 100, 6, 18, '#141a2b') + oval(142, 100, 6, 18, '#141a2b'),
);
const dark = drawn('dark', WIDTH, HEIGHT, furniture(false));
/** With two pointed corners, one would think. */
const cushion = drawn(
  'cushion',
  134,
  120,
  shape('M1 1Q67 29 133 1Q117 61 131 113Q67 123 3 113Q17 61 1 1Z', '#6f6680'),
  row(5, (i) => circle([67, 39, 95, 39, 95][i], [63, 37, 37, 91, 91][i], 8, '#a99fc0')),
);
/**
 * The cushion lands at 375 - 185 = 190 and 1000 + 130 = 1130, which is the cat's place in the
 * scene.
 */
const light = drawn(
  'light',
  WIDTH,
  HEIGHT,
  box(0, 0, WIDTH, FLOOR, '#ffe6a3'),
  row(8, (i) => box(30 + i * 96, 0, 40, FLOOR, '#ffdf8e')),
  box(0, FLOOR, WIDTH, HEIGHT - FLOOR, '#c98d5e') + box(0, FLOOR - 10, WIDTH, 16, '#fff3d6'),
  circle(600, FLOOR - 280, 220, 'rgba(255,255,255,.35)'),
  furniture(true) + placed(cushion, WIDTH / 2 + CAT.x, HEIGHT / 2 - CAT.y, 134),
);
const plate = drawn(
  'switch',
  150,
  190,
  box(4, 10, 142, 178, shade('#fffdf8'), 24) + box(4, 4, 142, 176, '#fffdf8', 24),
  box(43, 40, 64, 102, '#d5dde3', 14) + box(43, 40, 64, 54, tint(colours.go, 0.2), 14),
);

const cat = picture('cat', catPicture, { ...CAT, width: 170, active: false });
const yellow = erasable('light', light);
const button = erasable('switch', plate, { x: 20, y: 130 });

/**
 * Later nodes lie over earlier ones: the light covers the cat, and the switch stays on top.
 */
export default level({
  words,
  scene: [night, picture('furniture', dark), cat, yellow, button],
  rules: [
    Level_700,
    {
      cat,
      switchCom: button.get(Tessivo3_Daub),
      yellowCom: yellow.get(Tessivo3_Daub),
    },
  ],
  mark: { x: 60, y: -430 },
});
