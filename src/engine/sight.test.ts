/*
 * Builds a scene of overlapping discs before each case and checks which node a finger goes to. The
 * table of points only asks for the front-most taker; the last case puts in a finger and steps the
 * engine, so that listeners run.
 */
import { beforeEach, expect, it } from 'vitest';
import { engine, instantiate, node, type Picture, type Point, picture, touch } from '.';

const disc = (size: number): Picture => ({
  name: 'disc',
  width: size,
  height: size,
  svg: `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}"><circle cx="${size / 2}" cy="${size / 2}" r="${size / 2}"/></svg>`,
});

/** On a table lies a ball, half behind a plate. The plate has a cherry beside it, and a spot to touch on it. */
beforeEach(() => {
  engine.clear();
  const scene = engine.openScene(null);
  const things = [
    picture('table', disc(600), { x: 300, y: 300 }),
    picture('ball', disc(100), { x: 380, y: 380 }),
    picture('plate', disc(200), { x: 300, y: 300 }, [picture('cherry', disc(40), { x: -120 })]),
    picture('balloon', disc(100), { x: 0, y: 300 }),
    node('spot', { x: 300, y: 300, width: 40, height: 40 }),
  ];
  // A listener is what makes these nodes take touches. The cherry gets none, so a finger on it
  // goes to its parent, the plate.
  for (const each of things) scene.add(instantiate(each)).on('start', () => {});
});

// The plate's rectangle goes from 200 to 400, its disc only 100 round the middle. At (385, 385)
// the middle is about 120 away, too far even for a fingertip of 8, so the ball has the finger.
it.each<[string, Point, string]>([
  ['what shows in the empty corner of another thing', { x: 385, y: 385 }, 'ball'],
  ['what lies in front where both are', { x: 360, y: 360 }, 'plate'],
  ['a thing that it just misses, and not the ground', { x: 215, y: 385 }, 'plate'],
  ['so what hangs over the edge, too', { x: 45, y: 345 }, 'balloon'],
  ['a thing by a part that sticks out of it', { x: 175, y: 300 }, 'plate'],
  ['a mere place in front of a picture', { x: 310, y: 310 }, 'spot'],
])('a finger takes %s', (_, point, name) => {
  expect(touch.takerAt(point)?.name).toBe(name);
});

it('a thing that lets touches through is heard with what lies behind it', () => {
  const heard: string[] = [];
  for (const name of ['plate', 'table']) {
    const thing = engine.scene!.child(name)!;
    thing.passThrough = name === 'plate';
    thing.on('start', () => heard.push(name));
  }
  touch.input('start', 0, { x: 300, y: 230 });
  engine.step();
  expect(heard).toEqual(['plate', 'table']);
});
