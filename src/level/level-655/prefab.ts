/*
 * Sets a giraffe level at night and gives it a drawing of stars to pass by.
 */
import { giraffeLevel } from '../../component/giraffe';
import { blend, circle, colours, drawn, night, row, scattered } from '../../look';
import words from './words';

/**
 * Twelve stars spread around the middle, 310 by 130. Radii run from 2 to 5, and each third star is
 * yellow, beginning with the first.
 */
const stars = drawn(
  'stars',
  620,
  260,
  row(12, (i) =>
    circle(
      310 + (scattered(i) - 0.5) * 600,
      130 + (scattered(i, 2) - 0.5) * 240,
      2 + (i % 4),
      i % 3 ? '#ffffff90' : '#ffe9a3',
    ),
  ),
);

export default giraffeLevel({
  words,
  levelID: -655,
  ground: night({ horizon: -160 }),
  sky: blend(colours.night, '#10153a', 0.35),
  passing: stars,
});
