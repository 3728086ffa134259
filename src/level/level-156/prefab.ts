/*
 * Builds the statue in its room, with an unfinished hand, a hammer and a plea, and passes them to
 * Level_156. The hand goes through four looks: lump, rough, fist and thumb. The first three are
 * pictures on one node; the thumb is a node of its own with an animation, woken by the third tap.
 * Emoji are turned to stone by a colour filter, so that they match the drawn shapes.
 */
import hammerPicture from 'noto:hammer';
import moai from 'noto:moai';
import fist from 'noto:oncoming-fist';
import thumb from 'noto:thumbs-up';
import { level } from '../../component/level';
import { clip, Figure, node, type Picture, picture, Sprite, use } from '../../engine';
import { box, circle, drawn, line, oval, pedestal, placed, room, row, says, shape } from '../../look';
import { reveal } from '../../sound';
import { Level_156 } from './level';
import words from './words';

const [STONE, DARK, LIGHT] = ['#9aa3a8', '#7d868c', '#b9c1c5'];
const SIZE = 150;
/** How much of each colour's light becomes red, green and blue of the stone. */
const GREY =
  [0.7, 0.74, 0.77].map((share) => `${share * 0.21} ${share * 0.72} ${share * 0.07} 0 0 `).join('') +
  '0 0 0 1 0';
/** What is made of the same stone as he. */
const carved = (name: string, look: Picture): Picture =>
  drawn(
    name,
    SIZE,
    SIZE,
    `<filter id="${name}"><feColorMatrix values="${GREY}"/></filter><g filter="url(#${name})">${placed(look, SIZE / 2, SIZE / 2, 140)}</g>`,
  );

/**
 * The look before any tap. A light and a dark facet are painted over the full outline.
 */
const lump = drawn(
  'lump',
  SIZE,
  SIZE,
  shape('M20 40L62 12L118 22L140 74L122 128L58 140L14 104Z', STONE),
  shape('M20 40L62 12L118 22L84 56Z', LIGHT),
  shape('M84 56L118 22L140 74L122 128L92 110Z', DARK),
);
/** Four fingers can be told. */
const rough = drawn(
  'rough',
  SIZE,
  SIZE,
  box(18, 34, 114, 100, DARK, 26) + box(18, 28, 114, 98, STONE, 26),
  row(3, (i) => line(`M34 ${52 + i * 22}H112`, DARK, 6)),
  circle(40, 42, 7, LIGHT),
);

/**
 * Where the hand is, unfinished or finished: one node vanishes here as the other wakes.
 */
const HAND = { x: 190, y: -20 };
/**
 * Grows from 0.4 past full size to 1.25 at 0.3 seconds, is back at 1 at 0.5, and wags only then.
 * The level is won when this clip completes, so its 0.9 seconds also delay the win.
 */
const rise = clip('rise', 0.9, {
  thumb: {
    scale: { 0: 0.4, 0.3: [1.25, 'backOut'], 0.5: 1, 0.9: 1 },
    angle: { 0: 0, 0.5: 0, 0.65: 12, 0.8: -8, 0.9: 0 },
  },
});
/**
 * The child has to be called 'thumb', since the clip finds its target by that name.
 */
const handDragonBones = node('finished', { ...HAND, active: false, with: [use(Figure, { clips: [rise] })] }, [
  picture('thumb', carved('thumb', thumb), { width: 170 }),
]);
const handNode = picture('hand', lump, { ...HAND, width: 150 });

/** He blushes, as far as stone can. */
const flattered = drawn(
  'flattered',
  128,
  128,
  placed(moai, 64, 64, 128),
  oval(31, 77, 4, 5, '#f08a8a') + oval(71, 75, 8, 5, '#f08a8a'),
);
/**
 * Kept in a constant because its sprite gets the blushing picture at the end. That one contains
 * the whole head again.
 */
const face = picture('face', moai, { width: 380 });
/**
 * The arm ends where the hand is: -40 + 130 - 120 + 220 = 190, which is HAND.x. Moving the statue
 * means moving HAND as well.
 */
const statueNode = node('statue', { x: -40, y: 40, width: 300, height: 380 }, [
  picture(
    'arm',
    drawn(
      'arm',
      240,
      130,
      line('M20 30Q110 120 220 60', DARK, 52) + line('M20 24Q110 112 220 54', STONE, 42),
    ),
    {
      x: 130,
      y: -70,
    },
  ),
  face,
]);
const plea = says(
  'plea',
  words.gently.zh,
  { x: 210, y: 190, active: false },
  { width: 250, height: 100, size: 42 },
);
const hammerNode = picture('hammer', hammerPicture, { x: -240, y: -400, width: 150 });

/**
 * The order in handSpriteFrame matters: index 0 is shown after the first tap, index 1 after the
 * second.
 */
export default level({
  words,
  scene: [
    room({ wall: '#e9dcc6', floor: '#b98a64', window: 'right', horizon: -215 }),
    picture('pedestal', pedestal(420, 150), { x: -40, y: -215 }),
    statueNode,
    handNode,
    handDragonBones,
    hammerNode,
    plea,
  ],
  mark: { x: 170, y: -400 },
  rules: [
    Level_156,
    {
      hammerNode,
      handNode,
      handSpriteFrame: [rough, carved('fist', fist)],
      handDragonBones: handDragonBones.get(Figure),
      expressionSprite: face.get(Sprite),
      shySpriteFrame: flattered,
      statueNode,
      baoSound: reveal,
      plea,
    },
  ],
});
