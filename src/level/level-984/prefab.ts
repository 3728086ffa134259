/*
 * Builds a flower of ten loose petals on a meadow, with a smiling heart, for Level_984 to pluck
 * and regrow. The petals have only colliders here; the rules add their bodies and remember each
 * place and angle set here as its home. An invisible ground catches what falls.
 */
import smiling from 'noto:smiling-face-with-smiling-eyes';
import { level } from '../../component/level';
import { BoxCollider, GroupsApart, node, picture, use } from '../../engine';
import { RigidBody } from '../../engine/physics';
import { circle, colours, drawn, line, meadow, oval, shade, shape, tint } from '../../look';
import { pop } from '../../sound';
import { Level_984 } from './level';
import words from './words';

const PETALS = 10;
const HEART = { x: 0, y: 80 };

const petalPicture = drawn(
  'petal',
  96,
  190,
  shape('M48 188C-14 120 -8 8 48 2C104 8 110 120 48 188Z', shade(colours.pink)),
  shape('M48 182C-6 118 0 12 48 6C96 12 102 118 48 182Z', colours.pink),
  line('M48 150V50', tint(colours.pink, 0.4), 7),
);
/**
 * Each petal is turned by 36 degrees more than the last and set 150 from the heart's middle along
 * that direction. Petal 0 stands on top at (0, 230), and petal 1 is to its left at about (-88,
 * 201). The collider is smaller than the picture, whose corners are empty.
 */
const petals = Array.from({ length: PETALS }, (_, index) => {
  const angle = (index * 360) / PETALS;
  const radians = (angle * Math.PI) / 180;
  return picture(`petal${index}`, petalPicture, {
    x: HEART.x - Math.sin(radians) * 150,
    y: HEART.y + Math.cos(radians) * 150,
    angle,
    group: 'petal',
    with: [use(BoxCollider, { size: { width: 70, height: 160 } })],
  });
});
const petal = node('petals', {}, petals);

/**
 * Placed at y = -180, its upper end comes to (0, 86), hidden behind the heart.
 */
const stalk = drawn(
  'stalk',
  260,
  560,
  line('M130 14Q150 260 120 544', shade(colours.fresh), 26),
  line('M126 14Q146 260 116 544', colours.fresh, 16),
  shape('M128 330C170 250 240 250 256 262C236 330 190 356 128 330Z', colours.fresh),
  shape('M128 420C90 330 20 330 4 346C26 420 80 446 128 420Z', colours.fresh),
);
/**
 * Covers the inner tips of the petals, which reach to about 57 from the middle, and must therefore
 * come after them in the scene.
 */
const heart = drawn(
  'heart',
  170,
  170,
  circle(85, 88, 82, shade(colours.yellow)),
  circle(85, 82, 82, colours.yellow),
);
/**
 * Its top is at -470 + 50 = -420. It is far wider than the flower, so that petals dragged aside
 * still land.
 */
const ground = node('ground', {
  y: -470,
  width: 2000,
  height: 100,
  group: 'ground',
  with: [use(BoxCollider, { size: { width: 2000, height: 100 } }), use(RigidBody, { type: 'static' })],
});

export default level({
  words,
  // Petals fall past each other.
  scene: [
    meadow({ horizon: -260 }),
    node('rules', { with: [use(GroupsApart, { pairs: [['petal', 'petal']] })] }),
    ground,
    picture('stalk', stalk, { y: -180 }),
    petal,
    picture('heart', heart, HEART, [picture('face', smiling, { width: 150 })]),
    picture('shade', drawn('shade', 200, 30, oval(100, 15, 100, 12, 'rgba(40,70,30,.18)')), { y: -440 }),
  ],
  severalFingers: true,
  rules: [Level_984, { petal, sound: pop }],
});
