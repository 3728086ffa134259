/*
 * Sets up four hair levels that share one builder, hairLevel, and differ in their data. The id
 * picks the words first and then a case with its ground, ball, pot and hair style. spots and
 * zigzag return drawing text that two levels each reuse in other colours. A target has to agree
 * with the number named in the level's prompt.
 */
import ladybird from 'noto:lady-beetle';
import snail from 'noto:snail';
import { ballOf, hairLevel, potOf } from '../../component/hair-transplant';
import type { LevelScene } from '../../component/level';
import { at, circle, colours, desert, kitchen, line, meadow, oval, room, row, shade } from '../../look';
import wordsOf from './words';

/**
 * Flattens each blotch to 0.7 of its width: a radius of 12 across becomes 8.4 down.
 */
const spots = (colour: string) =>
  [
    [70, 210, 12],
    [286, 190, 14],
    [250, 270, 10],
    [110, 290, 13],
    [60, 140, 9],
  ]
    .map(([x, y, radius]) => oval(x, y, radius, radius * 0.7, colour))
    .join('');
const zigzag = (colour: string) =>
  line('M50 100L80 130L110 100L140 130L170 100L200 130L230 100L254 124', colour, 12);

export default (id: string): LevelScene => {
  const words = wordsOf(id);
  switch (id) {
    case '-491':
      return hairLevel({
        words,
        ground: kitchen(),
        ball: ballOf('potato', '#dcae6c', spots('#b98a4b')),
        pot: potOf(
          colours.cool,
          row(5, (i) => circle(70 + i * 40, 124, 10, '#ffffff')),
        ),
        hair: 'pigtails',
        total: 16,
        target: 8,
      });
    // Target 10 of a total of 20 matches the 10 hairs in this level's prompt.
    case '-492':
      return hairLevel({
        words,
        ground: meadow({ trees: 'none' }),
        ball: ballOf(
          'onion',
          '#f0c7a0',
          line('M170 0Q60 90 90 320M170 0Q280 90 250 320M170 0V50', '#d9a274', 6),
        ),
        pot: potOf('#d9774b', zigzag('#f6c79c')),
        hair: 'afro',
        total: 20,
        target: 10,
      });
    case '-493':
      return hairLevel({
        words,
        ground: room({ wall: '#d7e8f5' }),
        ball: ballOf('egg', '#fbead0', spots('#f0d5ac')),
        pot: potOf(
          colours.pink,
          at(
            0,
            0,
            row(4, (i) => oval(84 + i * 44, 126, 14, 22, '#ffe0ea')),
          ),
        ),
        hair: 'bun',
        guests: [{ frame: ladybird, angle: 24 }],
        total: 12,
        target: 5,
      });
    // Serves -494, which has no case of its own, and would also take an id that matches none
    // above.
    default:
      // The nine bristles step 32 to the right and cycle through three heights: i = 4 starts at x
      // 168, y 170.
      return hairLevel({
        words,
        ground: desert(),
        ball: ballOf(
          'coconut',
          '#a06a3c',
          row(9, (i) => line(`M${40 + i * 32} ${110 + (i % 3) * 60}l14 26`, shade('#a06a3c'), 6)),
        ),
        pot: potOf(colours.fresh, zigzag('#d8f5c9')),
        hair: 'spiky',
        guests: [{ frame: snail, angle: -20, size: 70 }],
        total: 12,
        target: 5,
      });
  }
};
