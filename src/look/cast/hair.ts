/*
 * Draws hair in two layers, since a head has to lie between them: `over` goes on the face,
 * `behind` in back of head and shoulders. Both use the coordinates of the face, y down. A style
 * also tells how far its layers reach, and these numbers frame and place the pictures, so they
 * must grow with the shapes. `person` stacks the front layer over the face, while `wig` offers it
 * as a node of its own.
 */
import { type NodeData, node, picture } from '../../engine';
import type { Picture } from '../../engine/picture';
import { shade, tint } from '../colours';
import { circle, drawnRound, line, mirrored, type Reach, row, shape } from '../shapes';

// The point (0, 0) is the middle of the face. Its radius is 66; the eyes begin 30 above the middle.

/** A hair style: what lies over the face, and what hangs behind head and shoulders. */
interface Style {
  over: (colour: string) => string;
  behind?: (colour: string) => string;
  /** How far the part behind reaches to each side and upwards. */
  behindReach?: [side: number, up: number];
  /**
   * The frame of `over`; a style without it gets the default in `hairReach`.
   */
  reach?: Reach;
}

/** The skull cap that most styles begin with; `fringe` is its lower edge from right to left. */
const cap = (fringe: string): string => `M-69 -6C-78 -50 -46 -79 0 -79C46 -79 78 -50 69 -6${fringe}Z`;

const shine = (colour: string): string => line('M-40 -56Q-22 -68 0 -69', tint(colour, 0.25), 6);

/**
 * `length` is the y of the lower edge, and the corners are rounded over the last 16: 126 gives
 * straight sides down to 110.
 */
const longBehind =
  (length: number) =>
  (colour: string): string =>
    shape(
      `M-74 -10C-80 -84 80 -84 74 -10L80 ${length - 16}Q80 ${length} 62 ${length}H-62Q-80 ${length} -80 ${length - 16}Z`,
      shade(colour),
    );

const bun = (x: number, y: number, radius: number, colour: string): string =>
  circle(x, y, radius, colour) +
  line(
    `M${x - radius * 0.4} ${y - radius * 0.2}Q${x} ${y - radius * 0.8} ${x + radius * 0.45} ${y - radius * 0.15}`,
    shade(colour),
    4,
  );

/**
 * A fringe handed to `cap` takes over at (69, -6) and must end at (-69, -6), or the closing line
 * would cut across the face. `satisfies` checks each entry but keeps the keys, from which `Hair`
 * is made.
 */
