/*
 * Draws the nesting dolls and builds each as a node of two halves with its contents behind them. A
 * doll is painted whole and then cut at the seam, once for the top and once for the bottom, so the
 * pattern meets there. `doll` stacks both pictures so that their seams coincide, and takes further
 * nodes as contents, which is how one doll holds the next. `Level_187` finds the halves by the
 * names `top` and `bottom`. The cloth for the table is independent of all this.
 */
import hand from 'noto:hand-with-fingers-splayed';
import { clip, Figure, type NodeData, node, type Picture, type Point, picture, use } from '../../engine';
import {
  at,
  box,
  circle,
  colours,
  drawn,
  faded,
  inside,
  line,
  mirrored,
  oval,
  placed,
  row,
  shade,
  shape,
  silhouette,
  tint,
} from '../../look';

/**
 * The size before scaling: with a scale of 1.5 a doll is 330 wide and 480 high.
 */
const [WIDTH, HEIGHT] = [220, 320];
/** Where a doll comes apart, from the top. */
const SEAM = 176;
/**
 * Symmetrical about x 110. Near the seam it reaches from 23 to 197, which is where the rim's
 * radius of 87 in `lower` comes from.
 */
const OUTLINE =
  'M110 6C162 6 182 50 176 94C173 116 188 134 197 166C212 220 192 288 170 312H50C28 288 8 220 23 166C32 134 47 116 44 94C38 50 58 6 110 6Z';

const INK = '#4a2c17';
const SKIN = '#ffe0bd';

/**
 * Just the left eye; `painted` mirrors it at x 110, so 90 becomes 130.
 */
const eyes: Record<Mood, string> = {
  proud: line('M82 74Q90 66 98 74', INK, 5),
  curious: circle(90, 74, 6.5, INK) + circle(92, 71, 2, '#ffffff'),
  surprised: circle(90, 72, 9, '#ffffff') + circle(90, 72, 5.5, INK),
};
/**
 * Already centred on x 110, and so not mirrored like the eyes.
 */
const mouths: Record<Mood, string> = {
  proud: line('M100 96Q110 103 120 96', '#c2453e', 5),
  curious: line('M99 94Q110 107 121 94', '#c2453e', 5),
  surprised: oval(110, 98, 6, 8, '#c2453e'),
};

type Mood = 'proud' | 'curious' | 'surprised';

interface Paint {
  /**
   * Its dots, the knot and the ring around the face take their colours from this one.
   */
  scarf: string;
  /**
   * Also colours the foot and, darkened, the rim and the hollow of the open lower half.
   */
  dress: string;
  /**
   * For the points along the seam and the petals of the flower.
   */
  ornament: string;
  /**
   * Selects both the eyes and the mouth.
   */
  mood: Mood;
}

/**
 * Drawn 17 above the flower's centre and turned about it; steps of 60 degrees make six petals a
 * full round.
 */
const petal = (i: number, colour: string): string => at(0, 0, oval(0, -17, 9, 14, colour), 1, i * 60);

/** The whole painted doll; only one half of it is shown at a time. */
const painted = ({ scarf, dress, ornament, mood }: Paint): string =>
  inside(
    'nesting-doll',
    shape(OUTLINE, dress),
    box(0, 0, WIDTH, HEIGHT, dress) +
      shape('M0 0H220V130Q160 150 110 128Q60 150 0 130Z', scarf) +
      row(4, (i) => circle([64, 156, 84, 138][i], [44, 44, 24, 24][i], 6, tint(scarf, 0.45))) +
      circle(110, 78, 50, shade(scarf)) +
      circle(110, 80, 46, SKIN) +
      shape('M64 78Q66 36 110 34Q154 36 156 78Q140 50 110 48Q80 50 64 78Z', '#8a5a33') +
      eyes[mood] +
      mirrored(110, eyes[mood]) +
      circle(80, 90, 8, '#ff9d8a99') +
      circle(140, 90, 8, '#ff9d8a99') +
      mouths[mood] +
      shape('M110 126L92 152H128Z', shade(scarf)) +
      // Along the seam the ornament points up above, and down below.
      row(9, (i) => shape(`M${14 + i * 24} 170L${26 + i * 24} 154L${38 + i * 24} 170Z`, ornament)) +
      row(9, (i) => shape(`M${14 + i * 24} 184L${26 + i * 24} 200L${38 + i * 24} 184Z`, ornament)) +
      at(110, 248, row(6, (i) => petal(i, ornament)) + circle(0, 0, 11, tint(dress, 0.7))) +
      line('M60 286Q66 256 84 252M160 286Q154 256 136 252', tint(dress, 0.35), 7) +
      shape('M170 0H220V320H160Q200 230 178 160Q160 110 170 0Z', 'rgba(60,20,40,.13)') +
      box(0, 300, 220, 20, shade(dress)),
  );

/**
 * The canvas ends 6 below the seam, which cuts off the rest of the doll. That small surplus
 * overlaps the lower half and carries the dark edge of the lid.
 */
