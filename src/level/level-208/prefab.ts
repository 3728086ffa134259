/*
 * Draws the picnic on a meadow and hands it, with its words, to Level_208. The thief comes before
 * the tall grass in the scene and the eyes come after it, so the grass covers him while the eyes
 * lie on top. All three take their place from HIDEOUT and move together when it changes. The nodes
 * named in the rules are the very ones in the scene.
 */
import loot from 'noto:birthday-cake';
import crumbs from 'noto:cookie';
import sad from 'noto:pensive-face';
import cool from 'noto:smiling-face-with-sunglasses';
import { level } from '../../component/level';
import { picture } from '../../engine';
import {
  basket,
  box,
  circle,
  colours,
  drawn,
  drawnRound,
  girl,
  inside,
  man,
  meadow,
  oval,
  plate,
  row,
  scattered,
  shade,
  shape,
  thief,
} from '../../look';
import { Level_208 } from './level';
import words from './words';

const GREEN = '#5fae6c';

/** High grass: enough for one who crouches. */
const blades = (from: number, count: number, colour: string, height: number) =>
  row(count, (i) => {
    // Roots spread evenly from `from` to 300 - `from`: 12 blades from 34 end at 266. A count of 1
    // would divide 0 by 0.
    const x = from + (i * (300 - 2 * from)) / (count - 1);
    // Tips lean away from the middle at 150. A root at 34 leans 40.6 to the left, to -6.6 before
    // the scatter, so the drawing needs room left of 0.
    const tip = x + (x - 150) * 0.35 + (scattered(i) - 0.5) * 30;
    const top = 270 - height - scattered(i, 3) * 34 + Math.abs(x - 150) * 0.35;
    return shape(
      `M${x - 21} 274Q${x - 18} ${top + 110} ${tip} ${top}Q${x + 24} ${top + 110} ${x + 21} 274Z`,
      colour,
    );
  });
/** Wider than its roots: the outer blades bend far out. */
const GRASS = { left: -40, top: 0, right: 340, bottom: 280 };
const grass = drawnRound(
  'grass',
  GRASS,
  oval(150, 268, 138, 12, 'rgba(0,0,0,.13)'),
  blades(34, 12, shade(GREEN), 236),
  shape('M22 274Q20 130 90 92Q150 66 210 92Q280 130 278 274Z', shade(GREEN)),
  blades(30, 11, GREEN, 170),
  blades(44, 9, '#7cc47f', 96),
);
const eyes = drawn(
  'eyes',
  120,
  54,
  row(2, (i) => oval(30 + i * 58, 27, 25, 24, colours.white) + circle(40 + i * 58, 28, 12, colours.ink)),
);

const HIDEOUT = { x: 190, y: -330 };
const bgNode = meadow({
  sky: '#f6d9ee',
  grass: '#93cf86',
  sun: 'none',
  trees: 'firs',
  horizon: 20,
  flowers: false,
});
/**
 * GRASS spans 380 by 280, so this size stretches the blades by about 1.29 in height but only 1.03
 * in width.
 */
const grassNode = picture('grass', grass, { ...HIDEOUT, width: 392, height: 360 });
const eyeNode = picture('eyes', eyes, { x: HIDEOUT.x, y: HIDEOUT.y + 36, width: 104, opacity: 0 });
const roleNode = thief(
  'villain',
  { holds: loot, holdsWidth: 96, arms: ['hang', 'carry'] },
  { x: HIDEOUT.x, y: HIDEOUT.y - 35, scale: 0.74 },
);

const CLOTH = 'M50 6H330L376 140H4Z';
/**
 * The four upright stripes fan out with the cloth: their lower ends shift by -18, -6, 6 and 18.
 * The two bands are 380 wide, wider than the cloth, and are cut to its outline.
 */
const cloth = drawn(
  'cloth',
  380,
  150,
  shape(CLOTH, colours.white),
  row(4, (i) => shape(`M${78 + i * 70} 6h34l${(i - 1.5) * 12} 134h-46Z`, '#e8635c80')),
  inside(
    'picnic-cloth',
    shape(CLOTH, '#000'),
    row(2, (i) => box(0, 37 + i * 50, 380, 22, '#e8635c80')),
  ),
);

export default level({
  words,
  scene: [
    bgNode,
    girl('girl', { face: sad, arms: 'hang' }, { x: -250, y: -80 }),
    man(
      'suspect',
      {
        face: cool,
        shirt: colours.white,
        detail: 'stripes',
        detailColour: colours.steel,
        trousers: colours.steel,
        hair: 'spiky',
        arms: 'crossed',
      },
      { x: -40, y: -55 },
    ),
    picture('cloth', cloth, { x: -150, y: -330 }),
    picture('basket', basket(), { x: -260, y: -300, width: 120 }),
    picture('plate', plate(), { x: -110, y: -335, width: 150 }),
    picture('crumbs', crumbs, { x: -20, y: -380, width: 34 }),
    roleNode,
    grassNode,
    eyeNode,
  ],
  mark: { x: 170, y: 110 },
  rules: [Level_208, { bgNode, grassNode, eyeNode, roleNode }],
});
