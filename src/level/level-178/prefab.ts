/*
 * Builds a magician's stage with a hat on a table, a carrot to drag, and two rabbits that are in
 * the scene from the start but can't be seen. The rule tests the carrot against an unseen area
 * around the hat, then repaints the hat and brings out the rabbits and the confetti. A tap on the
 * hat brings up the sigh instead.
 */
import carrot from 'noto:carrot';
import confused from 'noto:confused-face';
import delighted from 'noto:grinning-face-with-big-eyes';
import rabbit from 'noto:rabbit';
import rabbitFace from 'noto:rabbit-face';
import { confettiBurst } from '../../component/cheer';
import { level } from '../../component/level';
import { node, picture } from '../../engine';
import { drawn, oval, partOf, person, placed, says, shadow, shape, stage, table } from '../../look';
import { pop } from '../../sound';
import { Level_178 } from './level';
import words from './words';

/**
 * The hat is split into back and front so that a rabbit's face can be put between them and look
 * out of the opening.
 */
const back = oval(140, 190, 136, 34, '#2f2a3d') + oval(140, 188, 84, 18, '#14111d');
const front =
  shape('M56 190Q58 330 78 352Q140 378 202 352Q222 330 224 190Q140 224 56 190Z', '#3d3750') +
  shape('M57 214Q140 250 223 214L222 244Q140 280 58 244Z', '#d9485b') +
  shape('M4 190A136 34 0 0 0 276 190L224 192Q140 224 56 192Z', '#4a4360');

const empty = drawn('hat', 280, 380, shadow(140, 364, 110), back, front);
/**
 * It keeps the 280 by 380 canvas of the empty hat, so repainting doesn't make the hat jump.
 */
const full = drawn(
  'full-hat',
  280,
  380,
  shadow(140, 364, 110),
  back,
  placed(rabbitFace, 140, 116, 160),
  front,
);

const HAT = { x: 0, y: -10 };
const m3 = picture('hat', empty, HAT);
/**
 * The area spans about -268 to 297 across and -204 to 120 in height, so the carrot may be dropped
 * loosely. It then glides to the node's position, (190, -120), beside the hat; the off-centre
 * anchor keeps that spot apart from the area's middle.
 */
const m2 = node('brim', { x: HAT.x + 190, y: -120, width: 565, height: 325, anchorX: 0.81, anchorY: 0.26 });
const magician = person(
  'magician',
  { face: confused, shirt: '#5b3f8f', trousers: '#33274d', detail: 'tie', arms: 'chin' },
  { x: -290, y: -90 },
);
const sigh = says(
  'sigh',
  words.sigh.zh,
  { x: -130, y: 140, active: false },
  { width: 400, height: 104, tail: 'left' },
);
const m1 = picture('carrot', carrot, { x: -240, y: -500, width: 130 });
const m4 = picture('first', rabbit, { x: -200, y: -110, width: 150, active: false });
/**
 * This one fades in, so it starts transparent, whereas the first rabbit is switched on at once and
 * starts inactive.
 */
const m5 = picture('second', rabbit, { x: 265, y: -380, width: 170, opacity: 0 });
const starNode = confettiBurst(
  'stars',
  { ...HAT, active: false },
  { speed: [300, 600], spread: 100, count: 7 },
);

export default level({
  words,
  scene: [
    stage({}),
    magician,
    picture('table', table(560, 220), { y: -280 }),
    m2,
    m3,
    m4,
    m5,
    m1,
    starNode,
    sigh,
  ],
  mark: { x: 150, y: 230 },
  rules: [
    Level_178,
    {
      m1,
      m2,
      m3,
      img2: full,
      m4,
      m5,
      starNode,
      face: partOf(magician),
      sigh,
      glad: delighted,
      bulletSound: pop,
    },
  ],
});
