import { expect, it } from 'vitest';
import { isBackdrop } from '../../src/component/gesture';
import { levelBars } from '../../src/config';
import { contains, Hands, Node, type Place, type Point, replaceHost, screen, touch } from '../../src/engine';
import { answerOf } from '../../src/level/rooms';
import { askedLevels } from '../askedLevels';
import { dice, SEED } from '../dice';
import { seenAt } from '../hands/sight';
import { type Play, playLevel } from '../play';

/** So many wrong ideas come before the right one. `IDEAS=8 npm test -- deadEnds` tries more. */
const IDEAS = Number(process.env.IDEAS ?? 3);

/** All that can be taken now, and where it lies. */
function things(root: Node): { node: Node; spot: Point }[] {
  const found = new Map<Node, Point>();
  for (let x = 30; x < screen.width; x += 46) {
    for (let y = levelBars.bottom + 30; y < screen.height - levelBars.top; y += 46) {
      const node = touch.takerAt({ x, y });
      if (node?.isInside(root) && node !== root && !isBackdrop(node) && seenAt({ x, y }) && !found.has(node))
        found.set(node, { x, y });
    }
  }
  return [...found].map(([node, spot]) => ({ node, spot }));
}

/** Taps something, or takes it to another thing or anywhere else. */
async function tryIdea(hands: Hands, random: () => number): Promise<void> {
  const all = things(hands.root);
  if (all.length === 0) return;
  const any = () => all[Math.floor(random() * all.length)].spot;
  const from = any();
  const into = random() < 0.5 ? any() : { x: random() * screen.width, y: random() * screen.height };
  const [start, end] = [from, into].map((point) => hands.root.toLocal(point));
  if (random() < 0.4) await hands.stroke([start, start], 0.05);
  else await hands.stroke([start, end], 0.4);
  await hands.wait(0.8);
}

/** Hands that give an answer by what they see now: things have moved, and some lie on others. */
class SeeingHands extends Hands {
  private readonly stood = things(this.root).map(({ node }) => ({
    node,
    box: node.ownBox(),
    place: node.worldPosition,
  }));
  /** The way from where the answer would touch a thing to where this finger does. */
  private grip: Point = { x: 0, y: 0 };

  /** How many things were put aside. */
  private asides = 0;
  /** Where a stroke begins, as the answer names it. */
  private start: Place | null = null;

  override async stroke(places: readonly Place[], seconds: number): Promise<void> {
    this.start = places[0];
    await super.stroke(places, seconds);
  }

  override async down(place: Place, finger = 0): Promise<void> {
    const point = this.at(place);
    const thing = this.thingAt(this.start ?? place, point);
    this.start = null;
    const spot = thing ? await this.spotOn(thing.node, thing.spot) : point;
    const meant = thing?.spot ?? point;
    this.grip = { x: spot.x - meant.x, y: spot.y - meant.y };
    await super.down(this.root.toLocal(spot), finger);
  }

  override move(place: Place, finger = 0): Promise<void> {
    const { x, y } = this.at(place);
    return super.move(this.root.toLocal({ x: x + this.grip.x, y: y + this.grip.y }), finger);
  }

  /** The thing that an answer means, also if it names only the place where that lay. */
  private thingAt(place: Place, point: Point): { node: Node; spot: Point } | null {
    const spot = this.wanted(place);
    if (typeof place === 'string') return { node: this.find(place), spot };
    if (place instanceof Node) return { node: place, spot };
    if ('on' in place) return { node: this.find(place.on), spot };
    const thing = this.stood.find(({ node, box }) => node.activeInHierarchy && contains(box, point));
    const taker = touch.takerAt(point);
    if (!thing || (taker && !isBackdrop(taker))) return null;
    const now = thing.node.worldPosition;
    return {
      node: thing.node,
      spot: { x: point.x + now.x - thing.place.x, y: point.y + now.y - thing.place.y },
    };
  }

  /** Where a thing can be taken. What covers it wholly is put aside first. */
  private async spotOn(node: Node, wanted: Point): Promise<Point> {
    if (!this.canBeTaken(node)) return wanted;
    for (let tries = 0; tries < 4; tries++) {
      const { x, y, width, height } = node.ownBox();
      const shares = [0.5, 0.3, 0.7, 0.1, 0.9];
      const spots = shares.flatMap((up) =>
        shares.map((right) => ({ x: x + right * width, y: y + up * height })),
      );
      const isIts = (spot: Point) => {
        const taker = contains({ x: 0, y: 0, ...screen }, spot) && touch.takerAt(spot);
        return taker && (taker.isInside(node) || node.isInside(taker));
      };
      // On its very edge a finger misses it.
      const free = [wanted, ...spots].find(({ x, y }) => isIts({ x: x - 1, y }) && isIts({ x: x + 1, y }));
      if (free) return free;
      await this.putAside(wanted);
    }
    return wanted;
  }

  /** Some things only lie where another one is taken. */
  private canBeTaken(node: Node): boolean {
    const hears = (each: Node): boolean =>
      Boolean(each.touchListeners || each.touchParts.button) || each.children.some(hears);
    for (let each = node.parent; each && each !== this.root; each = each.parent)
      if (each.touchListeners) return true;
    return hears(node);
  }

  private async putAside(from: Point): Promise<void> {
    const time = this.asides++;
    const into = { x: time % 2 ? 90 : screen.width - 90, y: levelBars.bottom + 80 + 110 * (time % 8) };
    await super.down(this.root.toLocal(from));
    for (let step = 1; step <= 12; step++) {
      const [x, y] = [from.x + ((into.x - from.x) * step) / 12, from.y + ((into.y - from.y) * step) / 12];
      await super.move(this.root.toLocal({ x, y }));
    }
    await this.up();
    await this.wait(0.4);
  }
}

const isOver = (play: Play): boolean =>
  ['game_success1', 'level-lost', 'onRestartBtn'].some((name) => play.happened(name));

async function isSoonOver(play: Play): Promise<boolean> {
  for (let passed = 0; passed < 8 && !isOver(play); passed += 0.25) await play.run(0.25);
  return isOver(play);
}

it.each(askedLevels())('level %s can be won after wrong ideas, or says that it is lost', async (id) => {
  const { solve, isEndless, afresh } = await answerOf(id);
  if (isEndless || afresh) return;
  const random = dice(SEED * 7919 + Number(id));
  replaceHost({ random: dice(SEED) });
  const play = await playLevel(id);
  await play.run(0.5);
  play.hands = new SeeingHands(play.root);
  for (let idea = 0; idea < IDEAS && !isOver(play); idea++)
    await play.perform([(hands) => tryIdea(hands, random)]);
  let error = '';
  // Who has been refused tries again.
  for (let tries = 0; tries < 2 && !isOver(play); tries++) {
    for (const move of solve) {
      try {
        await play.perform([move]);
      } catch (problem) {
        // Some of it may have been done before.
        error = String(problem);
      }
    }
    await isSoonOver(play);
  }
  expect(isOver(play), `won or lost ${error}`).toBe(true);
});
