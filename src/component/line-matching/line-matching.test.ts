/*
 * Plays whole levels with simulated touches and checks what the board has joined or whether the
 * level reports success. A short notation is turned into taps and strokes, which a level that has
 * been started performs in order. Tests of the outcome repeat such a text for all the numbers and
 * wait for the success event; those of the rules read the board's lines after a few moves instead.
 */
import { expect, it } from 'vitest';
import { dice } from '../../../test/dice';
import { type Play, playLevel } from '../../../test/play';
import { type Move, replaceHost, stroke, tap } from '../../engine';
import { LineMatching2, pairAnswer } from '.';

/** Between the first two rows and all columns. */
const AIR = { x: 115, y: 95 };
/**
 * A letter in front, as in "s0", is the card's whole name; a digit is its row, so "01" becomes the
 * path "0/1".
 */
const nameOf = (key: string) => (key[0] > '9' ? key : `${key[0]}/${key[1]}`);
/**
 * "00 10>20" taps the first card of the first row, and leads from the second row's first card to the third's; "00>" lets
 * go in the air.
 */
const moves = (text: string): Move[] =>
  text.split(' ').map((move) => {
    // "00>" splits into "00" and an empty part, which stands for the point between the rows.
    const places = move.split('>').map((key) => (key ? nameOf(key) : AIR));
    return places.length === 1 ? tap(places[0]) : stroke(places, 0.15 * places.length);
  });

/** Each round is played with all cards that belong together, one after the other. */
const rounds = (numbers: string, texts: readonly string[]): Move[] =>
  texts.flatMap((text) => [...numbers].flatMap((number) => moves(text.replaceAll('?', number))));

// Each further text is a round of its own over all numbers: "in pairs" joins the three upper pairs
// before any third card is added, while "2?>1? 0?" finishes one number before the next.
it.each([
  ['in one stroke', '0?>1?>2?'],
  ['upwards', '2?>1?>0?'],
  ['beginning in the middle', '1?>0?>2?'],
  ['over the middle row to the bottom', '1?>2?>0?'],
  ['by a line, and a tap on the last card', '2?>1? 0?'],
  ['by taps', '0? 1? 2?'],
  ['in pairs, the upper ones first', '0?>1?', '2?>1?'],
  ['in pairs, the lower ones first', '1?>2?', '0?>1?'],
])('three rows are joined %s', async (_, ...texts) => {
  for (let seed = 1; seed <= 6; seed++) {
    // Has to come before the level is played: the board shuffles its cards with host.random as it
    // loads.
    replaceHost({ random: dice(seed) });
    const play = await playLevel('101');
    await play.perform(rounds('012', texts));
    await play.run(1);
    expect(play.happened('game_success1'), `seed ${seed}`).toBe(true);
  }
});

it.each([
  ['by strokes', 's?>o?'],
  ['backwards', 'o?>s?'],
  ['by taps', 's? o?'],
])('two sides are joined %s', async (_, ...texts) => {
  const play = await playLevel('-111');
  await play.perform(rounds('0123', texts));
  await play.run(1);
  expect(play.happened('game_success1')).toBe(true);
});

it('a finger shows the way to a partner until a card is touched', async () => {
  const play = await playLevel('-111');
  const finger = play.hands.find('finger');
  await play.run(1.6);
  expect(finger.distanceTo(play.hands.find('o0'))).toBeLessThan(1);
  await play.perform([tap('s1')]);
  expect(finger.active).toBe(false);
});

/**
 * Finds the board of three rows only; for two sides it yields undefined.
 */
const boardOf = (play: Play) => play.root.getComponentsInChildren(LineMatching2)[0];

// The lines are expected in the board's own order, which shows what was replaced and what was
// appended. With "00-10 01-11" joined, leading 20 to 10 first appends "20"; reaching 10 drops
// "00-10", and its 00 is then taken in, which gives "01-11 00-10-20".
it.each([
  ['a tap joins neighbouring rows only', '00 20', '20'],
  ['a chosen card gives way to another of its row', '00 01', '01'],
  ['a line that is let go in the air leaves its first card chosen', '00>10>20 01> 11', '00-10-20 01-11'],
  ['a line that is let go in the air completes no pair', '00>10 01>11 20>', '00-10 01-11 20'],
  ['a card that a new line reaches takes its whole old one along', '00>10>20 01>10', '01-10'],
  ['the first card that a finger reaches counts', '00>10>11', '00-10'],
  ['a line begins anew at a joined middle card', '00>10 10>20', '10-20'],
  ['a line from a middle card goes on from the chosen one', '00 10>20', '00-10-20'],
  [
    'a line from an outer card joins the pair that it reaches, not the latest',
    '00>10 01>11 20>10',
    '01-11 00-10-20',
  ],
  ['a line that is drawn once more stays whole', '00>10>20 20>10', '00-10-20'],
  ['a line may lead on from a pair to another card', '00>10 20>10>01', '01-10-20'],
  ['a touch beside the chosen card joins the two, wherever the finger goes on to', '10 00>11', '10-00'],
  ['a tap on the middle of a line dissolves it', '00>10>20 10', '10'],
  ['a tap on its end leaves the others joined', '00>10>20 20', '00-10 20'],
  ['a tap completes the latest line that it fits', '00>10 01>11 21 20', '00-10-20 01-11-21'],
  ['a card that completes a line stays in its old one, too', '00>11>22 12>21 00', '00-11-22 00-12-21'],
])('%s', async (_, played, lines) => {
  const play = await playLevel('101');
  await play.perform(moves(played));
  expect(boardOf(play).currentMatchingData.join(' ')).toBe(lines);
});

it.each([
  ['a pair', '20>10 21>11', ['21-11', '00-10-20']],
  ['those that it has just left', '00>10>20', ['00-10-20']],
])('a line joins %s at the far card, too', async (_, played, lines) => {
  const play = await playLevel('101');
  // Leads round the left and the bottom without touching the middle row. Rows 0 and 2 are no
  // neighbours, so 00 may reach 20 only because a pair there, such as "20-10", can be completed by
  // it.
  const roundAll = [
    { x: -350, y: 95 },
    { x: -350, y: -380 },
    { x: 115, y: -380 },
  ];
  await play.perform([...moves(played), stroke(['0/0', ...roundAll, '2/0'], 1)]);
  expect(boardOf(play).currentMatchingData).toEqual(lines);
});

it('a wrong board is shown in red, cleared, and can be solved then', async () => {
  const play = await playLevel('101');
  const board = boardOf(play);
  // All nine cards lie in lines of three, so the board is full and judged, but no line has a
  // single number throughout.
  await play.perform(moves('00>11>22 01>12>20 02>10>21'));
  expect(board.currentMatchingData).toHaveLength(3);
  await play.run(0.5);
  // Has to come before the board is cleared: afterwards the tap would choose "00", and neither
  // value below would be empty.
  await play.perform([tap('0/0')]);
  await play.run(0.5);
  expect([board.currentMatchingData, board.currentLineData]).toEqual([[], '']);
  await play.perform(rounds('012', ['0?>1?>2?']));
  await play.run(1);
  expect(play.log.filter(({ name }) => name === 'game_success1')).toHaveLength(1);
});

it('on two sides a new line takes the place of the old one', async () => {
  const play = await playLevel('-111');
  // Joins s0 to o1, so that the solution has to part them before each card can find its own
  // partner.
  await play.perform(pairAnswer.tempting.slice(0, 1));
  await play.perform(pairAnswer.solve);
  await play.run(1);
  expect(play.happened('game_success1')).toBe(true);
});
