import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { tap } from '../../engine';

it.each([
  ['the hidden tune', ['cell9', 'cell19', 'cell28', 'cell38', 'cell45', 'cell54'], true],
  ['one note more', ['cell9', 'cell19', 'cell28', 'cell38', 'cell45', 'cell54', 'cell63'], false],
])('%s: told %s', async (_, cells, isFound) => {
  const play = await playLevel('-961');
  await play.perform(cells.map((cell) => tap({ on: cell })));
  await play.run(3.2);
  expect(play.happened('colorEgg')).toBe(isFound);
});

it('a cell that is tapped twice in a row changes once', async () => {
  const play = await playLevel('-961');
  await play.perform([tap({ on: 'cell4' }, 2)]);
  expect(play.hands.find('cell4').opacity).toBe(255);
});
