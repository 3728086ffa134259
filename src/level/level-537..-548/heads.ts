/*
 * Describes twelve round characters that are to get hair, by level id. Small helpers return pieces
 * of drawing for the pots, the balls and whatever looks out behind a head, and the table combines
 * them with a room, a hairstyle and guests. Pieces behind a head are drawn for the right side
 * only, and behindOf adds the mirrored left side. The prefab later joins an entry with its words
 * and counts.
 */
import bird from 'noto:bird';
import crab from 'noto:crab';
import frog from 'noto:frog';
import hedgehog from 'noto:hedgehog';
import bee from 'noto:honeybee';
import ladybird from 'noto:lady-beetle';
import mouse from 'noto:mouse';
import snail from 'noto:snail';
import { ballOf, type HeadLook, potOf } from '../../component/hair-transplant';
import {
  at,
  bathroom,
  beach,
  bedroom,
  box,
  circle,
  colours,
  drawn,
  forest,
  hospital,
  line,
  mirrored,
  office,
  oval,
  paper,
  restaurant,
  row,
  shade,
  shape,
  snow,
  space,
  stage,
  street,
  tint,
} from '../../look';

/**
 * Words and counts are left out because the prefab supplies them, so an entry here can't set them
 * by mistake.
 */
type Head = Omit<HeadLook, 'words' | 'total' | 'target'>;

/**
 * The bars start at 62, 112, 162 and 212, so the last one ends at 230. Dots and waves cover about
 * the same width, which keeps the pot patterns interchangeable.
 */
const stripes = (colour: string) => row(4, (i) => box(62 + i * 50, 56, 18, 140, colour));
const dots = (colour: string) => row(5, (i) => circle(70 + i * 40, 112 + (i % 2) * 36, 11, colour));
/**
 * Each T mirrors the bend before it, so one control point is enough for a line that swings up and
 * down every 48 units.
 */
const waves = (colour: string) => line('M46 110Q70 90 94 110T142 110T190 110T238 110', colour, 11);

/** What looks out behind the head on both sides, and its middle is the head's. */
const behindOf = (name: string, half: string) =>
  drawn(name, 520, 520, at(260, 260, half + mirrored(0, half)));
/**
 * Like the helpers after it down to petals, this measures from the middle of the head and draws
 * only the right half.
 */
const round = (colour: string) =>
  circle(150, -110, 62, shade(colour)) + circle(150, -110, 36, tint(colour, 0.3));
const pointed = (colour: string) =>
  shape('M70 -130L168 -236L190 -60Z', shade(colour)) + shape('M96 -126L156 -196L168 -84Z', tint(colour, 0.4));
const leaves = (colour: string) =>
  at(150, -60, oval(44, 0, 62, 24, colour), 1, -35) + at(160, 10, oval(44, 0, 62, 24, shade(colour)), 1, 5);
const fins = (colour: string) => shape('M150 -70Q250 -120 244 -20Q262 40 150 50Z', colour);
/**
 * Six petals stand at -75 to 75 degrees in steps of 30. Mirrored, they go on from 105, so twelve
 * make an even ring. They reach 196 + 50 = 246, just inside the 260 from the middle to the edge of
 * the picture.
 */
const petals = (colour: string) =>
  row(6, (i) => at(0, 0, oval(196, 0, 50, 34, i % 2 ? colour : shade(colour)), 1, -75 + i * 30));

/**
 * Unlike the pieces behind a head, the ball's patterns count from a corner, with the middle at x
 * 170.
 */
const ribs = (colour: string) => line('M170 6Q70 90 84 300M170 6Q270 90 256 300M170 6V334', colour, 9);
/**
 * Rows are x, y and radius. The pieces are joined with an empty string, since turning the array
 * into text would put commas between them.
 */
const craters = (colour: string) =>
  [
    [80, 200, 26],
    [272, 150, 18],
    [230, 286, 24],
    [120, 300, 14],
  ]
    .map(([x, y, radius]) => circle(x, y, radius, colour))
    .join('');

/**
 * Keys are the level ids with their minus sign, and a new one also needs a win line in words.ts.
 * Guests and things behind are optional, but each head here has at least one of the two. Ears
 * repeat the colour of their ball so that they look like one animal. The moon's half ring starts
 * at -10, a little past the middle, so that both halves overlap into one.
 */
