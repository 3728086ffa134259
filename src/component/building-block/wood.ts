import type { Picture, Point } from '../../engine';
import { colours, drawn, inside, line, row, scattered, shade, shape, tint } from '../../look';

/** Neighbours differ a little, as in any box of blocks. */
const WOODS = ['#e3b07a', '#d69a62', '#edc494', '#c98a55'];

/** A block cut out of a board as large as the whole tower. The outline runs round the board's middle, y up. */
export function woodBlock(index: number, outline: readonly Point[], width: number, height: number): Picture {
  const path = `M${outline.map(({ x, y }) => `${x + width / 2} ${height / 2 - y}`).join('L')}Z`;
  const wood = WOODS[index % WOODS.length];
  const name = `block${index}`;
  const grain = row(Math.ceil(height / 18), (i) => {
    const bend = 5 * scattered(i, index + 1);
    return line(
      `M0 ${i * 18 + bend}q${width / 4} ${bend - 4} ${width / 2} 0t${width / 2} 0`,
      shade(wood),
      1.6,
    );
  });
  const rim = (colour: string, thick: number, x = 0, y = 0) =>
    `<path d="${path}" transform="translate(${x} ${y})" fill="none" stroke="${colour}" stroke-width="${thick}" stroke-linejoin="round"/>`;
  return drawn(
    name,
    width,
    height,
    inside(
      `${name}-${path.length}-${outline.length}`,
      `<path d="${path}"/>`,
      shape(path, wood) +
        grain +
        rim(tint(wood, 0.4), 13, 0, 0) +
        rim(shade(wood), 9, 0, -2) +
        rim(colours.brown, 4),
    ),
  );
}
