/*
 * Sets up a hen and a fire in the snow, along with what replaces them: a grill, a cook and
 * confetti, all inactive at first. Level_374 lets both hen and fire be dragged and, once the fire
 * holds the hen's position, fades the hen out and the grill and cook in. Two speech bubbles go
 * with the dragging, one offered from the start and one for a hen dropped too far away.
 */
import corn from 'noto:ear-of-corn';
import firePicture from 'noto:fire';
import { confettiBurst } from '../../component/cheer';
import { HEN_FACE, henBody, henFaces } from '../../component/hen';
import { level } from '../../component/level';
import { node, picture, Sprite } from '../../engine';
import { colours, drawn, firewood, hatPicture, line, placed, row, says, snow } from '../../look';
import { star } from '../../sound';
import { Level_374 } from './level';
import words from './words';

/**
 * Both faces share one place on the body and both start active; onLoad picks one through
 * face(false).
 */
const face1 = picture('face1', henFaces.calm, HEN_FACE);
const face2 = picture('face2', henFaces.wide, HEN_FACE);
const hen = picture('hen', henBody('#f3c98b'), { x: -190, y: -150, width: 250 }, [face1, face2]);
/**
 * The level asks this node, not the pictures in it, whether it holds the hen, so its width and
 * height matter for the win.
 */
const fire = node('fire', { x: 200, y: -400, width: 220, height: 260 }, [
  picture('logs', firewood(), { y: -94, width: 210 }),
  picture('flames', firePicture, { y: 14, width: 200 }),
]);

/**
 * Eight bars stand 46 apart, from x 50 to 372, within the rail's 14 to 406.
 */
const grill = drawn(
  'grill',
  420,
  150,
  line('M14 24H406', colours.steel, 16),
  line('M44 30L20 146M376 30L400 146', colours.steel, 13),
  row(8, (i) => line(`M${50 + i * 46} 10V36`, colours.grey, 9)),
);
/**
 * The cobs centre on 71, 165 and 259, so the middle one is at half the width of 330.
 */
const cobs = drawn('cobs', 330, 150, ...[0, 1, 2].map((i) => placed(corn, 71 + i * 94, 78, 104, 40)));

/**
 * The hen has faded out after 1 second, and then the cook fades in at y -40. At 2.3 she rises to y
 * 10, so this y is just her starting point. The width after the spread overrides the one in
 * HEN_FACE.
 */
const cook = node('cook', { y: -40, width: 300, height: 340, active: false }, [
  picture('body', henBody('#f3c98b'), { width: 250 }),
  picture('face', henFaces.glad, { ...HEN_FACE, width: 250 }),
  picture('hat', hatPicture('chef'), { y: 148, width: 170 }),
  picture('corn', cobs, { y: -112, width: 297 }),
]);
const gridiron = picture('grill', grill, { y: -190, active: false });
const stars = confettiBurst('stars', { y: -150, active: false });
/**
 * Visible from the start; the level hides it when something is picked up and brings it back 2
 * seconds after the release.
 */
const offer = says('offer', words.offer.zh, { x: -60, y: 75 }, { width: 250, height: 116, size: 44 });
const tooFar = says(
  'too-far',
  words.far.zh,
  { x: -30, y: 75, active: false },
  { width: 330, height: 116, size: 38 },
);

/**
 * The faces go in as Sprites because the level reaches their nodes through .node, while the other
 * parts of the scene go in as nodes.
 */
export default level({
  words,
  scene: [snow({ horizon: 40, sky: '#c7d4ee' }), gridiron, fire, hen, cook, offer, tooFar, stars],
  mark: { x: 0, y: -480 },
  rules: [
    Level_374,
    {
      fireNode: fire,
      touchNode: hen,
      gridiron,
      imgRoastChickenNode: cook,
      imgChickenFace1: face1.get(Sprite),
      imgChickenFace2: face2.get(Sprite),
      starNode: stars,
      starSound: star,
      offer,
      tooFar,
    },
  ],
});
