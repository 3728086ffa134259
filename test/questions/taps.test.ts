import { expect, it } from 'vitest';
import { isBackdrop } from '../../src/component/gesture';
import { Hands, type Place, touch } from '../../src/engine';
import { answerOf } from '../../src/level/rooms';
import { askedLevels } from '../askedLevels';
import { isGround, seenAt, wholeOf } from '../hands/sight';
import { playLevel } from '../play';

const TAPPED = new Error('The first thing is tapped.');

/** Hands that only tap the first thing that they should have taken. */
class TappingHands extends Hands {
  override async stroke(places: readonly Place[], seconds: number): Promise<void> {
    const point = this.at(places[0]);
    const [seen, taker] = [seenAt(point), touch.takerAt(point)];
    // Swipes and lines across the ground take nothing.
    if (!seen || isGround(wholeOf(seen)) || !taker || isBackdrop(taker)) return super.stroke(places, seconds);
    const place = this.root.toLocal(point);
    await this.down(place);
    await this.wait(0.05);
    await this.up();
    throw TAPPED;
  }
}

it.each(askedLevels())(
  'in level %s a mere tap on what the answer carries is not marked as wrong',
  async (id) => {
    const { solve, isEndless, tapTells } = await answerOf(id);
    if (isEndless || tapTells) return;
    const play = await playLevel(id);
    play.hands = new TappingHands(play.root);
    await play.run(0.5);
    const isTapped = await play.perform(solve).then(
      () => false,
      (problem) => problem === TAPPED,
    );
    if (!isTapped) return;
    await play.run(1);
    expect(play.sounds).not.toContain('wrong');
  },
);
