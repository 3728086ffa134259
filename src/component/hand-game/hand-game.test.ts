/*
 * Plays the first two rounds with one and the same hand, and checks the opponent's hand and both
 * costumes.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { tap } from '../../engine';

it.each([
  ['rock', 'scissors', 'paper'],
  ['scissors', 'paper', 'rock'],
  ['paper', 'rock', 'scissors'],
])(
  'whoever plays %s wins the first round against %s and loses the second to %s',
  async (mine, loser, winner) => {
    const play = await playLevel('-376');
    const opponent = () => {
      const shown = play.hands
        .find('girl-hands')
        .children.filter((hand) => hand.active && hand.name !== 'girl-shakes');
      return shown.map(({ name }) => name);
    };
    const isWorn = () => ['cape', 'cap'].map((name) => play.hands.find(name).active);
    // The panel waits 1 second and grows for 0.3.
    await play.run(1.5);
    await play.perform([tap(mine)]);
    // The hands appear 0.8 seconds plus the shake after the tap and go a second later, so this
    // looks in between.
    await play.run(3.2);
    expect(opponent()).toEqual([`girl-${loser}`]);
    await play.run(1.4);
    expect(isWorn()).toEqual([false, true]);
    await play.perform([tap(mine)]);
    await play.run(3.2);
    expect(opponent()).toEqual([`girl-${winner}`]);
    await play.run(1.4);
    expect(isWorn()).toEqual([false, false]);
  },
);
