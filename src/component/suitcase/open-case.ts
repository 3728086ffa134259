import { node, type Picture, PolygonCollider, picture, use } from '../../engine';
import { at, box, colours, drawn, line, placed, shade, tint } from '../../look';
import type { thing } from './grid';

/** Things are cut to squares of this size, so that they can fill a case. */
export const CELL = 84;
/** The squares that a case holds. */
const [ACROSS, DOWN] = [6, 4];
/** The air round all of them. */
export const MARGIN = 7;
const INSIDE = { width: ACROSS * CELL + 2 * MARGIN, height: DOWN * CELL + 2 * MARGIN };
/** Where the open case lies. */
const PLACE = { x: 0, y: 118 };
/** The edge is much thicker than it looks: whatever comes in has touched it. */
const EDGE = 100;
/** From the inside to the outer side. */
const WALL = 30;
/** The thickness of the case as seen from above, below its lower edge. */
const SIDE = 12;
const OUTSIDE = { width: INSIDE.width + 2 * WALL, height: INSIDE.height + 2 * WALL };

/** Where things have to lie. */
export const opening = node('opening', { y: SIDE / 2, ...INSIDE }, [
  node('grid', { width: ACROSS * CELL, height: DOWN * CELL }),
]);

const ground = (colour: string, lining: string): Picture =>
  drawn(
    'open-case',
    OUTSIDE.width,
    OUTSIDE.height + SIDE,
    box(0, SIDE, OUTSIDE.width, OUTSIDE.height, shade(colour), 44),
    box(0, 0, OUTSIDE.width, OUTSIDE.height, colour, 44),
    box(WALL, WALL, INSIDE.width, INSIDE.height, shade(lining), 18),
    box(WALL, WALL + 9, INSIDE.width, INSIDE.height - 9, lining, 18),
    squares(),
    straps(),
  );

/** The lining is quilted in the squares that things are cut to. */
function squares(): string {
  const [left, top] = [WALL + MARGIN, WALL + MARGIN];
  const across = Array.from(
    { length: DOWN - 1 },
    (_, row) => `M${left} ${top + (row + 1) * CELL}h${ACROSS * CELL}`,
  );
  const down = Array.from(
    { length: ACROSS - 1 },
    (_, column) => `M${left + (column + 1) * CELL} ${top}v${DOWN * CELL}`,
  );
  return line([...across, ...down].join(''), 'rgba(70,60,100,.12)', 4);
}

const WEBBING = 'rgba(70,60,100,.15)';

/** They hold things down, and say that this is a suitcase. */
function straps(): string {
  const [left, top, right, bottom] = [
    WALL + 10,
    WALL + 18,
    WALL + INSIDE.width - 10,
    WALL + INSIDE.height - 10,
  ];
  const [x, y] = [(left + right) / 2, (top + bottom) / 2];
  return (
    line(`M${left} ${top}L${right} ${bottom}M${right} ${top}L${left} ${bottom}`, WEBBING, 16) +
    box(x - 24, y - 18, 48, 36, colours.steel, 8) +
    box(x - 12, y - 8, 24, 16, shade(colours.steel), 4)
  );
}

const handle = (colour: string): Picture =>
  drawn(
    'handle',
    180,
    44,
    line('M14 4Q14 34 40 34H140Q166 34 166 4', shade(shade(colour)), 15),
    line('M44 30H136', tint(colour, 0.3), 5),
  );

/** One half of the zip, which turns red where something sticks out. */
const zip = (side: 1 | -1): Picture => {
  const { width, height } = OUTSIDE;
  const teeth = `M${width / 2} 16H44Q16 16 16 44V${height - 44}Q16 ${height - 16} 44 ${height - 16}H${width / 2}`;
  const half = `<path d="${teeth}" fill="none" stroke="#ffffff" stroke-width="9" stroke-dasharray="10 6"/>`;
  return drawn('zip', width, height, side < 0 ? half : at(width, 0, half, '-1 1'));
};

/** Half of the edge round an opening. */
export function edge(side: 1 | -1, { width, height } = INSIDE) {
  const [x, y] = [width / 2, height / 2];
  const points = [
    { x: 0, y: y + EDGE },
    { x: side * (x + EDGE), y: y + EDGE },
    { x: side * (x + EDGE), y: -y - EDGE },
    { x: 0, y: -y - EDGE },
    { x: 0, y: -y },
    { x: side * x, y: -y },
    { x: side * x, y },
    { x: 0, y },
  ];
  return node(side < 0 ? 'o1' : 'o2', { with: [use(PolygonCollider, { points })] });
}

interface Sticker {
  frame: Picture;
  /** From the lid's middle. */
  x: number;
  y: number;
  width: number;
  angle?: number;
}

/** The lid, a little smaller than it will lie there, and behind it what hangs out. */
function lid(colour: string, stickers: readonly Sticker[], hangsOut: string) {
  const { width, height } = OUTSIDE;
  const [x, y] = [width / 2, height / 2];
  // As much room on all sides, so that the lid stays in the middle.
  const room = 60;
  const layer = (name: string, shapes: string) => {
    const frame = drawn(name, width + 2 * room, height + 2 * room, at(room, room, shapes));
    // It grows by a tenth when it drops.
    return picture(name, frame, { width: frame.width / 1.1 });
  };
  return [
    layer('hangsOut', at(x, height - 20, hangsOut)),
    layer(
      'lid',
      box(0, 12, width, height, shade(shade(colour)), 44) +
        box(0, 0, width, height, colour, 44) +
        [0.16, 0.5, 0.84]
          .map((share) => line(`M${width * share} 34V${height - 34}`, shade(colour), 12))
          .join('') +
        line('M40 22H230', tint(colour, 0.45), 9) +
        box(x - 60, height - 26, 120, 30, colours.warm, 10) +
        stickers.map((one) => placed(one.frame, x + one.x, y - one.y, one.width, one.angle)).join(''),
    ),
  ] as const;
}

interface Case {
  colour: string;
  lining?: string;
  stickers?: readonly Sticker[];
  /** Shapes at the middle of the lower edge: there is always something. */
  hangsOut?: string;
  /** The thing that they belong to, if it may lie on either side. They are drawn for the left one. */
  hangsFrom?: ReturnType<typeof thing> | null;
}

/** An open suitcase from above, and its lid for later: `gai` goes over the things. */
export function openCase({
  colour,
  lining = '#fff0d6',
  stickers = [],
  hangsOut = '',
  hangsFrom = null,
}: Case) {
  const rim = node('rim', { y: SIDE / 2 }, [
    edge(-1),
    picture('zipLeft', zip(-1)),
    picture('zipRight', zip(1)),
    edge(1),
  ]);
  const base = picture('case', ground(colour, lining), PLACE, [
    picture('handle', handle(colour), { y: -OUTSIDE.height / 2 - 20 }),
    rim,
    opening,
  ]);
  const [hanging, top] = lid(colour, stickers, hangsOut);
  const gai = node('gai', { ...PLACE, active: false, zIndex: 20 }, [hanging, top]);
  return { base, gai, hanging, hangsFrom: hangsFrom?.item ?? null };
}
