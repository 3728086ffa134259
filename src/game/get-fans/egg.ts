/*
 * Draws eggs as vector strings and builds each one as a node in which two pictures, an upper and a
 * lower half, lie exactly over each other. The clips find their targets by node path, such as
 * 'shell/upper', so the names of these nodes and the keys of the clips have to change together. A
 * new shell rocks; whoever owns the node plays `strong` or `weak` on its Figure by name.
 */
import { clip, Figure, type NodeData, type NodeValues, node, picture, playing, use } from '../../engine';
import { colours, drawn, inside, line, oval, row, shade, shape, tint } from '../../look';

const [WIDTH, HEIGHT] = [200, 250];
const OUTLINE = 'M100 6C152 6 194 92 194 150C194 208 152 244 100 244C48 244 6 208 6 150C6 92 48 6 100 6Z';
/**
 * Runs from the right edge to the left one and begins with L, so it can't stand alone: a path must
 * first reach the right side. Both halves use it, so their edges fit without a gap.
 */
const CRACK = 'L200 118L172 146L142 116L112 148L84 116L56 146L28 118L0 142';

/** Where the spots are, and how large. */
const SPOTS = [
  [62, 84, 17],
  [128, 62, 13],
  [144, 168, 22],
  [70, 186, 15],
  [100, 128, 12],
];

/**
 * The second body lies 12 to 14 units higher than the outline that bounds it, which leaves a
 * darker rim of the first one at the bottom.
 */
const egg = (colour: string, spots: string): string =>
  shape(OUTLINE, shade(colour)) +
  inside(
    'egg',
    shape(OUTLINE, colour),
    shape(
      'M100 -6C152 -6 194 80 194 138C194 196 152 230 100 230C48 230 6 196 6 138C6 80 48 -6 100 -6Z',
      colour,
    ) + row(SPOTS.length, (i) => oval(SPOTS[i][0], SPOTS[i][1], SPOTS[i][2], SPOTS[i][2] * 1.15, spots)),
  ) +
  line('M48 92Q60 52 88 34', tint(colour, 0.6), 10);

/** The two halves of a shell, each as large as the whole. */
function halves(colour: string, spots: string) {
  const shapes = egg(colour, spots);
  // Both pictures keep the full size and hold the same drawing, so they need no offsets to form a
  // closed egg.
  return {
    upper: drawn('upper', WIDTH, HEIGHT, inside('egg-upper', shape(`M0 0H200${CRACK}Z`, colour), shapes)),
    lower: drawn('lower', WIDTH, HEIGHT, inside('egg-lower', shape(`M0 250H200${CRACK}Z`, colour), shapes)),
  };
}

const still = clip('still', 1, {}, 0);

/** It shakes and bursts. */
const strong = clip('strong', 1, {
  shell: { angle: { 0: 0, 0.08: 9, 0.16: -9, 0.24: 10, 0.32: -10, 0.4: 6, 0.46: 0 } },
  'shell/upper': {
    y: { 0.46: 0, 0.8: [250, 'quadOut'] },
    angle: { 0.46: 0, 0.8: 50 },
    opacity: { 0.55: 255, 0.85: 0 },
  },
  'shell/lower': { y: { 0.46: 0, 0.8: [-90, 'quadIn'] }, opacity: { 0.5: 255, 0.8: 0 } },
});

/** It opens quietly, for one who only wants to be seen. */
const weak = clip('weak', 0.5, {
  shell: { scale: { 0: 1, 0.15: [1.06, 'quadOut'], 0.5: [0.4, 'quadIn'] }, opacity: { 0.2: 255, 0.5: 0 } },
});

/** Each egg rocks in its own time. */
const wobble = (start: number) =>
  clip(
    'wobble',
    1.8,
    {
      '.': {
        angle: {
          [start]: 0,
          [start + 0.1]: 8,
          [start + 0.25]: -8,
          [start + 0.4]: 5,
          [start + 0.5]: 0,
          1.8: 0,
        },
      },
    },
    0,
  );

export const shell = (name: string, index: number, colour: string, values: NodeValues = {}): NodeData => {
  const { upper, lower } = halves(colour, index % 2 ? tint(colour, 0.55) : shade(colour));
  // The rocking begins at index * 0.4 and takes 0.5: egg 2 rocks from 0.8 to 1.3, within the
  // clip's 1.8. From index 4 on it would run past the end.
  return node(
    name,
    {
      ...values,
      with: [use(Figure, { clips: [still, strong, weak] }), playing(wobble(index * 0.4))],
    },
    [node('shell', {}, [picture('lower', lower), picture('upper', upper)])],
  );
};

/** The eggs of the first choice, and those of the second. */
export const SHELLS = {
  first: [colours.warm, colours.cool, colours.fresh],
  second: [colours.purple, colours.yellow, colours.pink],
};
