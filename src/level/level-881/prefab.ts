/*
 * Builds the picture of the frozen lake and hands its nodes to `Level_881`. The woman is drawn
 * four times at one size: empty-handed as the parent, and with the rod, the saw or both as
 * children that the level shows in turn. The rules find those children by order and by name, so
 * both are part of the contract between this scene and `hand`.
 */
import saw from 'noto:carpentry-saw';
import goggles from 'noto:diving-mask';
import fish from 'noto:fish';
import rod from 'noto:fishing-pole';
import glad from 'noto:grinning-face-with-smiling-eyes';
import net from 'noto:net-with-handle';
import hopeful from 'noto:slightly-smiling-face';
import thinking from 'noto:thinking-face';
import { level } from '../../component/level';
import { type NodeData, picture } from '../../engine';
import { colours, drawn, flattened, line, oval, snow, woman } from '../../look';
import { giggle } from '../../sound';
import { Level_881 } from './level';
import words from './words';

/**
 * One size for all her drawings, so that she doesn't jump when one takes the place of another.
 */
const [WIDTH, HEIGHT] = [520, 520];
/**
 * Taken from `woman` itself, so that it follows whatever looks that function accepts.
 */
type Looks = Parameters<typeof woman>[1];
/**
 * `looks` is spread last and therefore wins over the common clothes.
 */
const dressed = (looks: Looks) =>
  woman(
    'her',
    {
      shirt: colours.plum,
      skirt: colours.plum,
      trousers: colours.steel,
      detail: 'scarf',
      detailColour: colours.yellow,
      hat: 'beanie',
      hatColour: colours.yellow,
      ...looks,
    },
    { x: -40, y: 40, scale: 1.25 },
  );
const shown = (name: string, looks: Looks, ...more: NodeData[]) =>
  flattened(name, WIDTH, HEIGHT, ...more, dressed(looks));

/** What the saw leaves in the ice. */
const opening = drawn('opening', 190, 80, oval(95, 44, 94, 34, '#ffffff'), oval(95, 40, 80, 26, '#2f6f9a'));
/**
 * Placed relative to her: with her at y 50 it comes out at -140 in the scene, on the lake, which
 * reaches from -380 to -40.
 */
const hole = picture('opening', opening, { x: 170, y: -190, width: 170 });
const part = (name: string, frame: Parameters<typeof picture>[1]) => picture(name, frame, { active: true });
/**
 * The order matters: `hand` takes the first two children as the single things and the third as the
 * final state. The names `rod` and `saw` must equal those of the pieces, because `hand` looks a
 * child up by the piece's name.
 */
const m1 = picture('her', shown('empty-handed', { face: thinking, arms: 'chin' }), { x: 0, y: 50 }, [
  part('rod', shown('with-rod', { face: hopeful, arms: ['hang', 'reach'], holds: rod, holdsWidth: 170 })),
  part(
    'saw',
    shown('with-saw', { face: hopeful, arms: ['hang', 'reach'], holds: saw, holdsWidth: 150 }, hole),
  ),
  part(
    'both',
    shown(
      'with-both',
      { face: glad, arms: ['hips', 'reach'], holds: rod, holdsWidth: 170 },
      hole,
      picture('caught', fish, { x: 176, y: -120, width: 116, angle: 76 }),
    ),
  ),
]);

/** A frozen lake, and who swims in it. */
const frozen = drawn(
  'lake',
  720,
  340,
  oval(360, 170, 356, 166, '#ffffff'),
  oval(360, 172, 336, 148, '#a9dcf2'),
  line('M120 120L210 150L190 190M560 110L470 128M430 240L520 262', '#e8f8ff', 8),
);
const lake = picture('lake', frozen, { y: -210 });
/** Things of their own: people tap at them. */
const swimmers = [
  [-150, -260, 110],
  [160, -240, 130],
  [10, -308, 90],
].map(([x, y, width], i) => picture(`fish${i}`, fish, { x, y, width, opacity: 125 }));
const PLACES = [-270, -90, 90, 270];
/**
 * The order of the frames decides what is right: `m3` becomes the rod and `m5` the saw, the two
 * that `judge` accepts. The names have to stay in the same order as the frames.
 */
const [m2, m3, m4, m5] = [net, rod, goggles, saw].map((frame, i) =>
  picture(['net', 'rod', 'goggles', 'saw'][i], frame, { x: PLACES[i], y: -475, width: 136 }),
);

export default level({
  words,
  scene: [snow({ horizon: 40, sky: '#ffe0d6' }), lake, ...swimmers, m1, m2, m3, m4, m5],
  mark: { x: -220, y: 190 },
  rules: [Level_881, { m1, m2, m3, m4, m5, sister_laugh: giggle }],
});
