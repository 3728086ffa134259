import { clip, Figure, node, picture, use } from '../../engine';
import { box, drawn, line, row, scattered } from '../../look';

/** The side lengths of a piece of rain, which is repeated over the whole screen. */
const [ACROSS, UP] = [250, 400];

interface Rain {
  drops: number;
  /** The length and the thickness of a drop. */
  drop: readonly [length: number, thickness: number];
  colour: string;
  /** Seconds in which it falls by the height of a piece. */
  seconds: number;
  /** Darkens what lies behind. */
  gloom?: string;
}

/** Rain over everything that lies behind, falling without an end. */
export function rain(name: string, { drops, drop: [length, thickness], colour, seconds, gloom }: Rain) {
  const piece = drawn(
    name,
    ACROSS,
    UP,
    row(drops, (i) => {
      const x = 14 + Math.round(scattered(i, drops) * (ACROSS - 28));
      const y = 6 + Math.round(((i + scattered(i, 3)) / drops) * (UP - length - 12));
      return line(`M${x} ${y}l-5 ${length}`, colour, thickness);
    }),
  );
  const fall = clip('fall', seconds, { drops: { y: { 0: UP / 2, [seconds]: -UP / 2 } } }, 0);
  const falling = picture('drops', piece, { width: 750, height: 2400, sprite: { kind: 'tiled' } });
  const veil = gloom
    ? [picture('gloom', drawn('gloom', 75, 200, box(0, 0, 75, 200, gloom)), { width: 750, height: 2000 })]
    : [];
  return node(name, { with: [use(Figure, { clips: [fall] })] }, [...veil, falling]);
}

const COLOURS = ['#f2695f', '#ff9f4d', '#ffd95a', '#7fce6b', '#5cbdf0', '#9b86e6'];

/** A rainbow that fades out towards the ground. */
export const rainbow = drawn(
  'rainbow',
  760,
  420,
  '<defs><linearGradient id="rainbow-fade" x2="0" y2="1"><stop offset=".45" stop-color="#fff"/><stop offset="1" stop-color="#000"/></linearGradient><mask id="rainbow-mask"><rect width="760" height="420" fill="url(#rainbow-fade)"/></mask></defs>',
  `<g mask="url(#rainbow-mask)" opacity=".85">${row(COLOURS.length, (i) => {
    const radius = 350 - i * 22;
    return `<path d="M${380 - radius} 420V400A${radius} ${radius} 0 0 1 ${380 + radius} 400V420" fill="none" stroke="${COLOURS[i]}" stroke-width="23"/>`;
  })}</g>`,
);
