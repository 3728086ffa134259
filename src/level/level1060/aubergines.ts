/*
 * Draws everyone in level 1060: the mother before and after, her four faces, the baby awake and
 * asleep, and the cradle. Variants of a figure are made by one function from the same outline and
 * differ in the shapes laid on top, so they can be exchanged on a node without a shift. The cradle
 * is split into two pictures of equal size, so that the baby can lie between them.
 */
import bandage from 'noto:adhesive-bandage';
import type { Picture } from '../../engine';
import { at, box, circle, drawn, line, oval, placed, shape, symmetric, tint } from '../../look';

const SKIN = '#7a4a9e';
const DARK = '#5c3380';
const LEAF = '#6cbf5a';
const INK = '#2e1a3d';

/**
 * Filled with the dark colour as the lowest layer. The lighter skin over it is narrower and sits
 * to the left, from about x 24 to 276 against 20 to 300 here, which leaves a shadow along the
 * right side.
 */
const BODY = 'M160 96C250 96 300 250 300 470C300 640 236 742 160 742S20 640 20 470C20 250 70 96 160 96Z';
/**
 * Drawn after the stalk. Its top at y 52 covers the stalk's lower end at y 60, so the two join
 * without a gap.
 */
const CAP =
  'M160 52Q250 60 262 150Q222 132 206 168Q184 136 160 176Q136 136 114 168Q98 132 58 150Q70 60 160 52Z';

/** The mother: 320 wide and 760 high. */
const aubergine = (name: string, ...more: string[]): Picture =>
  drawn(
    name,
    320,
    760,
    shape(BODY, DARK),
    shape(
      'M150 100C232 110 276 250 276 460C276 620 220 726 156 726S24 630 24 466C24 250 76 100 150 100Z',
      SKIN,
    ),
    line('M62 300Q52 400 66 520', tint(SKIN, 0.45), 18),
    line('M160 60Q156 26 186 12', '#4f9a42', 20),
    shape(CAP, LEAF),
    ...more,
  );
export const mother = aubergine('aubergine');
export const healed = aubergine('aubergine-healed', placed(bandage, 160, 440, 130, 45));

const face = (name: string, ...shapes: string[]): Picture => drawn(name, 220, 150, ...shapes);
/**
 * Mirrors about x 110, the middle of a face 220 wide, so one side of a pair is enough.
 */
const both = symmetric(110);
/**
 * The pupil sits 2 to the right of the eye's centre, and mirroring turns that round: 58 on the
 * left becomes 162 on the right, where the eye's centre is 164. Both eyes therefore look slightly
 * inwards.
 */
const eye = both(circle(56, 50, 20, '#ffffff') + circle(58, 53, 11, INK) + circle(62, 48, 4, '#ffffff'));

/** In labour, tickled by the knife, relieved, and in love. */
export const faces = {
  waiting: face(
    'waiting',
    eye,
    both(line('M34 22L70 14', INK, 8)),
    line('M80 112Q95 98 110 112T140 112', '#ffffff', 9),
  ),
  tickled: face(
    'tickled',
    both(line('M36 58Q56 30 76 58', '#ffffff', 10)),
    shape('M66 92Q110 104 154 92Q152 140 110 142Q68 140 66 92Z', INK),
    oval(110, 130, 24, 9, '#f2808a'),
  ),
  relieved: face(
    'relieved',
    both(line('M36 48Q56 68 76 48', '#ffffff', 10)),
    line('M84 106Q110 126 136 106', '#ffffff', 9),
  ),
  proud: face(
    'proud',
    both(at(56, 50, shape('M0 24C-36 -2 -20 -28 0 -12C20 -28 36 -2 0 24Z', '#ff6b86'))),
    shape('M66 92Q110 104 154 92Q152 144 110 146Q68 144 66 92Z', INK),
    shape('M72 96Q110 106 148 96L146 108Q110 118 74 108Z', '#ffffff'),
  ),
};

/**
 * The hat goes over the top of the body and the end of the stalk, and the features come last
 * because they lie on the skin.
 */
const little = (name: string, ...features: string[]): Picture =>
  drawn(
    name,
    110,
    150,
    shape('M55 34C90 34 102 74 102 98C102 130 82 146 55 146S8 130 8 98C8 74 20 34 55 34Z', '#a66cc9'),
    line('M24 78Q20 98 26 116', '#d9b3ee', 8),
    line('M55 22Q54 10 64 5', '#4f9a42', 9),
    shape('M55 18Q90 20 94 54Q78 46 70 60Q62 48 55 64Q48 48 40 60Q32 46 16 54Q20 20 55 18Z', LEAF),
    ...features,
  );
/**
 * Both babies get it, at the same place, so falling asleep changes nothing but the eyes.
 */
const dummy = circle(55, 112, 12, '#ffd25e') + circle(55, 112, 6, '#ff8f7a');
/** The baby has its mother's hat. */
export const baby = {
  awake: little(
    'baby',
    circle(38, 88, 8, INK) + circle(72, 88, 8, INK) + circle(40, 86, 3, '#fff') + circle(74, 86, 3, '#fff'),
    dummy,
  ),
  asleep: little('baby-asleep', line('M30 88Q38 96 46 88M64 88Q72 96 80 88', INK, 5), dummy),
};

/**
 * The back part, with the bedding on top. The front part follows the lower edge of this bedding,
 * from 22 44 to 168 44, so the two pictures close up around whoever lies between them.
 */
export const cradle = drawn(
  'cradle',
  190,
  150,
  line('M20 132Q95 156 170 132', '#b5793c', 12),
  shape('M10 40H180L164 124Q95 140 26 124Z', '#f2c48d'),
  shape('M10 40H180L176 62H14Z', '#e0a565'),
  shape('M22 44Q95 6 168 44Q95 66 22 44Z', '#cdeaf7'),
);
/** Its side towards us, which hides the feet of whoever lies in it. */
export const cradleSide = drawn(
  'cradle-side',
  190,
  150,
  shape('M10 40L22 44Q95 66 168 44L180 40L164 124Q95 140 26 124Z', '#f2c48d'),
  shape('M10 40L22 44Q95 66 168 44L180 40L176 62Q95 82 14 62Z', '#e0a565'),
  box(52, 88, 86, 12, '#ffe3c0', 6),
);
