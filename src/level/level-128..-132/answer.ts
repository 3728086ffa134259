/*
 * Solves each drawing with one stroke along its own guide line, moved into the scene.
 */
import { stroke } from '../../engine';
import { drawings, onStage } from './drawings';

export default (id: string) => ({
  solve: [stroke(drawings[id].line.map(onStage), 0.8)],
  /** A line below it all. */
  tempting: [
    stroke([
      { x: -150, y: -400 },
      { x: 150, y: -400 },
    ]),
  ],
});
