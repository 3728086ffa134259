/*
 * Draws a meadow with a hen, a pan and a fire, and hands them to Level_375. The egg, its flash,
 * both fillings of the pan and the confetti begin inactive, matching the level's empty pan state,
 * and the level shows them step by step. NEST comes from the level, so the egg's place here and
 * the end of its flight there are one value.
 */
import eggPicture from 'noto:egg';
import firePicture from 'noto:fire';
import { confettiBurst } from '../../component/cheer';
import { HEN_FACE, henBody, henFaces } from '../../component/hen';
import { level } from '../../component/level';
import { node, picture } from '../../engine';
import {
  bang,
  box,
  circle,
  colours,
  drawn,
  firewood,
  line,
  meadow,
  oval,
  row,
  scattered,
  shade,
  shape,
} from '../../look';
import { pop, star } from '../../sound';
import { Level_375, NEST } from './level';
import words from './words';

const STRAW = '#e8bf5c';
/**
 * Sixteen straws start 17 apart. Odd ones are light and lean right, even ones are dark and lean
 * left, and every third points up: straw 1 starts at x 31 and runs 34 right and 14 down.
 */
const nest = drawn(
  'nest',
  300,
  110,
  oval(150, 64, 146, 44, shade(STRAW)),
  oval(150, 52, 140, 38, STRAW),
  row(16, (i) =>
    line(
      `M${14 + i * 17} ${Math.round(50 + scattered(i) * 34)}l${i % 2 ? 34 : -26} ${i % 3 ? 14 : -12}`,
      i % 2 ? '#f6d98c' : shade(STRAW),
      6,
    ),
  ),
);
/**
 * Face and nest are children, so they travel with her when she is carried.
 */
const hen = picture('hen', henBody('#c9805a'), { x: -185, y: 20, width: 240 }, [
  picture('face', henFaces.calm, { ...HEN_FACE, width: 240 }),
  picture('nest', nest, { y: -112, width: 280 }),
]);
const egg = picture('egg', eggPicture, { ...NEST, width: 90, active: false });
/**
 * Its place is NEST in rounded numbers, so it has to be moved by hand if NEST changes.
 */
const flash = picture('flash', bang(colours.white), { x: 142, y: -343, width: 190, active: false });

/**
 * Raw and cooked egg share this outline, so nothing jumps when one fades into the other.
 */
const white = 'M96 34Q150 18 176 60Q206 84 180 128Q172 178 122 168Q72 184 52 138Q22 104 52 74Q60 40 96 34Z';
/**
 * The bowl centres on 105, left of the drawing's middle at 165, because the handle takes up the
 * right side. Both eggs are drawn on the same 330 by 210 to fit it.
 */
const iron = drawn(
  'pan',
  330,
  210,
  box(196, 88, 130, 30, colours.steel, 14),
  circle(105, 105, 104, shade(colours.steel)),
  circle(105, 105, 96, colours.steel),
  circle(105, 105, 82, '#4b5465'),
);
const raw = picture(
  'raw',
  drawn('raw', 330, 210, shape(white, 'rgba(255,255,255,.45)'), circle(112, 100, 28, colours.yellow)),
  { active: false },
);
const cooked = picture(
  'cooked',
  drawn(
    'cooked',
    330,
    210,
    shape(white, '#fffdf6'),
    line(white, '#e9b768', 5),
    circle(112, 100, 30, colours.orange),
    oval(102, 90, 9, 6, '#ffe3a8'),
  ),
  { active: false },
);
/**
 * The eggs are children of the pan and so follow it to the fire.
 */
const pan = picture('pan', iron, { x: -190, y: -420, width: 300 }, [raw, cooked]);

/**
 * The level tests the pan's position against this node, so its size matters for the win.
 */
const fire = node('fire', { x: 205, y: -60, width: 230, height: 260 }, [
  picture('logs', firewood(), { y: -94, width: 220 }),
  picture('flames', firePicture, { y: 14, width: 200 }),
]);
const stars = confettiBurst('stars', { y: -150, active: false });

/**
 * The egg comes before the hen in the scene, so it starts behind her and her nest. Raising it
 * above her in the list would make it pop up in front.
 */
export default level({
  words,
  scene: [
    meadow({ horizon: 190, sky: '#ffe6b8', grass: '#b7c766', trees: 'round', sun: 'right' }),
    fire,
    egg,
    hen,
    flash,
    pan,
    stars,
  ],
  mark: { x: 0, y: -470 },
  rules: [
    Level_375,
    {
      fireNode: fire,
      chickenTouchNode: hen,
      eggTouchNode: egg,
      panTouchNode: pan,
      eggShowEffectNode: flash,
      imgPanRaw: raw,
      imgPanCooked: cooked,
      starNode: stars,
      xiuSound: pop,
      starSound: star,
    },
  ],
});
