import { level } from '../../component/level';
import { node, picture } from '../../engine';
import { box, colours, drawn, shade, space, tint } from '../../look';
import { pianoNotes } from '../../sound';
import { Level_954 } from './level';
import words from './words';

const COLOURS = [
  colours.red,
  colours.orange,
  colours.yellow,
  colours.fresh,
  colours.mint,
  colours.cool,
  colours.purple,
  colours.pink,
];
const STEP = 90;
/** The keys begin where the shelf of toys ends. */
const GROUND = -410;

const places = COLOURS.map((_, index) => (index - (COLOURS.length - 1) / 2) * STEP);

/** A glowing bar with round ends that stay round however tall it grows. */
const barPicture = (colour: string) => ({
  ...drawn(
    'bar',
    78,
    120,
    box(0, 0, 78, 120, shade(colour), 36),
    box(0, 0, 78, 112, colour, 36),
    box(14, 12, 14, 60, tint(colour, 0.6), 7),
  ),
  borders: [38, 50, 38, 50] as const,
});

// Drawn lower than their numbers say, the bars stay below the question.
const bars = COLOURS.map((colour, index) =>
  picture(`bar${index}`, barPicture(colour), {
    x: places[index],
    width: 78,
    height: 219,
    anchorY: 0,
    scaleY: 0.7,
    sprite: { kind: 'sliced' },
  }),
);
const keys = places.map((x, index) => node(`key${index}`, { x, width: STEP, height: 800 }));
const m1 = node('bars', { y: GROUND }, bars);
const m2 = node('keys', { y: GROUND + 400, width: 750, height: 800 }, keys);

export default level({
  words,
  scene: [space(), m1, m2],
  severalFingers: true,
  rules: [Level_954, { m1, m2, pianoAudio: pianoNotes.slice(0, COLOURS.length) }],
});
