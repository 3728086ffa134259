/*
 * Places a window with the treasure map over a beach desktop with a bin, a folder and a shell.
 * Map, button and cross are children of the window, so they fade with it when Level_181 closes it,
 * and the crying pirate behind it comes into view. Positions in the window are worked out from its
 * top edge and the height of its bar.
 */
import folder from 'noto:file-folder';
import crying from 'noto:loudly-crying-face';
import shell from 'noto:spiral-shell';
import { level } from '../../component/level';
import { button, label, node, picture } from '../../engine';
import { beach, bin, colours, panel, pirate, says } from '../../look';
import { Level_181 } from './level';
import { cross, emptyButton, frame, MAP, map, SPOT } from './pictures';
import words from './words';

const [WIDTH, HEIGHT, BAR] = [670, 640, 104];
const TOP = 312;
const MIDDLE_OF_BAR = TOP - BAR / 2;
/**
 * Leaves 16 units between bar and map: 312 - 104 - 16 - 250 = -58.
 */
const MAP_Y = TOP - BAR - 16 - MAP.height / 2;

const m2 = picture('close', emptyButton, { x: 278, y: MIDDLE_OF_BAR, with: [button({ pressScale: 0.92 })] });

/**
 * Turns SPOT into window coordinates, where y grows upwards: x is 492 - 313 = 179 and y is 250 -
 * 372 - 58 = -180. The node is 88 wide around strokes of 72, which leaves some room for the
 * finger.
 */
const m1 = node(
  'cross',
  {
    x: SPOT.x - MAP.width / 2,
    y: MAP.height / 2 - SPOT.y + MAP_Y,
    width: 88,
    height: 88,
  },
  [picture('strokes', cross, { width: 72 })],
);

/**
 * The cross comes after the button, so it stays visible above it when dragged there. The extra 5
 * in the frame's y makes up for the 10 units of shadow below the window and keeps its top at 312.
 */
const m3 = node('window', {}, [
  picture('frame', frame(WIDTH, HEIGHT, BAR), { y: TOP - HEIGHT / 2 - 5 }),
  label('file', 'map.jpg', {
    x: -212,
    y: MIDDLE_OF_BAR,
    size: 42,
    color: colours.white,
    style: { plain: true },
  }),
  picture('map', map, { y: MAP_Y }),
  m2,
  m1,
]);

const bgNode = beach({ horizon: 20 });
const trash = picture('bin', bin(colours.cool), { x: -165, y: -500, height: 104 });
/**
 * Inactive until the level has the bin answer something brought to it.
 */
const refusal = says(
  'refusal',
  words.refusal.zh,
  { x: -90, y: -375, active: false },
  { width: 400, height: 100, tail: 'left', size: 42 },
);

export default level({
  words,
  scene: [
    bgNode,
    // Whose map it is shows when it is gone.
    pirate('pirate', { face: crying, arms: 'up' }, { x: 20, y: -60, scale: 1.2 }),
    picture('dock', panel(520, 132, 'rgba(255,255,255,.55)', 34), { y: -500 }),
    trash,
    picture('folder', folder, { y: -500, width: 104 }),
    picture('shell', shell, { x: 165, y: -500, width: 96 }),
    m3,
    refusal,
  ],
  mark: { x: 215, y: -285 },
  rules: [Level_181, { m1, m2, m3, bgNode, bin: trash, refusal }],
  clicks: { onOKBtn: m2 },
});
