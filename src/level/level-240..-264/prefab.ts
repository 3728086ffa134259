/*
 * Makes the scene for any of the drawing levels from its id. The id gives an index, which selects
 * the map and the surroundings; the map's size then decides the scale of the board. The finished
 * board, its numbers and an empty node for the right mark go to Level_240, which starts the game
 * and reacts when the line is whole.
 */
import hand from 'noto:backhand-index-pointing-up';
import { CELL, DrawOneGame, drawOneBoard } from '../../component/draw-one';
import { type LevelScene, level } from '../../component/level';
import { ClipPlayer, clip, node, picture, use } from '../../engine';
import { moo } from '../../sound';
import { cow } from './cow';
import { Level_240 } from './level';
import { pastures } from './pastures';
import { pastureAt } from './places';
import wordsOf from './words';

/** The board's room, its middle, and the most that cells grow. */
const ROOM = { width: 730, height: 600, y: -120, most: 1.35 };

/** A finger goes from the cow over the coins of the first board. */
const guide = (way: number) =>
  picture('hand', hand, {
    width: 100,
    anchorX: 0.4,
    anchorY: 0.93,
    with: [
      use(ClipPlayer, {
        playOnLoad: true,
        clips: [
          clip(
            'draw',
            2.4,
            {
              '.': {
                x: { 0: -way, 0.4: -way, 1.8: [way, 'sineInOut'] },
                opacity: { 0: 0, 0.3: 255, 1.9: 255, 2.2: 0 },
              },
            },
            0,
          ),
        ],
      }),
    ],
  });

export default (id: string): LevelScene => {
  // The minus turns the text into a number: '-243' becomes 243, and the index is 3.
  const index = -id - 240;
  const rows = pastures[index];
  // Each character is one cell, read row by row into a flat list. The width comes from the first
  // row, so all rows must be equally long. The first 1 in the list is where the cow starts.
  const [columns, map] = [rows[0].length, [...rows.join('')].map(Number)];
  const { place, plate, line, things } = pastureAt(index);
  // The tightest of three limits wins: the board must fit into 730 by 600, and small boards stop
  // growing at 1.35.
  const scale = Math.min(ROOM.most, ROOM.width / (columns * CELL), ROOM.height / (rows.length * CELL));

  const game = drawOneBoard({ walker: cow(), plate, line, y: ROOM.y, scale });
  // Only the first level has the hand. It sweeps from 1.5 cells left to 1.5 cells right, the
  // distance between the middles of the outer cells in a row of four.
  const handNode = index === 0 ? node('handNode', { y: ROOM.y - 20 }, [guide(1.5 * CELL * scale)]) : null;
  // Needs no place here: Level_240 moves it above the cow before the mark is shown.
  const markNode = node('markNode');
  return level({
    words: wordsOf(id),
    scene: [place, ...things, game, markNode, ...(handNode ? [handNode] : [])],
    rules: [
      Level_240,
      {
        drawOneGame: game.get(DrawOneGame),
        board: { mapLayout: [columns, rows.length], map, roleIndex: map.indexOf(1) },
        gladSound: moo,
        markNode,
        ...(handNode && { handNode }),
      },
    ],
  });
};
