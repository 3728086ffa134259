/*
 * Plays the light grid with simulated fingers to check when the hidden tune counts as found and
 * when a cell toggles.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, tap } from '../../engine';

// A cell's column is its index % 9 + 1, so these give 1, 2, 2, 3, 1, 1, one for each row from the
// second on. Cell 63 adds a seventh note in the last row, and the whole pass no longer matches.
it.each([
  ['the hidden tune', ['cell9', 'cell19', 'cell28', 'cell38', 'cell45', 'cell54'], true],
  ['one note more', ['cell9', 'cell19', 'cell28', 'cell38', 'cell45', 'cell54', 'cell63'], false],
])('%s: told %s', async (_, cells, isFound) => {
  const play = await playLevel('-961');
  await play.perform(cells.map((cell) => tap({ on: cell })));
  // The tune is judged only at the end of a pass of 1.4 s. The pass under way may have missed
  // cells, so two passes, 2.8 s, must fit in.
  await play.run(3.2);
  expect(play.happened('colorEgg')).toBe(isFound);
});

// The cell toggled last is locked until another one is toggled, hence 255 after two taps and 0
// with cell 6 in between. The drag of 8 units never leaves the lamp, which is 72 wide.
it.each([
  ['a second tap leaves a cell as it is', [tap({ on: 'cell4' }, 2)], 255],
  [
    'another cell in between lets it go out',
    [tap({ on: 'cell4' }), tap({ on: 'cell6' }), tap({ on: 'cell4' })],
    0,
  ],
  ['a finger that stays on a cell lights it once', [drag({ on: 'cell4' }, { on: 'cell4', x: 8 })], 255],
])('%s', async (_, moves, opacity) => {
  const play = await playLevel('-961');
  await play.perform(moves);
  expect(play.hands.find('cell4').opacity).toBe(opacity);
});
