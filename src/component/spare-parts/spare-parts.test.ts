/*
 * Runs `Level_574_1` in a small scene built by hand, without a level prefab, and checks what
 * happens to a dropped piece.
 */
import { expect, test } from 'vitest';
import { Play } from '../../../test/play';
import { drag, engine, find, instantiate, node, use } from '../../engine';
import { wrongMark } from '../level';
import { LevelTemplate } from '../level-base';
import { Level_574_1 } from '.';

/** A scene that names one piece. */
class OnePiece extends Level_574_1 {
  /**
   * `Level_574_1` itself registers no pieces, so the subclass names the one to carry.
   */
  override onLoad(): void {
    this.addPiece(this.m1!);
  }
}

test('a piece without a task goes home, and is marked wrong', async () => {
  engine.clear();
  engine.openScene(null);
  const piece = node('piece', { x: 50, width: 100, height: 100 });
  const values = { m1: piece };
  const parts = [use(LevelTemplate, { wrongNode: wrongMark }), use(OnePiece, values)];
  const play = new Play(instantiate(node('level', { with: parts }, [piece, wrongMark])));
  find('Canvas')!.add(play.root);
  await play.run(0.1);
  await play.perform([drag('piece', { x: -200, y: -200 })]);
  // The way home takes 0.1 seconds and the mark comes 0.5 after the drop, so both are over by now.
  await play.run(0.7);
  expect(play.root.child('piece')!.position).toEqual({ x: 50, y: 0 });
  expect(play.root.child(wrongMark.name)!.active).toBe(true);
});
