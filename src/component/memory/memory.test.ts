/*
 * Turns cards of level -138 by their faces and checks which faces still lie open once pairs have
 * vanished and surplus cards have been closed.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { Sprite, tap, wait } from '../../engine';
import { Level_138 } from '.';

/** Turns cards one after the other, by their faces, and tells the faces that lie open in the end. */
async function open(faces: readonly number[]): Promise<number[]> {
  const play = await playLevel('-138');
  const { boardArr, boardSp, centerContent } = play.root.get(Level_138);
  // A copy, because found cards leave the children, and the indices must go on matching
  // `boardArr`.
  const cards = [...centerContent.children];
  const left = cards.map((card, index) => ({ card, face: boardArr[index] }));
  for (const face of faces) {
    const index = left.findIndex((each) => each.face === face);
    // Judging takes 0.5 seconds and a pair's fading 0.4 more, so each turn is over before the
    // next.
    await play.perform([tap(left.splice(index, 1)[0].card), wait(1)]);
  }
  const isOpen = (index: number) => cards[index].isValid && cards[index].get(Sprite).frame !== boardSp;
  return boardArr.filter((_, index) => isOpen(index));
}

it.each([
  ['two that differ stay', [0, 1], [0, 1]],
  ['a third one closes all', [0, 1, 2], []],
  ['a pair goes, and the one beside it stays', [0, 1, 1], [0]],
  ['after a pair, the next one closes only the earlier one', [0, 1, 1, 2], [2]],
])('of open cards, %s', async (_, faces, left) => {
  // In the last case the second 1 still counts: 0, 1 and 2 make three, but closing stops at that
  // 1, so 2 stays open.
  expect(await open(faces)).toEqual(left);
});
