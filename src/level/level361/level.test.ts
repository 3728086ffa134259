/*
 * Checks from both sides how near to the arm the question mark has to be let go.
 */
import { afterEach, expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag } from '../../engine';
import { Language, type LanguageCode } from '../../language';

afterEach(() => {
  Language.instance.lan = 'zh';
});

// The limit is 100 and has to be undercut. Two languages are enough, as the mark has one home for
// Chinese and one for the others.
it.each<[LanguageCode, number, boolean]>([
  ['zh', 99, true],
  ['zh', 101, false],
  ['de', 99, true],
  ['de', 101, false],
])('in %s, the mark let go %i from his arm', async (language, away, isOn) => {
  // Has to come before the level is loaded, because onLoad places the mark by language.
  Language.instance.lan = language;
  const play = await playLevel('361');
  const mark = play.hands.find('question-mark');
  const home = mark.position;
  const { x, y } = play.hands.find('hook');
  await play.perform([drag('question-mark', { x, y: y + away })]);
  await play.run(2);
  expect(play.happened('game_success1')).toBe(isOn);
  if (!isOn) expect(mark.position).toEqual(home);
});
