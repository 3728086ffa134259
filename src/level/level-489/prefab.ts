/*
 * Assembles the slot machine, its reels, the three loose sevens on the sign and the prize. What is
 * inside the machine is placed from its middle; windows, sevens and coins are nodes of the scene
 * itself and add MACHINE to their positions. Reels, windows, shown sevens and loose sevens all
 * come from COLUMNS, so the same index means the same column throughout. The rules rely on this
 * when a seven dropped on a window is replaced by the shown one.
 */
import bell from 'noto:bell';
import cherries from 'noto:cherries';
import coinPicture from 'noto:coin';
import grapes from 'noto:grapes';
import lemon from 'noto:lemon';
import melon from 'noto:watermelon';
import { level } from '../../component/level';
import { ClipPlayer, clip, mask, node, picture, playing, use } from '../../engine';
import { paper } from '../../look';
import { Level_489 } from './level';
import { glass, lever, leverBase, lights, machine, SIGN, seven, WINDOW } from './pictures';
import words from './words';

const MACHINE = { x: -36, y: -120 };
/** From one symbol to the next. */
const STEP = 153;
const COLUMNS = [-1, 0, 1];

const itemSpriteFrame = [cherries, lemon, grapes, bell, melon];
/**
 * Five symbols stand at 306, 153, 0, -153 and -306. The rules have the same step and lowest place
 * as constants of their own, so both must change together. Each picture sits inside a numbered
 * node, as the rules move the node and change the frame of its first child.
 */
const layoutNode = COLUMNS.map((column) =>
  node(
    `reel${column + 1}`,
    { x: column * WINDOW.apart },
    itemSpriteFrame.map((frame, index) =>
      node(`${index}`, { y: (2 - index) * STEP }, [picture('symbol', frame, { width: 118 })]),
    ),
  ),
);
/**
 * The mask is as wide as all three windows: 2 * 166 + 150 = 482.
 */
const reels = node('reels', { y: WINDOW.y, width: 482, height: WINDOW.height, with: [mask()] }, layoutNode);

/**
 * These only mark where a seven counts. At 110 by 150 they are smaller than the drawn windows.
 */
const windows = COLUMNS.map((column) =>
  node(`window${column + 1}`, {
    x: MACHINE.x + column * WINDOW.apart,
    y: MACHINE.y + WINDOW.y,
    width: 110,
    height: 150,
  }),
);
const shown = COLUMNS.map((column) =>
  picture(`shown${column + 1}`, seven, {
    x: column * WINDOW.apart,
    y: WINDOW.y,
    width: WINDOW.width,
    height: WINDOW.height,
    active: false,
  }),
);
const red7 = COLUMNS.map((column) =>
  picture(`seven${column + 1}`, seven, {
    x: MACHINE.x + column * SIGN.apart,
    y: MACHINE.y + SIGN.y + 20,
    width: 104,
  }),
);

/**
 * The track "." is the node that carries the clip, whose own frame is switched.
 */
const blinking = clip('blinking', 0.4, { '.': { frame: { 0: lights[0], 0.2: lights[1] } } }, 0);
const light = picture('lights', lights[0], {
  y: SIGN.y + 20,
  active: false,
  with: [playing(blinking)],
});

// ---- The prize: coins that leap out of the tray --------------------------------------------------------

const COINS = 12;
const TRAY = -262;
const leaps = Object.fromEntries(
  Array.from({ length: COINS }, (_, i) => {
    // The coins start 0.09 seconds apart. The last begins at 0.99 and lands at 1.69, just inside
    // the clip's 1.8 seconds.
    const begins = Math.round(i * 9) / 100;
    // As 5 and 12 have no common divisor, each coin gets a side of its own while neighbours in
    // time fly far apart: -5.5, -0.5, 4.5, -2.5 and so on, which is -286, -26, 234 and -130 units.
    const side = ((i * 5) % COINS) - (COINS - 1) / 2;
    return [
      `coin${i}`,
      {
        x: { [begins]: 0, [begins + 0.7]: side * 52 },
        y: {
          [begins]: TRAY,
          [begins + 0.3]: [TRAY + 130, 'quadOut'],
          [begins + 0.7]: [TRAY - 110 - (i % 3) * 26, 'quadIn'],
        },
        scale: { [begins]: 0, [begins + 0.1]: 1 },
      } as const,
    ];
  }),
);
const coin = node(
  'prize',
  {
    ...MACHINE,
    active: false,
    with: [playing(clip('leaps', 1.8, leaps))],
  },
  Array.from({ length: COINS }, (_, i) => picture(`coin${i}`, coinPicture, { width: 84, scale: 0 })),
);

// ---- The machine ---------------------------------------------------------------------------------------

const startNode = node('pull', { x: 306, y: 10, width: 130, height: 330 });
/**
 * The length must match the time the rules wait before the reels start. A negative scale turns the
 * lever downwards, because its anchor is at its foot.
 */
const pulled = clip('pulled', 0.67, {
  lever: { scaleY: { 0: 1, 0.3: [-0.75, 'quadIn'], 0.42: -0.75, 0.67: [1, 'backOut'] } },
});
/**
 * Later children cover earlier ones: the shown sevens lie over the glass and the reels, and the
 * invisible handle for the pull is on top.
 */
const gameNode = node('machine', { ...MACHINE, with: [use(ClipPlayer, { clips: [pulled] })] }, [
  picture('leverBase', leverBase, { x: 310, y: -40 }),
  picture('cabinet', machine),
  light,
  reels,
  picture('glass', glass, { y: WINDOW.y }),
  ...shown,
  picture('lever', lever, { x: 318, y: -36, anchorY: 0 }),
  startNode,
]);

export default level({
  words,
  scene: [paper({ colour: '#9adcd2', pattern: 'rays' }), gameNode, ...windows, coin, ...red7],
  mark: { x: MACHINE.x, y: MACHINE.y + SIGN.y + 20 },
  rules: [
    Level_489,
    {
      itemSpriteFrame,
      layoutNode,
      touchNode: windows,
      red7,
      showNode: shown,
      startNode,
      gameNode,
      coin,
      light: light.get(ClipPlayer),
    },
  ],
});