const upper = (paint: Paint): Picture =>
  drawn(
    'doll-top',
    WIDTH,
    SEAM + 6,
    painted(paint),
    line(`M26 ${SEAM + 2}Q110 ${SEAM + 9} 194 ${SEAM + 2}`, 'rgba(60,20,40,.35)', 4),
  );

/**
 * Everything is moved up by 156, which puts the seam at y 20 and leaves room above it for the rim,
 * 13 high on either side. The clip is needed because a strip of the upper half would otherwise
 * show in that room.
 */
const lower = (paint: Paint): Picture =>
  drawn(
    'doll-bottom',
    WIDTH,
    HEIGHT - SEAM + 20,
    at(
      0,
      20 - SEAM,
      `<clipPath id="doll-lower"><rect x="0" y="${SEAM}" width="${WIDTH}" height="${HEIGHT}"/></clipPath><g clip-path="url(#doll-lower)">${painted(paint)}</g>` +
        oval(110, SEAM, 87, 13, shade(paint.dress)) +
        oval(110, SEAM + 1, 78, 9, shade(shade(shade(paint.dress)))),
    ),
  );

/** Now and then a lid rattles: something wants out. */
const rattle = clip(
  'rattle',
  2.8,
  {
    'top/shell': {
      y: {
        0: 0,
        1.9: 0,
        2.05: [11, 'quadOut'],
        2.2: [0, 'quadIn'],
        2.35: [8, 'quadOut'],
        2.5: [0, 'quadIn'],
      },
      angle: { 1.9: 0, 2.05: 2.5, 2.2: 0, 2.35: -2, 2.5: 0 },
    },
  },
  0,
);

/** Whoever baked the cake has opened the dolls before: one hand above, one below, and each with its way. */
const handprint = drawn('handprint', 128, 128, faded(0.85, placed(silhouette(hand, '#fffaf0'), 64, 64)));
/**
 * Points up; the print on the lower half gets it turned by 180 degrees.
 */
const way = drawn('way', 128, 128, faded(0.85, shape('M64 8L112 62H82V120H46V62H16Z', '#fffaf0')));

/** A doll that stands on (0, `floor`), in two halves that fit together, and what is inside, in the scene's own places. */
export function doll(
  name: string,
  floor: number,
  scale: number,
  paint: Paint,
  ...inside: readonly NodeData[]
): NodeData {
  const [width, height] = [WIDTH * scale, HEIGHT * scale];
  const [top, bottom] = [upper(paint), lower(paint)];
  // `middle` is measured from the doll's top downwards, while a node's y counts upwards from the
  // doll's centre. At scale 1 the top half has its middle at 91 and so y 69, the bottom half at
  // 238 and so y -78; both seams then lie at -16. The sign of `print.x` also decides the arrow:
  // negative means the upper half, pointing up. `shell` is a node of its own so that the rattling
  // and the flying off don't move the same one.
  const half = (part: string, frame: Picture, middle: number, print: Point) =>
    node(part, { y: height / 2 - middle * scale }, [
      picture('shell', frame, { width }, [
        picture('print', handprint, {
          x: print.x * scale,
          y: print.y * scale,
          width: 68 * scale,
          angle: print.x / 3,
        }),
        picture('way', way, {
          x: -1.2 * print.x * scale,
          y: print.y * scale,
          width: 52 * scale,
          angle: print.x < 0 ? 0 : 180,
        }),
      ]),
    ]);
  // The floor is under its feet, so the centre is half a height above. The node has no picture
  // itself; its size describes the area of the doll, on which the fingers are heard.
  const place = { y: floor + height / 2, width, height, with: [use(Figure, { clips: [rattle] })] };
  // `inside` takes back the doll's own offset, so contents keep scene coordinates at any depth. It
  // comes first and is hidden by the halves, and as their sibling it stays when they fade. The top
  // comes last, to cover the rim.
  return node(name, place, [
    node('inside', { y: -place.y }, inside),
    half('bottom', bottom, HEIGHT - bottom.height / 2, { x: 42, y: 16 }),
    half('top', top, top.height / 2, { x: -42, y: -54 }),
  ]);
}

/** The edge of the round table, from its picture's top. */
const edge = (x: number): number => Math.round(118 + Math.sqrt(1 - ((x - 375) / 460) ** 2) * 112);

/** A round table as wide as the screen, with a cloth. */
export const tableCloth = drawn(
  'table-cloth',
  750,
  760,
  oval(375, 118, 460, 112, '#fff7f0'),
  box(0, 118, 750, 700, '#f9e6df'),
  row(9, (i) =>
    line(`M${-6 + i * 95} ${edge(Math.max(0, i * 95 - 6)) + 20}q14 90 -4 300t6 366`, '#efd3cb', 13),
  ),
  row(17, (i) => shape(`M${i * 47 - 24} ${edge(i * 47) - 8}h48l-24 40Z`, i % 2 ? colours.red : colours.warm)),
  oval(375, 118, 460, 112, '#fffaf5'),
  `<ellipse cx="375" cy="118" rx="456" ry="108" fill="none" stroke="${colours.red}" stroke-width="8"/>`,
);
