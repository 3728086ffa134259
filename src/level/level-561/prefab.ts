/*
 * Puts the pigs, their signs, the tails and the speech bubble into the barn and wires them to
 * `Level_561`. The rules reach the signs by position and not by name, so the order of children
 * matters. They also shrink the three piglets to nothing on load and let them grow at the places
 * given here, one for each call to the sow.
 */
import { level } from '../../component/level';
import { label, type NodeOptions, node, type Picture, picture } from '../../engine';
import { card, colours, says } from '../../look';
import { oink, pop } from '../../sound';
import { Level_561 } from './level';
import { barn, dummy, pig, tail } from './pigs';
import words from './words';

/** The sign with a pig's weight is its first child. */
const sign = (weight: string, y: number, width = 150) =>
  picture('sign', card(width, 64, colours.paper, 16), { y }, [
    label('weight', weight, { y: 4, size: 40, style: { plain: true, bold: true } }),
  ]);

/**
 * Shows a pig at the wanted width with its weight below. The height follows the picture's
 * proportions: 264 by 260 shown 218 wide is about 215 high, which puts the sign at about -135.
 */
const weighed = (name: string, look: Picture, weight: string, options: NodeOptions<[]>) => {
  const { width = look.width } = options;
  const height = (width * look.height) / look.width;
  // The sign must stay first: the rules hide and fade in a piglet's first child, and write 333KG
  // into the label inside the sow's.
  return node(name, { ...options, width, height }, [
    sign(weight, -height / 2 - 28, Math.max(124, width * 0.6)),
    picture('pig', look, { width }),
  ]);
};

const m1 = weighed('heavy', pig('heavy', 1.1, { skin: '#f0b08c' }), '125KG', { x: -236, y: 176, width: 218 });
const m2 = weighed('light', pig('light', 0.92, { skin: '#f7b3c4' }), '98KG', { x: 236, y: 170, width: 186 });
const m3 = weighed('sow', pig('sow', 1.75, { face: 'proud' }), '', { x: 0, y: -138, width: 470 });

const FLOOR = -455;
const m4 = weighed('first', pig('first'), '30KG', { x: -236, y: FLOOR, width: 170 });
const m5 = weighed('second', pig('second', 1, { skin: '#f0b08c' }), '12KG', {
  x: 6,
  y: FLOOR - 6,
  width: 140,
});
/**
 * Its smallness comes from `width` and not from `girth`, because the dummy fits the face just at
 * girth 1.
 */
const m6 = weighed('third', pig('third', 1, { face: 'tiny', skin: '#ffc4d0', more: dummy }), '3KG', {
  x: 236,
  y: FLOOR - 10,
  width: 116,
});
/**
 * Wrong marks for the first two piglets go to these nodes, so they share the piglets' x. The third
 * needs none, as its coming out wins.
 */
const erroRef4 = node('mark4', { x: -236, y: FLOOR });
const erroRef5 = node('mark5', { x: 6, y: FLOOR });

/**
 * In the order of the piglets: when the first comes out, the first tail vanishes.
 */
const tails = [
  [-152, -42, 18],
  [150, -50, -16],
  [-72, 0, 8],
].map(([x, y, angle], index) => picture(`tail${index}`, tail, { x, y, angle, width: 104 }));

const knock = says(
  'knock',
  words.knock.zh,
  { x: 6, y: 128, active: false },
  { width: 250, height: 104, tail: 'middle', size: 36 },
);

/**
 * The tails come before the sow in the scene, so that her body covers where they begin.
 */
export default level({
  words,
  scene: [barn, m1, m2, ...tails, m3, m4, m5, m6, erroRef4, erroRef5, knock],
  mark: { x: -5, y: 150 },
  rules: [
    Level_561,
    { m1, m2, m3, m4, m5, m6, erroRef4, erroRef5, tails, knock, scaleAudio: pop, pig: oink },
  ],
});
