/*
 * Sets up a face with a missing tooth above a cupboard in which a mouse uses that tooth as a
 * stool. The sizes start from the width of the face: the figure's scale, its height on the screen
 * and the gap all follow from it. Level_471 gets the nodes and moves the tooth, then swaps the
 * faces, shows the light and plays the clip of the startled mouse.
 */
import cheese from 'noto:cheese-wedge';
import ice from 'noto:ice';
import mouse from 'noto:mouse';
import { level } from '../../component/level';
import { ClipPlayer, clip, node, picture, use } from '../../engine';
import { boy, colours, rays, room } from '../../look';
import { snap, mouse as squeak } from '../../sound';
import { Level_471 } from './level';
import { face, gapOn, home, reel, tooth } from './pictures';
import words from './words';

const FACE = { x: 0, y: 84, width: 380 };
/** A face is 146 wide on a person of the usual size. */
const SIZE = FACE.width / 146;
const him = (name: string, isWhole: boolean) => {
  const looks = { face: face(isWhole), shirt: colours.mint, hairColour: '#b5562f', arms: 'back' } as const;
  // This figure is built only to read its height; the one returned below is built again with its
  // place and scale.
  const { height = 0 } = boy(name, looks).values;
  // The middle of the face is taken to be 70 below the figure's top, before scaling. With a height
  // of 300 and a scale of about 2.6, (150 - 70) * 2.6 is 208, so the figure's middle goes to y
  // -124 and its face to 84.
  const y = FACE.y - (height / 2 - 70) * SIZE;
  return boy(name, looks, { x: FACE.x, y, scale: SIZE, active: !isWhole });
};
/** Where the cupboard begins, and the floor of the mouse. */
const [TOP, FLOOR] = [-136, -500];
/**
 * For a width of 380 the gap is 59.4 high and lies 132.6 below the middle of the face, which puts
 * yaPos at y -48.6.
 */
const gap = gapOn(FACE.width);

/** His whole grin takes it. */
const yaPos = node('gap', { x: FACE.x, y: FACE.y + gap.y, width: 270, height: gap.size });
const ya = picture('tooth', tooth, { x: -30, y: FLOOR + 46, width: 84 });

const face0 = him('face0', false);
const face1 = him('face1', true);
const light = picture('light', rays(colours.yellow, 0.7), { ...FACE, width: 2200, opacity: 0 });

const MOUSE = { x: -146, y: FLOOR + 58 };
/**
 * The key is the name of the mouse's node in the scene, so the two must change together. The mouse
 * jumps from y -442 to -392 and is back after 0.4 seconds, just before the squeak at 0.5.
 */
const startled = clip('startled', 0.7, {
  mouse: {
    y: { 0: MOUSE.y, 0.2: [MOUSE.y + 50, 'quadOut'], 0.4: MOUSE.y },
    angle: { 0: 0, 0.2: -14, 0.4: 0 },
  },
});

const background = room({ horizon: -180, wall: '#cfd6f5', pattern: 'dots', window: 'none' });
/**
 * With the anchor at its top edge, the cupboard hangs down from y -136 and stays clear of the gap,
 * which ends near -78.
 */
const cupboard = picture('home', home, { y: TOP, anchorY: 1 });
/**
 * The names 0 and 1 are the ones that the tempting moves in the answer look for.
 */
const bites = node('bites', {}, [
  picture('0', cheese, { x: 66, y: FLOOR + 120, width: 84 }),
  picture('1', ice, { x: -236, y: FLOOR + 40, width: 84 }),
]);

export default level({
  words,
  scene: [
    background,
    light,
    face0,
    face1,
    yaPos,
    cupboard,
    picture('reel', reel, { x: 66, y: FLOOR + 44 }),
    picture('mouse', mouse, { ...MOUSE, width: 150, scaleX: -1 }),
    bites,
    ya,
  ],
  mark: { x: 240, y: -60 },
  rules: [Level_471, { ya, yaPos, face0, face1, light, snapSound: snap, squeakSound: squeak }],
  base: { bgNode: [background, cupboard], looseNode: bites },
  with: [use(ClipPlayer, { clips: [startled] })],
});
