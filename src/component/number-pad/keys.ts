import { button, label, type NodeData, type NodeOptions, node, type Picture, picture } from '../../engine';
import { box, colours, drawn, panel, RISE, tile } from '../../look';

interface Keys {
  /** One key for each sign, row by row. */
  digits?: string;
  columns?: number;
  /** The side of a key, and the gap between two. */
  size?: number;
  gap?: number;
  colour?: string;
  ink?: string;
}

/** Signs that stand for themselves in every language. */
const sign = (name: string, text: string, size: number, color: string, y = 0): NodeData =>
  label(name, text, { y, size, color, style: { plain: true } });

/** A block of keys round its own middle: each is a button named by its digit. */
export function numberPad(
  name: string,
  options: NodeOptions = {},
  {
    digits = '123456789',
    columns = 3,
    size = 96,
    gap = 16,
    colour = colours.warm,
    ink = colours.white,
  }: Keys = {},
): NodeData {
  const step = size + gap;
  const rows = Math.ceil(digits.length / columns);
  const frame = tile(size, colour);
  const keys = [...digits].map((digit, index) =>
    picture(
      digit,
      frame,
      {
        x: ((index % columns) - (columns - 1) / 2) * step,
        y: ((rows - 1) / 2 - Math.floor(index / columns)) * step,
        with: [button({ pressScale: 1.2 })],
      },
      [sign('digit', digit, size * 0.56, ink, RISE / 2)],
    ),
  );
  return node(name, { width: columns * step - gap, height: rows * step - gap, ...options }, keys);
}

interface Slots {
  /** The side of a slot, and the gap between two. */
  size?: number;
  gap?: number;
  colour?: string;
  ink?: string;
}

/** The line under a digit that is still to come. */
const underline = (width: number, ink: string): Picture =>
  drawn('underline', width, 8, box(0, 0, width, 8, ink, 4));

/**
 * The places of a code. `digits` has a child for each place, with an empty label as its first child;
 * `markers` has a line for each, below the digit.
 */
export function codeSlots(
  count: number,
  { x = 0, y = 0 }: { x?: number; y?: number } = {},
  { size = 96, gap = 16, colour = colours.paper, ink = colours.ink }: Slots = {},
): { digits: NodeData; markers: NodeData } {
  const places = Array.from({ length: count }, (_, index) => (index - (count - 1) / 2) * (size + gap));
  const place = panel(size, size, colour, size * 0.22);
  const mark = underline(size * 0.5, ink);
  const digits = places.map((x, index) =>
    picture(`place${index}`, place, { x }, [sign('digit', '', size * 0.66, ink, size * 0.04)]),
  );
  const markers = places.map((x, index) => picture(`marker${index}`, mark, { x, y: -size * 0.36 }));
  return { digits: node('digits', { x, y }, digits), markers: node('markers', { x, y }, markers) };
}
