/*
 * Plays the chart of ticks and crosses: a full solution, one that starts from a half-done board,
 * and drags that don't win. The fill move reads the level's own arrays as it goes, so it works
 * from any state.
 */
import { drag, type Move, wait } from '../../engine';
import { Level_89 } from './level';

/**
 * Where tick number index lies at the start: number 2 is at x -57.
 */
const tick = (index: number) => ({ x: -285 + index * 114, y: -350 });

/** Brings each empty cell one of the marks that are left. */
const fill: Move = async (hands) => {
  const { touchNodeArr, girdNodeArr, rightDataArr, curDataArr } = hands.root.get(Level_89);
  // A mark that was accepted has lost its listeners, so what still hears "move" is free, wherever
  // it lies.
  const left = touchNodeArr.filter((mark) => mark.touchListeners?.has('move'));
  for (const [index, cell] of girdNodeArr.entries()) {
    if (curDataArr[index] !== 0) continue;
    const kind = rightDataArr[index] > 0 ? 'right' : 'wrong';
    // Taken out of the list as well, so that no mark is used for two cells.
    const [mark] = left.splice(
      left.findIndex(({ name }) => name === kind),
      1,
    );
    await drag(mark, cell, 0.3)(hands);
  }
};

/**
 * In the second solution one tick is dropped above the chart, and fill has to fetch it from there.
 * The tempting drags tick the whole adult column, but cell 5, the adult's time, wants a cross.
 */
export default {
  solve: [fill, wait(0.3)],
  alsoWithSomeDone: [drag(tick(0), '2'), drag(tick(1), { x: 300, y: 400 }), wait(0.3), fill],
  idleInAFullCell: [drag(tick(0), '2'), wait(0.3), drag(tick(1), { on: '2', x: 20, y: 0 })],
  /** Grown-ups have everything. */
  tempting: ['2', '5', '8'].map((cell, index) => drag(tick(index), cell, 0.3)),
};
