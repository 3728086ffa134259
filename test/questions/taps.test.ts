import { expect, it } from 'vitest';
import { isBackdrop } from '../../src/component/gesture';
import { Hands, type Node, type Place, touch } from '../../src/engine';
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

/** So many of an answer's taps are tried. */
const TAPS = 3;

/** Hands that give one of the answer's taps twice, and then go. */
class DoubleTappingHands extends Hands {
  private taps = 0;
  private spot: Place | null = null;

  constructor(
    root: Node,
    private readonly which: number,
  ) {
    super(root);
  }

  override async down(place: Place, finger = 0): Promise<void> {
    this.spot = this.root.toLocal(this.at(place));
    await super.down(place, finger);
  }

  override async move(place: Place, finger = 0): Promise<void> {
    this.spot = null;
    await super.move(place, finger);
  }

  override async up(finger = 0): Promise<void> {
    await super.up(finger);
    const { spot } = this;
    if (!spot || this.taps++ < this.which) return;
    await this.wait(0.3);
    await super.down(spot);
    await this.wait(0.05);
    await super.up();
    throw TAPPED;
  }
}

it.each(askedLevels())('in level %s what was right a moment ago may be tapped once more', async (id) => {
  const { solve, isEndless, afresh } = await answerOf(id);
  if (isEndless || afresh) return;
  for (let which = 0; which < TAPS; which++) {
    const play = await playLevel(id);
    play.hands = new DoubleTappingHands(play.root, which);
    await play.run(0.5);
    const isTapped = await play.perform(solve).then(
      () => false,
      (problem) => problem === TAPPED,
    );
    if (!isTapped) return;
    await play.run(0.9);
    expect(play.sounds, `tap ${which + 1}`).not.toContain('wrong');
  }
});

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
