/*
 * Builds the levels that share these boards from nothing but their id. The id gives an index, and
 * the index picks the board, the pair of colours and the words, so neighbouring levels differ
 * although the code is the same.
 */
import { fillTables, flowLevel } from '../../component/flow-free';
import type { NodeData } from '../../engine';
import { paper } from '../../look';
import { boards } from './boards';
import wordsOf from './words';

// Runs once, when the module is loaded, and so before a level can be built below.
fillTables(boards);

/** What lies round the board, and the board's own colour: the next level has the next pair. */
const grounds: readonly [place: () => NodeData, board: string][] = [
  [() => paper({ colour: '#ffe3b3', pattern: 'rays' }), '#3a3058'],
  [() => paper({ colour: '#c4ecd9', pattern: 'waves' }), '#24405a'],
  [() => paper({ colour: '#ffd3dc', pattern: 'dots' }), '#4a2c4f'],
  [() => paper({ colour: '#cfe4fb', pattern: 'crosses' }), '#2d3561'],
  [() => paper({ colour: '#e3d8f8', pattern: 'squares' }), '#353a4f'],
];

export default (id: string) => {
  // The minus turns the id string into a number: "-893" gives 893 - 886 = 7.
  const index = -id - 886;
  // The five pairs come round again and again: index 7 takes pair 2, the dots.
  const [place, colour] = grounds[index % grounds.length];
  // The paper is made by calling place here, so each level gets nodes of its own. baseId counts
  // from 1 where index counts from 0.
  return flowLevel({
    words: wordsOf(id),
    place: place(),
    colour,
    baseId: index + 1,
    cells: boards[index].length,
  });
};
