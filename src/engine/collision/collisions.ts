import { onReset, onStep } from '../engine';
import { guarded } from '../errors';
import { type Box, intersects } from '../geometry';
import { OnDemand } from '../onDemand';
import { stillness } from '../stillness';
import { Body, type Collider, colliders, type Shape } from './collider';
import { groups } from './groups';
import { boxOf, hull, overlaps } from './overlap';

type Hook = 'onCollisionEnter' | 'onCollisionStay' | 'onCollisionExit';

/** A collider for as long as it stays switched on. */
interface Party {
  collider: Collider;
  spell: number;
  /** Whether its node's scripts know of the meeting. */
  knows: boolean;
}

type Meeting = readonly [Party, Party];

interface Tested {
  collider: Collider;
  spell: number;
  shape: Shape;
  /** With the way since the last pass, for a swept one. */
  area: Shape;
  box: Box;
}

let meetings = new Map<string, Meeting>();
let last = new Map<Collider, Tested>();

const passes = new OnDemand();

/**
 * Tells the scripts of two nodes that their colliders overlap: `onCollisionEnter`, `onCollisionStay` and
 * `onCollisionExit`, each given the other collider and the own one.
 */
export const collisions = {
  get enabled(): boolean {
    return passes.isOn;
  },
  /** Runs until the user dies. */
  runFor: (user: object) => passes.runFor(user),
  /** Kept for those who ask; draws nothing. */
  debugDraw: false,
};

onReset(() => {
  passes.stop();
  collisions.debugDraw = false;
});

onStep('collisions', () => {
  if (stillness.place) return;
  if (collisions.enabled) pass();
  else if (last.size > 0) [meetings, last] = [new Map(), new Map()];
});

/** First all enters and stays, then all exits. */
function pass(): void {
  const tested = [...colliders].flatMap(prepared);
  last = new Map(tested.map((each) => [each.collider, each]));
  const before = meetings;
  const now = overlapping(tested, before);
  meetings = new Map(now);
  for (const [key, meeting] of now) {
    const isKnown = before.has(key);
    // Who was switched off earlier in this pass meets nobody new.
    if (!isKnown && !meeting.every(isOn)) meetings.delete(key);
    else tell(meeting, isKnown ? 'onCollisionStay' : 'onCollisionEnter');
  }
  for (const [key, meeting] of before) if (!meetings.has(key)) tell(meeting, 'onCollisionExit');
}

/** The shape of a collider in this pass; none when physics tests it. */
function prepared(collider: Collider): Tested[] {
  const shape = collider.node.getComponent(Body) ? null : collider.worldShape;
  if (!shape) return [];
  const { spell } = collider;
  const earlier = collider.swept ? last.get(collider) : null;
  const area = earlier?.spell === spell ? hull(earlier.shape, shape) : shape;
  return [{ collider, spell, shape, area, box: boxOf(area) }];
}

function overlapping(tested: readonly Tested[], known: ReadonlyMap<string, Meeting>): [string, Meeting][] {
  const found: [string, Meeting][] = [];
  for (let i = 0; i < tested.length; i++) {
    for (let j = i + 1; j < tested.length; j++) {
      const [a, b] = [tested[i], tested[j]];
      if (!intersects(a.box, b.box) || !canMeet(a.collider, b.collider) || !overlaps(a.area, b.area))
        continue;
      const key = `${a.collider.id}.${a.spell} ${b.collider.id}.${b.spell}`;
      found.push([key, known.get(key) ?? [partyOf(a), partyOf(b)]]);
    }
  }
  return found;
}

const canMeet = ({ node: a }: Collider, { node: b }: Collider) => a !== b && groups.meet(a.group, b.group);

const partyOf = ({ collider, spell }: Tested): Party => ({ collider, spell, knows: false });

const isOn = ({ collider, spell }: Party) => collider.isRunning && collider.spell === spell;

function tell(meeting: Meeting, hook: Hook): void {
  const isExit = hook === 'onCollisionExit';
  for (const [own, other] of [meeting, [meeting[1], meeting[0]]]) {
    if (!isOn(own) || !(isExit ? own.knows : isOn(other))) continue;
    own.knows = true;
    for (const script of own.collider.node.components as readonly any[]) {
      if (!script[hook] || !script.isValid) continue;
      guarded(() => script[hook](other.collider, own.collider), hook, script);
    }
  }
}
