/*
 * Shakes the flask by its neck in different ways and takes the success sound as proof of mixing.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { type Point, stroke, wait } from '../../engine';

/** Ways from the place where the neck is held. */
const LEFT = { x: -70, y: 0 };
const RIGHT = { x: 70, y: 0 };
const HERE = { x: 0, y: 0 };

// Letting go sets the count to zero, so three and one don't make four. Ways of 40 stay within the
// limit of 50, and going to the same side again adds nothing.
it.each([
  { name: 'four swings', holds: [[RIGHT, LEFT, RIGHT, LEFT]], mixes: true },
  { name: 'three swings and, held anew, one more', holds: [[RIGHT, LEFT, RIGHT], [LEFT]], mixes: false },
  {
    name: 'swings that are too short',
    holds: [
      Array(6)
        .fill([
          { x: 40, y: 0 },
          { x: -40, y: 0 },
        ])
        .flat(),
    ],
    mixes: false,
  },
  { name: 'swings to one side of the start', holds: [[RIGHT, HERE, RIGHT, HERE, RIGHT]], mixes: false },
])('$name: mixes $mixes', async ({ holds, mixes }) => {
  const play = await playLevel('-636');
  for (const ways of holds as Point[][]) {
    // Looked up anew for each hold, because the stroke before has moved the flask.
    const { x, y } = play.root.toLocal(play.hands.at('mouth'));
    const places = ways.map((way) => ({ x: x + way.x, y: y + way.y }));
    await play.perform([stroke([{ x, y }, ...places], 0.8)]);
  }
  // Leaves time for the 0.6 seconds before the liquid changes and for the win that follows.
  await play.perform([wait(2.5)]);
  expect(play.happened('game_success1')).toBe(mixes);
});
