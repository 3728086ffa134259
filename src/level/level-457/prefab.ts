/*
 * Sets up the kitchen with the cat in front and three decoys around it, and gives Level_457 the
 * cat's Sprite and the frame it changes to.
 */
import bucket from 'noto:bucket';
import pot from 'noto:pot-of-food';
import { level } from '../../component/level';
import { node, picture, Sprite } from '../../engine';
import { kitchen } from '../../look';
import { Level_457 } from './level';
import { bowl, pawPrints, silent, speaking } from './pictures';
import words from './words';

const HORIZON = -210;

/**
 * The level takes the first child as its touch area, so cheeks must stay first. At 300 by 470 it
 * covers nearly the cat's whole height, not just the face.
 */
const cat = picture('cat', silent, { x: 130, y: -270, width: 400 }, [
  node('cheeks', { width: 300, height: 470 }),
]);

const elsewhere = [
  picture('bowl', bowl, { x: -210, y: 66, width: 240 }),
  picture('pot', pot, { x: 280, y: 22, width: 150 }),
  picture('bucket', bucket, { x: -250, y: -430, width: 170 }),
];
/**
 * Goes into bgNode together with the decoys, as well as into the scene.
 */
const background = kitchen({ horizon: HORIZON });

export default level({
  words,
  scene: [background, ...elsewhere, picture('prints', pawPrints, { x: -130, y: -290, width: 250 }), cat],
  mark: { x: -130, y: -120 },
  base: { bgNode: [background, ...elsewhere] },
  rules: [Level_457, { cat: cat.get(Sprite), catFrame: speaking }],
});
