/*
 * Builds a room where a window can be dragged along the wall until a flower outside appears behind
 * the man's hand. The garden is a child of the window's masked pane, and the `Level_237` rules
 * shift it against the window so that it seems to stand still. The winning clips live here too:
 * `yes` on her figure and `together` on the level, both started by the rules.
 */
import broccoli from 'noto:broccoli';
import cactus from 'noto:cactus';
import rose from 'noto:rose';
import adoring from 'noto:smiling-face-with-heart-eyes';
import relieved from 'noto:smiling-face-with-hearts';
import sulking from 'noto:unamused-face';
import wilted from 'noto:wilted-flower';
import sorry from 'noto:worried-face';
import { hops } from '../../component/cheer';
import { hearts } from '../../component/hearts';
import { level } from '../../component/level';
import { ClipPlayer, clip, Figure, mask, node, picture, use } from '../../engine';
import { colours, man, room, thought, woman } from '../../look';
import { frame, garden, PANE } from './garden';
import { Level_237 } from './level';
import words from './words';

/** Where the window hangs at first. */
const WINDOW = { x: -248, y: 155 };
/** The garden's middle, behind the wall. */
const GARDEN = { x: 0, y: 155 };

/**
 * Given relative to the window: 0 - (-248) = 248 across and 0 up, which puts the garden's middle
 * at (0, 155) in the scene.
 */
const outside = picture('garden', garden, { x: GARDEN.x - WINDOW.x, y: GARDEN.y - WINDOW.y });
/**
 * The mask cuts the large garden down to the 156 by 264 opening.
 */
const pane = node('pane', { ...PANE, with: [mask()] }, [outside]);
/**
 * The frame comes after the pane so that it covers the pane's edges. The node takes the frame's
 * size, so the window can be gripped by its rim as well.
 */
const touchNode = node('window', { ...WINDOW, width: frame.width, height: frame.height }, [
  pane,
  picture('frame', frame),
]);

const SIZE = 1.2;
const GROUND = 20;
const he = man(
  'he',
  { face: sorry, arms: ['hang', 'reach'], shirt: colours.orange, trousers: '#5b6b8c' },
  { x: -152, y: GROUND, scale: SIZE },
);
/**
 * It has no tracks, so it moves nothing.
 */
const waits = clip('waits', 1);
/**
 * The y track sets her actual height, so the hops are given the height she stands at.
 */
const yes = clip('yes', 0.6, { '.': { y: hops(GROUND) }, face: { frame: { 0: adoring } } });
const she = woman(
  'she',
  { face: sulking, arms: 'crossed', shirt: colours.green, skirt: colours.green, hair: 'ponytail' },
  { x: 196, y: GROUND, scale: SIZE, with: [use(Figure, { clips: [waits, yes] })] },
);

const wish = picture('wish', thought(200, 140, 'left'), { x: 304, y: 258, width: 128 }, [
  picture('rose', rose, { y: 14, width: 60 }),
]);

/** Nearly flowers. */
const presents = node('presents', {}, [
  picture('0', cactus, { x: -235, y: -420, width: 150 }),
  picture('1', broccoli, { x: 0, y: -440, width: 150 }),
  picture('2', wilted, { x: 235, y: -425, width: 150 }),
]);

/**
 * The rules play this one second after the window is let go near its place. The wish shrinks away
 * within 0.3 seconds while his face changes and the hearts, inactive until then, appear.
 */
const together = clip('together', 0.6, {
  'he/face': { frame: { 0: relieved } },
  wish: { scale: { 0: 1, 0.3: [0, 'backIn'] } },
  love: { active: { 0: true } },
});

/**
 * The window comes before the couple, so he stands in front of it and the flower can show behind
 * his hand. The presents are wired only to the click sound.
 */
export default level({
  words,
  scene: [
    room({
      horizon: -110,
      wall: '#d7c3ea',
      pattern: 'dots',
      floor: '#b98a72',
      window: 'none',
      rug: colours.purple,
    }),
    touchNode,
    he,
    she,
    wish,
    presents,
    hearts('love', { width: 560, rise: 220 }, { x: 20, y: 20, active: false }),
  ],
  mark: { x: 0, y: -290 },
  rules: [Level_237, { touchNode, flowerNode: outside, roleDragon: she.get(Figure) }],
  clicks: { onClickSound: presents.children },
  with: [use(ClipPlayer, { clips: [together] })],
});