const styles = {
  short: {
    over: (c) =>
      shape(cap('C60 -22 54 -34 40 -38C16 -30 -20 -30 -36 -42C-50 -38 -62 -22 -69 -6'), c) + shine(c),
  },
  side: {
    over: (c) =>
      shape(cap('C62 -26 48 -44 20 -50C0 -34 -36 -26 -58 -30C-64 -22 -66 -14 -69 -6'), c) + shine(c),
  },
  spiky: {
    over: (c) =>
      shape(
        'M-69 -4C-74 -24 -72 -42 -62 -54L-70 -66L-46 -66L-44 -86L-22 -76L-8 -94L8 -77L30 -88L36 -69L62 -72L60 -54C72 -42 74 -24 69 -4C64 -20 58 -32 48 -38L34 -28L20 -40L4 -30L-12 -40L-28 -29L-46 -38C-58 -32 -64 -20 -69 -4Z',
        c,
      ),
  },
  curly: {
    over: (c) =>
      row(9, (i) => {
        // Nine curls go from 1.02π to 1.98π, over the head from left to right, as y points down:
        // the first lies at (-62, -8), the fifth at (0, -64). The inner row swaps the two colours,
        // so that the rows stand out from each other.
        const angle = Math.PI * (1.02 + (i * 0.96) / 8);
        return circle(
          Math.round(Math.cos(angle) * 62),
          Math.round(Math.sin(angle) * 60) - 4,
          21,
          i % 2 ? c : shade(c),
        );
      }) + row(5, (i) => circle(-38 + i * 19, -52 + (i % 2) * 3, 16, i % 2 ? shade(c) : c)),
  },
  bob: {
    behind: longBehind(56),
    behindReach: [80, 70],
    over: (c) =>
      shape(
        cap(
          'C78 10 78 34 72 52C58 54 54 44 56 30C60 0 54 -22 44 -36C14 -30 -14 -30 -44 -36C-54 -22 -60 0 -56 30C-54 44 -58 54 -72 52C-78 34 -78 10 -69 -6',
        ),
        c,
      ) + shine(c),
  },
  long: {
    behind: longBehind(126),
    behindReach: [80, 70],
    over: (c) =>
      shape(
        cap(
          'C80 20 82 60 78 96C66 100 58 92 58 78C64 30 62 -6 40 -40C20 -44 8 -52 2 -60C-10 -44 -28 -36 -42 -32C-60 -6 -64 30 -58 78C-58 92 -66 100 -78 96C-82 60 -80 20 -69 -6',
        ),
        c,
      ) + shine(c),
  },
  ponytail: {
    behindReach: [114, 82],
    // The tail hangs on the right only, but `behindReach` has one number for both sides, so the
    // left side counts as just as wide.
    behind: (c) => shape('M30 -66C90 -96 128 -40 108 40C104 58 90 62 88 44C92 8 84 -20 50 -36Z', shade(c)),
    over: (c) =>
      shape(cap('C60 -26 46 -44 10 -52C-10 -38 -38 -30 -56 -30C-64 -22 -66 -14 -69 -6'), c) + shine(c),
  },
  pigtails: {
    behindReach: [114, 46],
    behind: (c) => {
      const tail = shape('M56 -34C104 -62 128 -6 100 34C92 46 80 40 82 26C86 6 78 -6 60 -8Z', shade(c));
      return tail + mirrored(0, tail);
    },
    over: (c) =>
      shape(
        cap('C62 -24 50 -40 34 -42C20 -42 8 -50 0 -60C-8 -50 -20 -42 -34 -42C-50 -40 -62 -24 -69 -6'),
        c,
      ) +
      circle(66, -26, 9, '#f0799f') +
      circle(-66, -26, 9, '#f0799f'),
  },
  bun: {
    reach: { left: -76, top: -118, right: 76, bottom: 0 },
    // The knot comes before the cap, which covers its foot. Its top is at -90 - 25 = -115, above
    // the default frame's -96, hence the style's own `reach`.
    over: (c) =>
      bun(0, -90, 25, c) +
      shape(cap('C64 -28 44 -46 0 -48C-44 -46 -64 -28 -69 -6'), c) +
      line('M-30 -54Q0 -64 30 -54', shade(c), 4),
  },
  bald: {
    over: (c) => {
      const side = circle(66, -12, 15, c) + circle(70, 8, 13, shade(c)) + circle(60, -30, 11, c);
      return side + mirrored(0, side);
    },
  },
  tuft: {
    over: (c) => line('M0 -64C-6 -84 14 -92 16 -80C17 -72 6 -74 8 -82', c, 7),
  },
  afro: {
    behindReach: [92, 126],
    reach: { left: -98, top: -126, right: 98, bottom: 0 },
    // The circle's edge gives `behindReach`: 92 to each side and 34 + 92 = 126 upwards. Change
    // them together.
    behind: (c) => circle(0, -34, 92, shade(c)),
    over: (c) =>
      shape(
        'M-70 0C-104 -30 -90 -84 -54 -98C-30 -124 30 -124 54 -98C90 -84 104 -30 70 0C66 -22 56 -34 44 -40C16 -46 -16 -46 -44 -40C-56 -34 -66 -22 -70 0Z',
        c,
      ),
  },
} satisfies Record<string, Style>;

export type Hair = keyof typeof styles;

/**
 * The cast brings back the optional fields, which the exact types of the entries lack. Styles with
 * nothing behind give an empty string.
 */
export const hairBehind = (hair: Hair, colour: string): string =>
  (styles[hair] as Style).behind?.(colour) ?? '';

/** How far the hair behind the head reaches to each side and upwards. */
export const reachBehind = (hair: Hair): [side: number, up: number] =>
  (styles[hair] as Style).behindReach ?? [0, 0];

export const hairReach = (hair: Hair): Reach =>
  (styles[hair] as Style).reach ?? { left: -84, top: -96, right: 84, bottom: 100 };

/** The hair over a face. */
export const hairPicture = (hair: Hair, colour: string): Picture =>
  drawnRound('hair', hairReach(hair), styles[hair].over(colour));

/** The same as a node: its place is the middle of the face that it belongs to. */
export function wig(name: string, hair: Hair, colour: string): NodeData {
  // The picture is placed by the middle of its frame, with y turned from down to up: the bun's
  // frame from -118 to 0 puts it at y = 59, the default one from -96 to 100 at y = -2.
  const { left, top, right, bottom } = hairReach(hair);
  return node(name, {}, [
    picture('hair', hairPicture(hair, colour), { x: (left + right) / 2, y: -(top + bottom) / 2 }),
  ]);
}
