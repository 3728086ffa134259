import { expect, it } from 'vitest';
import { isBackdrop } from '../../src/component/gesture';
import {
  add,
  contains,
  distance,
  Hands,
  middleOf,
  type Node,
  normalized,
  type Place,
  type Point,
  replaceHost,
  scaled,
  screen,
  subtract,
  touch,
  vec,
} from '../../src/engine';
import { answerOf } from '../../src/level/rooms';
import { askedLevels } from '../askedLevels';
import { dice, SEED } from '../dice';
import { isGround, seenAt, wholeOf } from '../hands/sight';
import { type Play, playLevel } from '../play';
import { thingsOf } from '../things';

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
  const { solve, isEndless, tapTells } = await answerOf(id);
  if (isEndless || tapTells) return;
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

/** How many things of a level are carried aside, at most, and how far. */
const [CARRIED, ASIDE] = [3, 110];
/** Who trembles, and what lies at the edge of its area, moves less than this. */
const NEAR = 15;

/** Where a thing is in the end, if it is still to be seen, and how often something was marked as wrong. */
interface Outcome {
  place: Point | null;
  marks: number;
}

const areAlike = (one: Outcome, other: Outcome): boolean =>
  one.marks === other.marks &&
  (one.place && other.place ? distance(one.place, other.place) < NEAR : one.place === other.place);

async function freshPlay(id: string): Promise<Play> {
  replaceHost({ random: dice(SEED) });
  const play = await playLevel(id);
  await play.run(0.5);
  return play;
}

/** Carries a thing aside and lets it go. Then it is tapped, on its way and where it lies, or as much time passes. */
async function carryAside(id: string, from: Point, isTapped: boolean, way: Point): Promise<Outcome | null> {
  const play = await freshPlay(id);
  const thing = touch.takerAt(play.root.toWorld(from));
  if (!thing) return null;
  const stood = middleOf(thing);
  let isCarried = way.x === 0 && way.y === 0;
  await play.perform([
    async (hands) => {
      if (!isCarried) {
        await hands.down(from);
        for (let step = 1; step <= 15; step++) await hands.move(add(from, scaled(way, step / 15)));
        isCarried = distance(middleOf(thing), stood) > ASIDE / 2;
        await hands.up();
      }
      for (const pause of [0.03, 1.2]) {
        await hands.wait(pause);
        const spot = hands.root.toLocal(middleOf(thing));
        const taps = isTapped && touch.takerAt(middleOf(thing)) === thing;
        // No finger lies quite still.
        await (taps ? hands.stroke([spot, add(spot, vec(1, -1)), spot], 0.05) : hands.wait(0.05));
      }
      await hands.wait(2);
    },
  ]);
  const isOver = ['level-won', 'level-lost', 'onRestartBtn'].some((name) => play.happened(name));
  if (!isCarried || isOver) return null;
  const marks = play.sounds.filter((sound) => sound === 'wrong').length;
  const place = middleOf(thing);
  const isSeen = thing.activeInHierarchy && contains({ x: 0, y: 0, ...screen }, place);
  return { place: isSeen ? place : null, marks };
}

/** There a piece that is caught on its way home belongs where it was caught. */
const KEPT_BY_A_TAP = '-993';

it.each(askedLevels().filter((id) => id !== KEPT_BY_A_TAP))(
  'in level %s a mere tap keeps nothing from getting home, and moves nothing that lies elsewhere',
  async (id) => {
    const { isEndless } = await answerOf(id);
    if (isEndless) return;
    const changed: string[] = [];
    let asked = 0;
    for (const [{ name }, place] of thingsOf(await freshPlay(id))) {
      const way = scaled(normalized(subtract(vec(0, -100), place)), ASIDE);
      const left = asked < CARRIED && (await carryAside(id, place, false, way));
      if (!left) continue;
      asked++;
      const tapped = await carryAside(id, place, true, way);
      if (tapped && areAlike(tapped, left)) continue;
      // Suspects are marked wherever somebody taps them, and a sheep walks on.
      const [untouched, answering] = [
        await carryAside(id, place, false, vec()),
        await carryAside(id, place, true, vec()),
      ];
      if (untouched && answering && areAlike(untouched, answering)) changed.push(name);
    }
    expect(changed).toEqual([]);
  },
);
