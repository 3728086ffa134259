/*
 * Draws a frozen computer with a row of four tools below it and connects them to Level_571. The
 * ice is a see-through drawing laid over the computer, and it is the one node the level class
 * changes itself. All four buttons share the handler onBtn, which tells them apart by the data it
 * is given. The clip for the win changes the face on the screen.
 */
import cold from 'noto:cold-face';
import disk from 'noto:computer-disk';
import mousePicture from 'noto:computer-mouse';
import computer from 'noto:desktop-computer';
import hammerPicture from 'noto:hammer';
import fine from 'noto:smiling-face-with-sunglasses';
import { level } from '../../component/level';
import { button, clip, type Picture, picture } from '../../engine';
import { buttonOf, colours, drawn, hairDryer, line, office, panel, shape, table, tile } from '../../look';
import { wind } from '../../sound';
import { Level_571 } from './level';
import words from './words';

/** Snow on top, icicles below, and one can see through it. */
const icePicture = drawn(
  'ice',
  400,
  400,
  shape(
    'M24 56Q30 24 70 24H330Q372 24 378 58L390 330L366 352L350 392L330 350L280 356L262 396L244 354L160 356L142 390L124 352L66 356L50 386L34 350L10 330Z',
    'rgba(120,200,240,.5)',
  ),
  shape('M44 70H356L366 318H34Z', 'rgba(228,247,255,.4)'),
  line('M80 110L66 230M112 102L104 160', 'rgba(255,255,255,.95)', 14),
  line('M262 300L318 190M300 306L332 244', 'rgba(255,255,255,.75)', 10),
  shape(
    'M14 66Q10 18 64 22Q98 -4 142 16Q200 -8 250 16Q300 -2 334 22Q392 20 386 70Q362 92 336 66Q306 96 272 64Q226 92 192 62Q150 94 112 64Q72 98 44 72Q26 88 14 66Z',
    colours.white,
  ),
);
/**
 * It comes after the computer in the scene, so it is drawn over it, and its 400 units reach beyond
 * the computer's 290 on both sides.
 */
const m5 = picture('ice', icePicture, { x: 0, y: 16 });

/**
 * Places count from 0 at the left, and subtracting 1.5 centres the four: x is -264, -88, 88 and
 * 264. With tiles of 150 that leaves gaps of 26.
 */
const option = (name: string, icon: Picture, place: number) =>
  buttonOf(
    name,
    tile(150, colours.cool),
    { icon, iconWidth: 104 },
    { x: (place - 1.5) * 176, y: -420, with: [button({ pressScale: 1.08 })] },
  );
const saved = option('disk', disk, 0);
const mouse = option('mouse', mousePicture, 1);
const dryer = option('dryer', hairDryer(), 2);
const hammer = option('hammer', hammerPicture, 3);

/**
 * The order here is not the order on the screen. The dryer has to stay at index 2, because
 * Level_571.onBtn accepts only '2'; sorting this list by place would keep it there, but adding a
 * tool before it would not.
 */
const tools = [hammer, mouse, dryer, saved];

/**
 * The path needs the nodes named computer and screen. At 0.3 seconds the cold face gives way to
 * the cheerful one, at 0.6 of its size, and it springs back to full size by 0.6 seconds.
 */
const thaws = clip('thaws', 0.6, {
  'computer/screen': { frame: { 0: cold, 0.3: fine }, scale: { 0.3: 0.6, 0.6: [1, 'backOut'] } },
});

export default level({
  words,
  scene: [
    office({}),
    picture('table', table(), { y: -220 }),
    picture('computer', computer, { y: 10, width: 290 }, [picture('screen', cold, { y: 30, width: 110 })]),
    m5,
    picture('keys', panel(730, 196, colours.navy, 40), { y: -424 }),
    saved,
    mouse,
    dryer,
    hammer,
  ],
  mark: { x: 255, y: 130 },
  rules: [Level_571, { m5, yaohe: wind }],
  clicks: { onBtn: tools },
  atTheWin: thaws,
});