export const heads: Record<string, Head> = {
  '-537': {
    ground: office(),
    ball: ballOf('stone', '#b9c0c9', craters('#a4acb7')),
    pot: potOf(colours.navy, stripes('#7f93c4')),
    hair: 'side',
    guests: [{ frame: bird, angle: 30, size: 74 }],
  },
  '-538': {
    ground: bathroom(),
    ball: ballOf('soap', '#bfeadd', circle(262, 236, 22, '#dff7f0') + circle(90, 264, 15, '#dff7f0')),
    pot: potOf(colours.purple, dots('#d9c8ff')),
    hair: 'bob',
    guests: [{ frame: crab, angle: -26 }],
  },
  '-539': {
    ground: paper({ colour: '#dff1d6' }),
    ball: ballOf('bear', '#c58b57', oval(170, 236, 66, 46, '#e7bd8e')),
    pot: potOf(colours.red, waves('#ffc9c4')),
    hair: 'ponytail',
    behind: behindOf('ears', round('#c58b57')),
  },
  '-540': {
    ground: beach(),
    ball: ballOf('melon', '#58b368', ribs('#3f9150')),
    pot: potOf(colours.yellow, dots('#fff6cf')),
    hair: 'curly',
    guests: [{ frame: frog, angle: 18 }],
  },
  '-541': {
    ground: restaurant(),
    ball: ballOf('tomato', '#ef6a55', line('M150 12L170 36L196 10', '#5aa653', 10)),
    pot: potOf('#f4efe4', stripes('#e0d3b8')),
    hair: 'long',
    guests: [{ frame: snail, angle: -16 }],
  },
  '-542': {
    ground: bedroom(),
    ball: ballOf('kitten', '#f0b878', line('M170 8V60M134 18L142 62M206 18L198 62', '#d99548', 12)),
    pot: potOf(colours.mint, waves('#ffffff')),
    hair: 'bun',
    behind: behindOf('ears', pointed('#f0b878')),
  },
  '-543': {
    ground: forest(),
    ball: ballOf('turnip', '#f3d9ee', shape('M24 92Q170 -70 316 92Q170 140 24 92Z', '#c681c9')),
    pot: potOf('#9a6236', dots('#d9a066')),
    hair: 'pigtails',
    behind: behindOf('leaves', leaves('#6cb84f')),
    guests: [{ frame: hedgehog, angle: 28 }],
  },
  '-544': {
    ground: space(),
    ball: ballOf('moon', '#f3e3a4', craters('#dfca7e')),
    pot: potOf('#7b7fc4', dots('#ffe9a3')),
    hair: 'afro',
    behind: behindOf('ring', oval(120, 30, 130, 30, '#c9b3f2')),
  },
  '-545': {
    ground: street(),
    ball: ballOf('pumpkin', '#f29a3f', ribs('#d97f25')),
    pot: potOf(colours.steel, stripes('#9fb0c2')),
    hair: 'spiky',
    behind: behindOf('leaves', leaves('#5b9a4a')),
    guests: [{ frame: mouse, angle: -24 }],
  },
  '-546': {
    ground: hospital(),
    ball: ballOf(
      'fish',
      '#79c9ee',
      row(4, (i) => line(`M${80 + i * 48} 270q24 22 48 0`, '#53aeda', 7)),
    ),
    pot: potOf('#ffffff', waves(colours.red)),
    hair: 'short',
    behind: behindOf('fins', fins('#ffb35c')),
  },
  '-547': {
    ground: stage(),
    ball: ballOf(
      'sunflower',
      '#a5683a',
      row(5, (i) => circle(74 + i * 48, 272 - (i % 2) * 26, 7, '#7f4c27')),
    ),
    pot: potOf(colours.cool, dots('#ffffff')),
    hair: 'tuft',
    behind: behindOf('petals', petals('#ffd25e')),
    guests: [{ frame: bee, angle: 22 }],
  },
  '-548': {
    ground: snow(),
    ball: ballOf('snowball', '#f6fbff', oval(250, 270, 34, 16, '#e0edf7')),
    pot: potOf(colours.fresh, waves('#e4f9dc')),
    hair: 'curly',
    behind: behindOf('muffs', box(146, -60, 66, 120, colours.red, 30)),
    guests: [{ frame: ladybird, angle: -30 }],
  },
};
