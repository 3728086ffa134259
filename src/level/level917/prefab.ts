/*
 * Builds the scene of the windy level and ties it to `Level917`. The fan and the girl exist twice,
 * once for the wind and once for the calm; the second of each starts inactive, and switching the
 * fan off swaps the pairs. The x at which each movable node starts equals its left limit in the
 * level's `panned` list, so a position changed here has to be changed there too.
 */
import camera from 'noto:camera';
import blown from 'noto:face-exhaling';
import glad from 'noto:relieved-face';
import umbrella from 'noto:umbrella';
import { level } from '../../component/level';
import { button, clip, node, picture, playing } from '../../engine';
import { at, box, circle, colours, drawn, girl, line, meadow, oval, row, shade, tint } from '../../look';
import { Level917 } from './level';
import words from './words';

const FLOOR = -150;
/**
 * Draws the fan's head, turning or still, on the same 300 x 300 canvas, so that one picture can
 * take the other's place without a shift. Three blades stand 120 degrees apart and six guard wires
 * 60 degrees apart; turning blades are translucent, with a pale disc over them.
 */
const blades = (name: string, isTurning: boolean) =>
  drawn(
    name,
    300,
    300,
    circle(150, 150, 146, shade(colours.steel)),
    circle(150, 150, 134, '#e8f3f8'),
    row(3, (i) =>
      at(150, 150, oval(0, -64, 34, 60, isTurning ? 'rgba(90,200,250,.55)' : colours.cool), 1, i * 120),
    ),
    isTurning ? circle(150, 150, 104, 'rgba(90,200,250,.3)') : '',
    circle(150, 150, 24, colours.steel),
    row(6, (i) => at(150, 150, line('M0 -24V-132', 'rgba(80,95,115,.5)', 4), 1, i * 60)),
  );
const stand = drawn(
  'stand',
  150,
  210,
  box(62, 0, 26, 180, colours.steel),
  box(10, 176, 130, 30, shade(colours.steel), 14),
);

/**
 * The last angle, -360, looks the same as the first, so a new round starts without a visible jump.
 */
const spin = clip('spin', 0.6, { '.': { angle: { 0: 0, 0.6: -360 } } }, 0);
const switchPicture = drawn(
  'switch',
  100,
  100,
  circle(50, 54, 46, shade(colours.red)),
  circle(50, 48, 46, colours.red),
  line('M50 26V50', '#ffffff', 10),
);
/**
 * This very object is also what `onClickFan` is tied to below. The stopped fan shows the same
 * picture without a button.
 */
const knob = picture('switch', switchPicture, { y: -250, with: [button()] });
const foot = picture('stand', stand, { y: -230 });
/** Only its edge looks into the scene. */
const FAN = { x: -500, y: FLOOR + 190, width: 380, height: 380 };
const fanNode1 = node('fan', FAN, [
  foot,
  picture('running', blades('running', true), {
    width: 380,
    with: [playing(spin)],
  }),
  knob,
]);
const fanNode2 = node('stopped', { ...FAN, active: false }, [
  foot,
  picture('still', blades('still', false), { width: 380 }),
  picture('off', switchPicture, { y: -250 }),
]);

/**
 * Five wavy lines, 46 apart, every second one set in by 60. Each is 330 long, so the set-in ones
 * end at 70 + 330 = 400, inside the width of 420.
 */
const gusts = drawn(
  'gusts',
  420,
  240,
  row(5, (i) =>
    line(`M${10 + (i % 2) * 60} ${24 + i * 46}q60 -22 120 0t120 0t90 -4`, 'rgba(255,255,255,.85)', 8),
  ),
);
/**
 * Opacity is 0 at both ends, which hides the leap from x = 90 back to -40 when the movement starts
 * over.
 */
const blowing = clip(
  'blowing',
  0.8,
  { '.': { x: { 0: -40, 0.8: 90 }, opacity: { 0: 0, 0.3: 255, 0.8: 0 } } },
  0,
);
/**
 * FLOOR + 150 comes to 0, the height to which the winning glide brings `calm`; only her x changes
 * then.
 */
const place = { y: FLOOR + 150, scale: 1.25 };
const girlNode1 = girl('blown', { face: blown, arms: 'up' }, { ...place, angle: -12, with: [button()] }, [
  picture('gusts', gusts, {
    x: -100,
    y: 30,
    with: [playing(blowing)],
  }),
]);
const girlNode2 = girl('calm', { face: glad, arms: 'heart' }, { ...place, active: false });

const boardNode = picture(
  'board',
  drawn(
    'board',
    150,
    190,
    box(0, 6, 150, 184, shade(colours.wood), 10),
    box(0, 0, 150, 180, colours.wood, 10),
    row(3, (i) => line(`M12 ${44 + i * 46}H138`, tint(colours.wood, 0.25), 5)),
  ),
  { x: -220, y: -400, width: 130 },
);
const skirtNode = picture('umbrella', umbrella, { x: 0, y: -400, width: 140 });
const cameraNode = picture('camera', camera, { x: 220, y: -400, width: 130 });

const land = meadow({ horizon: -60, trees: 'round' });
/**
 * Lies just above the land and below all else, so it takes the drags that meet no figure or thing.
 * The level listens on the fan and the girl as well, since they cover parts of it.
 */
const touchNode = node('pull', { width: 750, height: 1700 });

/**
 * The keys in `rules` are the field names of `Level917`, and those in `clicks` are its methods:
 * renaming one there means renaming it here.
 */
export default level({
  words,
  scene: [land, touchNode, fanNode1, fanNode2, girlNode1, girlNode2, boardNode, skirtNode, cameraNode],
  mark: { x: -230, y: -490 },
  rules: [
    Level917,
    { touchNode, fanNode1, fanNode2, girlNode1, girlNode2, boardNode, skirtNode, cameraNode },
  ],
  clicks: { onClickFan: knob, onBtn: girlNode1 },
});
