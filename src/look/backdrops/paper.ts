/*
 * Fills the whole backdrop with one colour and lays a repeating pattern over it in a mix that
 * stays close to that colour. The pattern's name picks a function that returns its marks as SVG
 * text, and only the chosen one runs.
 */
import type { NodeData, Sprite } from '../../engine';
import { blend, colours, shade } from '../colours';
import { at, box, circle, line, row, shape } from '../shapes';
import { backdrop, HEIGHT, WIDTH } from './backdrop';

interface Paper {
  colour?: string;
  pattern?: 'dots' | 'squares' | 'rays' | 'waves' | 'crosses' | 'plain';
}

/** A calm ground of one colour with a soft pattern, for puzzles with cards, words, boards and numbers. */
export function paper({ colour = colours.paper, pattern = 'dots' }: Paper = {}): NodeData<Sprite> {
  const soft = blend(colour, shade(colour), 0.3);
  const grid = (step: number, make: (x: number, y: number) => string): string => {
    const columns = Math.ceil(WIDTH / step) + 1;
    return row(columns * Math.ceil(HEIGHT / step), (i) => {
      const line = Math.floor(i / columns);
      // Odd rows move half a step sideways: with step 75, row 1 starts at (37.5, 112.5). The extra
      // column keeps the even rows reaching the right edge.
      return make((i % columns) * step + (line % 2 ? step / 2 : 0), line * step + step / 2);
    });
  };
  const patterns = {
    plain: () => '',
    dots: () => grid(75, (x, y) => circle(x, y, 8, soft)),
    crosses: () => grid(107, (x, y) => line(`M${x - 9} ${y}h18M${x} ${y - 9}v18`, soft, 7)),
    squares: () =>
      row(15, (i) => line(`M${25 + i * 50} 0V${HEIGHT}`, soft, 3)) +
      row(40, (i) => line(`M0 ${25 + i * 50}H${WIDTH}`, soft, 3)),
    waves: () => row(28, (i) => line(`M-20 ${i * 72 + 30}${'q33 -24 66 0t66 0'.repeat(6)}`, soft, 7)),
    // Sixteen turns of 22.5 degrees close the circle. A wedge is about 11 degrees wide, so rays
    // and gaps look equally broad.
    rays: () =>
      at(
        WIDTH / 2,
        HEIGHT / 2,
        row(16, (i) => at(0, 0, shape('M0 0L-112 -1140H112Z', soft), 1, i * 22.5)),
      ),
  };
  return backdrop('paper', box(0, 0, WIDTH, HEIGHT, colour), patterns[pattern]());
}
