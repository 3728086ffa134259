/*
 * Checks that drawn hands can show the answer of a level on a still copy of it. Most tests play a
 * level, make a StillCopy of its tree and let GhostHands perform the answer there; rehearsal as
 * the pace makes that take no time. What a test plays beforehand comes before the copy, so that
 * the hands start from a level already touched.
 */
import { expect, it } from 'vitest';
import { shownIn } from '../../../test/follower';
import { playLevel } from '../../../test/play';
import { Drawing, drag, instantiate, type Move, node, perform, swipe, tap, vec, wait } from '../../engine';
import { answerOf } from '../../level/rooms';
import { GhostHands, rehearsal } from './ghostHands';
import { StillCopy } from './stillCopy';
import { Traces } from './traces';

it('draws where an answer draws, on the picture alone', async () => {
  const { root } = await playLevel('-46');
  const copy = new StillCopy(root);
  const hand = root.add(instantiate(node('hand')));
  const hands = new GhostHands(copy, hand, rehearsal());
  await perform(hands, (await answerOf('-46')).solve);
  const strokes = [copy.root, root].map(
    (scene) => scene.child('drawPen')?.getComponent(Drawing)?.instructions.length,
  );
  // The pen of the copy has the strokes, and that of the played level has none.
  expect(strokes[0]).toBeGreaterThan(20);
  expect(strokes[1]).toBe(0);
});

it.each([
  ['-104', 'stuck'],
  ['-212', 'fighter'],
])('strokes what no finger carries where it stands: %s, %s', async (id, name) => {
  const { root } = await playLevel(id);
  const copy = new StillCopy(root);
  const hands = new GhostHands(copy, root.add(instantiate(node('hand'))), rehearsal());
  const { position } = hands.find(name);
  await perform(hands, (await answerOf(id)).solve);
  expect(hands.find(name).position).toEqual(position);
});

it('pulls the block of a tower whose outline it touches', async () => {
  const { root } = await playLevel('-647');
  const copy = new StillCopy(root);
  const hands = new GhostHands(copy, root.add(instantiate(node('hand'))), rehearsal());
  await perform(hands, (await answerOf('-647')).solve.slice(0, 2));
  const blocks = copy.root.find('game/blocks')!.children;
  // Blocks at rest have an x of 0, so this lists what was pulled: block 3 and none of its
  // neighbours.
  expect(blocks.filter(({ x }) => x !== 0).map(({ name }) => name)).toEqual(['3']);
});

it.each([
  ['-7', 'glow'],
  ['-9', 'window0/part'],
  ['-173', 'cable'],
  ['-237', 'garden'],
  ['-432', 'hand'],
  ['-605', 'knob'],
  ['-605', 'music'],
  ['767', 'pencil'],
])('takes along what goes with a thing in play: %s, %s', async (id, name) => {
  const play = await playLevel(id);
  const hand = play.root.add(instantiate(node('hand')));
  const hands = new GhostHands(new StillCopy(play.root), hand, rehearsal());
  // Once a finger lifts, the rules go on by themselves.
  play.hands.up = async () => {};
  const [move] = (await answerOf(id)).solve;
  await move(hands);
  await play.perform([move]);
  const [shown, played] = [hands, play.hands].map((each) => {
    const { worldPosition, width, angle, scale } = each.find(name);
    return [worldPosition.x, worldPosition.y, width, angle, 100 * scale];
  });
  // A precision of -1 allows a difference below 5: in units for place and width, in degrees for
  // the angle. The scale is taken times 100, so there it means 0.05.
  for (const [index, value] of played.entries()) expect(shown[index]).toBeCloseTo(value, -1);
});

it.each(['-583', '-647'])('keeps nobody waiting for what a picture of level %s never does', async (id) => {
  const { root } = await playLevel(id);
  const pauses: number[] = [];
  // Notes the seconds instead of counting steps. The glide of the rehearsal still calls its own
  // pause, so the time of glides isn't in the sum.
  const pace = { ...rehearsal(), pause: async (seconds: number) => void pauses.push(seconds) };
  const hands = new GhostHands(new StillCopy(root), root.add(instantiate(node('hand'))), pace);
  await perform(hands, (await answerOf(id)).solve.slice(0, 2));
  // Rests between two touches add up to 1 second at most, slowed to 2.2. Without a start value
  // reduce throws on an empty list, so a run that never paused fails too.
  expect(pauses.reduce((sum, seconds) => sum + seconds)).toBeLessThan(8);
});

it.each([
  ['in the places of others', '-68', (await answerOf('-68')).tempting!],
  ['at the edge, with no room for a fingertip', '-126', [drag('crown', { x: 374, y: 0 })]],
  ['with only its other side in view', '-237', [drag('window', { x: -374, y: 155 })]],
])('brings back what was left %s', async (_, id, strayed) => {
  const play = await playLevel(id);
  const { solve } = await answerOf(id);
  await play.perform(strayed);
  await play.run(1);
  // The moves that were shown are played in the level itself, so the win proves that they work and
  // don't just look right.
  await play.perform(await shownIn(play, solve));
  expect(play.happened('level-won')).toBe(true);
});

it('takes old lines away as a new one would', async () => {
  const play = await playLevel('-886');
  const { solve, tempting } = await answerOf('-886');
  await play.perform(tempting as Move[]);
  const hand = play.root.add(instantiate(node('hand')));
  const hands = new GhostHands(new StillCopy(play.root), hand, rehearsal());
  const shown = () =>
    hands.find('lines').children.filter(({ active, opacity }) => active && opacity > 0).length;
  // Makes sure that there are old lines to take away; otherwise the 0 below would prove nothing.
  expect(shown()).toBeGreaterThan(3);
  await perform(hands, solve);
  expect(shown()).toBe(0);
});

it.each([0.1, 1])('draws on a clean picture %f s after a wrong stroke', async (seconds) => {
  const play = await playLevel('767');
  await play.perform([swipe(vec(-200, -250), vec(400, 0))]);
  await play.run(seconds);
  const { pen } = new Traces(new StillCopy(play.root));
  // Both count: on a pen that is still faded, new strokes would be hard to see even with the old
  // ones gone.
  expect([pen?.node.opacity, pen?.instructions]).toEqual([255, []]);
});

it.each<[string, string, boolean, ...Move[]]>([
  ['-168', 'delete', true],
  ['-458', 'roast', true],
  ['-568', 'camp/pizza', false, tap('camp/pizza'), wait(1)],
])(
  'shows what only comes in the course of play, and not what is gone: %s, %s',
  async (id, name, isSeen, ...done) => {
    const play = await playLevel(id);
    await play.run(0.1);
    await play.perform(done);
    const hand = play.root.add(instantiate(node('hand')));
    const hands = new GhostHands(new StillCopy(play.root), hand, rehearsal());
    await perform(hands, (await answerOf(id)).solve);
    const { opacity, scale } = hands.find(name);
    // Either value at 0 hides a thing, so the product is above 0 only if both are.
    expect(opacity * scale > 0).toBe(isSeen);
  },
);

it('shows no mark of what was wrong before', async () => {
  const play = await playLevel('-64');
  await play.perform((await answerOf('-64')).tempting as Move[]);
  await play.run(0.5);
  const copy = new StillCopy(play.root);
  // The mark is still up in the played level, which shows that the copy was made while there was
  // something to leave out.
  expect([play.root, copy.root].map((scene) => scene.find('errorNode')?.active)).toEqual([true, false]);
});
