import { node, type Picture, picture, use } from '../../engine';
import { box, circle, colours, drawn, line, oval, row, shade, shape, tint } from '../../look';
import { swish } from '../../sound';
import { FoldBlock } from './fold-block';
import { FoldBox } from './fold-box';

type Cloth = 'shirt' | 'jumper' | 'trousers';

const WIDTH = 190;
/** The upper side of a folded piece, as seen from before the box. */
const TOP = 70;

const dashes = (d: string, colour: string): string =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="4" stroke-dasharray="9 8" stroke-linecap="round"/>`;

/** What tells the kinds apart, on the upper side and on the front edge. */
const details: Record<Cloth, (colour: string, thickness: number) => string> = {
  shirt: (colour, thickness) =>
    shape('M62 10H128L112 50L95 34L78 50Z', tint(colour, 0.7)) +
    circle(95, 48, 5, colours.white) +
    line(`M95 ${TOP + 8}V${TOP + thickness - 10}`, tint(colour, 0.6), 5),
  jumper: (colour, thickness) =>
    line('M34 28H156M28 46H162', colours.white, 9) +
    row(9, (i) => line(`M${23 + i * 18} ${TOP + 8}V${TOP + thickness - 12}`, shade(colour), 5)),
  trousers: (colour, thickness) =>
    line('M95 14V58', shade(colour), 5) +
    dashes('M38 18H78Q80 44 46 48M152 18H112Q110 44 144 48', colours.yellow) +
    dashes(`M16 ${TOP + thickness / 2}H174`, colours.yellow),
};

function folded(kind: Cloth, colour: string, thickness: number): Picture {
  const height = TOP + thickness;
  return drawn(
    `folded-${kind}`,
    WIDTH,
    height,
    box(0, TOP - 14, WIDTH, thickness + 14, shade(colour), 18),
    box(0, TOP - 14, WIDTH, thickness + 7, colour, 18),
    shape(
      `M30 4H160Q170 4 174 14L190 ${TOP - 6}Q190 ${TOP + 2} 180 ${TOP + 2}H10Q0 ${TOP + 2} 0 ${TOP - 6}L16 14Q20 4 30 4Z`,
      tint(colour, 0.22),
    ),
    details[kind](colour, thickness),
  );
}

/** A folded piece of clothing. Under others, only its front edge shows: so much is its thickness. */
export const clothes = (name: string, kind: Cloth, colour: string, thickness = 40) =>
  picture(name, folded(kind, colour, thickness), {
    // Covered until the boxes have looked at what they hold.
    with: [use(FoldBlock, { state: 1, buttonSound: swish })],
  });

const BASKET = 236;
/** From below a basket to above its stack. */
const REACH = 250;

const back = (colour: string): Picture =>
  drawn(
    'basket-back',
    BASKET,
    110,
    box(0, 0, BASKET, 110, shade(colour), 34),
    box(12, 12, BASKET - 24, 98, shade(shade(shade(colour))), 26),
  );

const front = (colour: string): Picture =>
  drawn(
    'basket-front',
    BASKET,
    104,
    oval(BASKET / 2, 92, 112, 12, 'rgba(0,0,0,.13)'),
    shape(
      `M4 10H${BASKET - 4}L${BASKET - 18} 82Q${BASKET - 20} 94 ${BASKET - 34} 94H34Q20 94 18 82Z`,
      colour,
    ),
    row(2, (i) => line(`M${16 + i * 4} ${42 + i * 24}H${BASKET - 16 - i * 4}`, shade(colour), 6)),
    row(7, (i) => line(`M${34 + i * 28} 26L${39 + i * 26.4} 86`, shade(colour), 5)),
    box(0, 0, BASKET, 24, tint(colour, 0.25), 12),
  );

interface Basket {
  x: number;
  y: number;
  /** What lies in it at first, the lowest piece first. */
  holds: readonly ReturnType<typeof clothes>[];
  /** How near the middle of a piece has to come: baskets side by side are never touched at once. */
  width: number;
  thickness?: number;
  colour?: string;
}

/** A basket at the place of its lowest piece: what lies behind the clothes, the box itself, and the front. */
export function laundryBasket(name: string, options: Basket) {
  const { x, y, holds, width, thickness = 40, colour = '#d9a765' } = options;
  const bottom = y - (TOP + thickness) / 2;
  const looks = {
    back: picture(`${name}Back`, back(colour), { x, y: bottom + 36 }),
    front: picture(`${name}Front`, front(colour), { x, y: bottom - 34, zIndex: 5 }),
  };
  const boxNode = node(name, {
    x,
    y,
    width,
    height: REACH,
    anchorY: (y - bottom + 40) / REACH,
    with: [use(FoldBox, { bagArray: [...holds], boxh: thickness })],
  });
  return { boxNode, ...looks };
}
