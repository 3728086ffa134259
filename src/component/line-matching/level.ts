import { component } from '../../engine';
import { GameState, SelfContained } from '../self-contained';
import type { LineBoard } from './board';
import { LineMatching2 } from './chains';
import { LineMatching } from './sides';

/** Seconds that a wrong board stays, with its mark, before it is cleared. */
const HELD = 0.5;

/** Joins its board's judgement to the marks. */
@component('kvorm_qev_level-100')
export class LineMatchingLevel extends SelfContained {
  override start(): void {
    const [board] = [LineMatching2, LineMatching].flatMap((kind) =>
      this.node.getComponentsInChildren<LineBoard>(kind),
    );
    board.gameRight = () => {
      board.gameState = GameState.Solved;
      this.solve({ start: 0.5, solved: 0.2, finished: 2 }, true);
    };
    board.gameError = () => {
      if (board.gameState === GameState.Busy) return;
      board.gameState = GameState.Busy;
      this.slip({
        hold: HELD,
        onGone: () => {
          board.gameState = GameState.Playing;
          board.restart();
        },
      });
    };
  }
}
