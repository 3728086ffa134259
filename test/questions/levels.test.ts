/*
 * Plays every asked level by its own `solve` list, and then every other list of moves whose name
 * tells an outcome, each in a fresh play. The first test reads the play's log, its sounds and the
 * recorded texts; the second compares win and mark with what the name promises.
 */
import { describe, expect, it, onTestFinished } from 'vitest';
import { Handling } from '../../src/component/gesture';
import { type AnswerNotes, answerOf, OUTCOMES } from '../../src/level/rooms';
import { askedLevels } from '../askedLevels';
import { dice } from '../dice';
import { playLevel } from '../play';
import { tapAbout } from '../restless';
import { ShownTexts } from '../shownTexts';

/** In these one puts Chinese characters together, whatever language one reads. */
const teachesCharacters = (id: string) => (-325 >= +id && +id >= -344) || id === '-231';

/** Seconds from the last move until the win has to be known: no finger gets to a button any sooner. */
const AT_ONCE = 0.4;

/** What an answer holds besides lists with an outcome. */
const OTHERS: Record<'solve' | keyof AnswerNotes, true> = {
  solve: true,
  isEndless: true,
  tapTells: true,
  exact: true,
  anyhow: true,
  undecided: true,
  unshown: true,
  afresh: true,
};

describe.each(askedLevels())('level %s', (id) => {
  it('is won by its answer, and reads well in English', async () => {
    const texts = new ShownTexts('en');
    // Set before the level starts, so that the recorder is ended even if an expectation fails.
    onTestFinished(() => texts.end());
    const play = await playLevel(id);
    const { solve, isEndless, undecided } = await answerOf(id);
    await play.run(0.5);
    await play.perform(solve);
    // Noted before the restless taps: the win is timed from the answer's last move, and only later
    // sounds count.
    const { touched } = play;
    const heard = play.sounds.length;
    if (!isEndless) await tapAbout(play, 5, dice(Number(id)));
    await play.run(4);
    // A few tell twice that they are solved.
    const told = new Set(play.log.map(({ name }) => name).filter((name) => name.startsWith('game_success')));
    // The order counts too: game_success1 has to be logged before game_success2.
    expect([...told], isEndless ? 'nobody wins a toy' : 'the answer wins').toEqual(
      isEndless ? [] : ['game_success1', 'game_success2'],
    );
    const won = play.log.find(({ name }) => name === 'level-won');
    if (won && !undecided)
      expect(won.time - touched, 'whoever leaves after the last move keeps the win').toBeLessThan(AT_ONCE);
    expect(play.sounds.slice(heard), 'after the right answer nothing is wrong').not.toContain('wrong');
    expect(play.root.get(Handling).returning.length, 'what the answer has put away stays').toBe(0);
    if (isEndless) expect(play.sounds.length, 'a toy is heard').toBeGreaterThan(0);
    // Where characters are taught, a single one may stay Chinese, but a text of two or more is
    // still a stray.
    const strays = texts.chinese.filter((text) => !teachesCharacters(id) || text.length > 1);
    expect(strays, 'texts that no words.ts translates').toEqual([]);
  });

  it('tells right from wrong, and both from what is no answer', async () => {
    const answer = await answerOf(id);
    // A misspelt name would otherwise just be skipped by the loop below.
    const unknown = Object.keys(answer).filter((name) => !outcomeOf(name) && !(name in OTHERS));
    expect(unknown, 'names in answer.ts that nobody knows').toEqual([]);
    for (const [name, moves] of Object.entries(answer)) {
      const outcome = outcomeOf(name);
      if (!outcome) continue;
      const play = await playLevel(id);
      await play.run(0.5);
      await play.perform(moves);
      await play.run(8);
      const isMarked = play.sounds.includes('wrong');
      // `isMarked` is compared only where the outcome names it, since toEqual would reject an
      // additional key.
      const came = { wins: play.happened('game_success1'), ...('isMarked' in outcome && { isMarked }) };
      expect(came, `what comes of \`${name}\``).toEqual(outcome);
    }
  });
});

/**
 * The word must not run on in small letters: `wrong` would fit `wrong2` and `wrongPlace`, but not
 * `wrongly`. The first fitting entry counts.
 */
const outcomeOf = (name: string) =>
  Object.entries(OUTCOMES).find(([word]) => new RegExp(`^${word}(?![a-z])`).test(name))?.[1];
