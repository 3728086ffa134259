/*
 * Plays single levels with scripted strokes and taps and prints what came of them: steps,
 * positions, logged names and sounds. Nothing is asserted, so a test fails only if something
 * throws or takes too long.
 */
import { it } from 'vitest';
import { playLevel } from './play';
import { type Point, stroke, tap, drag } from '../src/engine';
import { nailSpots } from '../src/component/beauty-parlour/hand';
/**
 * Doubles the figures and counts y from the other end: '240,350' becomes x 480, y 634.
 */
const px = (t: string): Point[] => t.split(';').map((p) => p.split(',').map(Number)).map(([x, y]) => ({ x: 2 * x, y: 1334 - 2 * y }));
it.each(['-280', '-282', '-284'])('%s', async (id) => {
  const play = await playLevel(id);
  const l = play.root.components.find((c) => 'makeUpProgress' in c) as any;
  await play.run(1);
  // Goes over the spots from left to right, on a copy, as sort would reorder the imported list. A
  // spot at 0,0 gives the points -26,-95; 26,-95; -26,-70; 26,-70 and 0,-120.
  const over = (n: any, reach = 26) => [...nailSpots].sort((a, b) => a.x - b.x).flatMap(({ x, y }) => [{ x: x - reach, y: -95 + y }, { x: x + reach, y: -95 + y }, { x: x - reach, y: -95 + y + 25 }, { x: x + reach, y: -95 + y + 25 }, { x, y: -95 + y - 25 }]);
  const tool = l.items[0];
  await play.perform([stroke([tool, ...over(0)], 6)]);
  console.log('step', id, l.gameStep, JSON.stringify(tool.position));
});
it('1093', async () => {
  const play = await playLevel('-1093');
  const at = (t: string) => px(t).map((p) => play.root.toLocal(p));
  for (const t of ['240,350;300,200', '260,470;320,560', '130,465;80,560']) await play.perform([stroke(at(t))]);
  await play.perform([tap(at('192,430')[0])]);
  await play.run(3);
  console.log('step 1093', play.log.map((l) => l.name), play.sounds);
});
it('673', async () => {
  for (const [ways, t] of [['230,450;187,380;187,285', '187,280'], ['230,450;187,185', '187,272'], ['230,450;187,185', '240,275']]) {
    // Each pair of stroke and tap starts from a fresh level, so its printout owes nothing to the
    // pair before.
    const play = await playLevel('673');
    const at = (t: string) => px(t).map((p) => play.root.toLocal(p));
    await play.perform([stroke(at(ways))]);
    await play.perform([tap(at(t)[0])]);
    await play.run(3);
    console.log('step 673', t, play.log.map((l) => l.name), play.sounds);
  }
});
