/*
 * Joins a head with its words; target has to match the eight in the prompts.
 */
import { hairLevel } from '../../component/hair-transplant';
import type { LevelScene } from '../../component/level';
import { heads } from './heads';
import wordsOf from './words';

export default (id: string): LevelScene =>
  hairLevel({ ...heads[id], words: wordsOf(id), total: 16, target: 8 });
