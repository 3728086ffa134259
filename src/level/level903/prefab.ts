/*
 * Sets up a level in which a kangaroo on the scales loses a kilo when the joey is pulled from her
 * pouch. Mother, joey and pouch are separate pictures, so that the joey can sit between her body
 * and the pouch's front and still be dragged alone. Level903 receives the draggable things along
 * with the display, the rising label and two hidden bubbles, and changes them as the player drags.
 */
import salad from 'noto:green-salad';
import kangaroo from 'noto:kangaroo';
import shoe from 'noto:running-shoe';
import { level } from '../../component/level';
import { Label, label, node, type Picture, picture } from '../../engine';
import {
  box,
  colours,
  drawn,
  forest,
  line,
  oval,
  panel,
  says,
  shade,
  shape,
  symmetric,
  tint,
} from '../../look';
import { Level903 } from './level';
import words from './words';

const scales = drawn(
  'scales',
  480,
  150,
  oval(240, 136, 236, 14, 'rgba(0,0,0,.16)'),
  box(20, 40, 440, 96, shade(colours.cool), 24),
  box(20, 34, 440, 88, colours.cool, 24),
  box(0, 10, 480, 36, colours.steel, 18),
);
const MOTHER = { x: 40, y: -5, width: 520 };
const HERS = '#d27856';
const FUR = '#b5532f';
/**
 * The axis is the middle of the 120 wide joey picture, so ears, feet and eyes are written for the
 * left side only.
 */
const both = symmetric(60);
/** Whoever looks out of the pouch. */
const child = drawn(
  'joey',
  120,
  170,
  both(shape('M40 62Q8 34 22 2Q48 10 54 52Z', FUR) + shape('M40 54Q20 34 27 14Q42 24 48 50Z', '#f2b19a')),
  oval(60, 130, 38, 38, FUR),
  both(oval(40, 160, 20, 9, shade(FUR))),
  oval(60, 76, 36, 33, FUR),
  oval(60, 90, 20, 16, tint(FUR, 0.5)),
  both(oval(45, 68, 5, 7, '#2b1c16')),
  oval(60, 84, 7, 5, '#2b1c16'),
);
/** A fold of her belly. */
const pouch = drawn(
  'pouch',
  150,
  110,
  shape('M4 12Q75 40 146 12Q156 106 75 108Q-6 106 4 12Z', HERS),
  line('M10 58Q18 102 75 103Q132 102 140 58', shade(HERS), 5),
  line('M7 15Q75 42 143 15', '#865b52', 8),
);

/**
 * As a child of the mother its position counts from hers, which puts it at (0, 165) in the scene.
 * It stays invisible through its opacity until Level903 fades it in and lifts it by 100.
 */
const float = label('float', '-1 kg', {
  x: -40,
  y: 170,
  size: 76,
  color: '#2f8f46',
  opacity: 0,
  style: { plain: true },
});
/** Small enough that a short pull takes the joey out. */
const mother = node('mother', { x: MOTHER.x, y: MOTHER.y, width: 240, height: 240 }, [
  picture('body', kangaroo, { width: MOTHER.width }),
  float,
]);
/**
 * At width 100 the joey is about 142 high and reaches from y -50 to 92. The pouch, some 100 high
 * round y -33, ends near 17, so the head looks out and the feet are hidden.
 */
const joey = picture('joey', child, { x: MOTHER.x + 14, y: MOTHER.y + 26, width: 100 });
const thing = (name: string, frame: Picture, x: number) => picture(name, frame, { x, y: -375, width: 150 });
const things = [thing('salad', salad, -265), thing('shoe', shoe, 265)];
/**
 * The starting weight is plain text; Level903 writes '29 kg' over it on success, so the two have
 * to be changed together.
 */
const display = label('display', '30 kg', {
  x: -110,
  y: -272,
  size: 50,
  color: colours.ink,
  style: { plain: true },
});
const looks = { height: 96, size: 38 };
/**
 * The answer to the salad and the shoe. The joey has its own bubble, `doze`, for when it is let go
 * without winning.
 */
const sigh = says(
  'sigh',
  words.sigh.zh,
  { x: -150, y: 265, active: false },
  { ...looks, width: 400, tail: 'middle' },
);
/** Beside the mother's ears, over the joey's. */
const doze = says('doze', words.doze.zh, { x: 185, y: 160, active: false }, { ...looks, width: 360 });

/**
 * The pouch is listed after the joey in order to cover its lower half. In `bagArray` the joey must
 * be first, since Level903 takes index 0 for the right thing, and the mother last, as the one who
 * is given things. `display` is handed over as its Label component because its string gets
 * changed.
 */
export default level({
  words,
  scene: [
    forest({ horizon: -60 }),
    picture('scales', scales, { x: 30, y: -265 }),
    picture('display-ground', panel(190, 66, colours.paper, 14), { x: -110, y: -272 }),
    display,
    mother,
    joey,
    picture('pouch', pouch, { x: MOTHER.x + 14, y: MOTHER.y - 28, width: 136 }),
    ...things,
    sigh,
    doze,
  ],
  rules: [Level903, { bagArray: [joey, ...things, mother], float, display: display.get(Label), sigh, doze }],
});
