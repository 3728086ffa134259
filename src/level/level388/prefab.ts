/*
 * Places four fish from small to large in a sea and hands them to Level388. Each consists of a
 * node, which is dragged and grows with its meals, and a body inside it, which floats and carries
 * the picture.
 */
import coral from 'noto:coral';
import shell from 'noto:spiral-shell';
import { FloatEffect } from '../../component/float-effect';
import { level } from '../../component/level';
import { node, picture, Sprite, use } from '../../engine';
import { colours, sea } from '../../look';
import { burp, gulp } from '../../sound';
import { fish } from './fish';
import { Level388 } from './level';
import words from './words';

/**
 * Shared by the hungry and the full picture, so the winner keeps its colours when its frame is
 * changed.
 */
const RED = { colour: '#f0605a', fin: '#c93a4a' };

/** Each is about to eat the one before it. */
const SHOAL = [
  {
    frame: fish({ colour: colours.yellow, fin: '#f29a3f', mouth: 'afraid', looks: 1 }),
    x: -275,
    y: 235,
    width: 130,
  },
  { frame: fish({ colour: '#6fd08c', fin: '#2f9c74', mouth: 'hungry' }), x: -120, y: 110, width: 185 },
  { frame: fish({ colour: '#b48cf0', fin: '#7d56c9', mouth: 'hungry' }), x: 60, y: -70, width: 250 },
  { frame: fish({ ...RED, mouth: 'hungry' }), x: 115, y: -335, width: 340 },
];

const bodies = SHOAL.map(({ frame, width }) => picture('body', frame, { width, with: [use(FloatEffect)] }));
/**
 * The order is the rule of the game: the fish with the higher index eats the other. Tests find the
 * fish by these names.
 */
const shoal = SHOAL.map(({ x, y, width }, index) =>
  node(`fish${index}`, { x, y, width, height: width * 0.7 }, [bodies[index]]),
);

/**
 * The winner has to be the body of the last fish, since succeed moves bagArray[3] and enlarges the
 * winner's node as its body.
 */
export default level({
  words,
  scene: [
    sea({ horizon: -480 }),
    picture('coral', coral, { x: -225, y: -490, width: 130 }),
    picture('shell', shell, { x: 235, y: -545, width: 84, angle: 12 }),
    ...shoal,
  ],
  mark: { x: 25, y: -472 },
  rules: [
    Level388,
    {
      bagArray: shoal,
      btnAudio: gulp,
      winner: bodies[3].get(Sprite),
      fullFish: fish({ ...RED, mouth: 'full' }),
      burp,
    },
  ],
});
