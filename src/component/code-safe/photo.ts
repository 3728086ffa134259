/*
 * Builds a framed photo: track and runner are flattened into one picture, while the bib with the
 * number stays a child above it, lower than the middle, on the chest.
 */
import { label, type NodeData, picture } from '../../engine';
import { athlete, box, circle, colours, drawn, flattened, framedPicture, line, panel } from '../../look';

const [WIDTH, HEIGHT] = [216, 232];

/**
 * Later shapes cover earlier ones: the ground from 146 hides the end of the green strip, which
 * reaches 148.
 */
const track = drawn(
  'track',
  WIDTH,
  HEIGHT,
  box(0, 0, WIDTH, HEIGHT, '#bfe6fb'),
  circle(178, 40, 22, colours.yellow),
  box(0, 128, WIDTH, 20, '#8fcf5a'),
  box(0, 146, WIDTH, HEIGHT, '#e8865c'),
  line(`M0 176H${WIDTH}M0 206H${WIDTH}`, '#ffd9c2', 5),
);

/** A photo of a proud runner with a number on the chest. */
export function photo(
  name: string,
  number: string,
  place: { x: number; y: number; angle: number },
): NodeData {
  const runner = athlete('runner', { arms: 'up', shirt: colours.red }, { y: -66, scale: 0.92 });
  const shot = flattened('photo', WIDTH, HEIGHT, picture('track', track), runner);
  return picture(name, framedPicture(shot, colours.wood, 20), place, [
    picture('bib', panel(172, 80, colours.white, 12), { y: -60 }, [
      label('number', number, { size: 70, color: colours.ink, style: { plain: true } }),
    ]),
  ]);
}
