import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { Drawing, instantiate, type Move, type Node, node, perform } from '../../engine';
import { answerOf } from '../../level/rooms';
import { GhostHands, type Pace, rehearsal } from './ghostHands';
import { StillCopy } from './stillCopy';

it('draws where an answer draws, on the picture alone', async () => {
  const { root } = await playLevel('-46');
  const copy = new StillCopy(root);
  const hand = root.add(instantiate(node('hand')));
  const hands = new GhostHands(copy, hand, rehearsal());
  await perform(hands, (await answerOf('-46')).solve);
  const strokes = [copy.root, root].map(
    (scene) => scene.child('drawPen')?.getComponent(Drawing)?.instructions.length,
  );
  expect(strokes[0]).toBeGreaterThan(20);
  expect(strokes[1]).toBe(0);
});

it('pulls the block of a tower whose outline it touches', async () => {
  const { root } = await playLevel('-647');
  const copy = new StillCopy(root);
  const hands = new GhostHands(copy, root.add(instantiate(node('hand'))), rehearsal());
  await perform(hands, (await answerOf('-647')).solve.slice(0, 1));
  const blocks = copy.root.find('game/blocks')!.children;
  expect(blocks.filter(({ x }) => x !== 0).map(({ name }) => name)).toEqual(['3']);
});

it.each(['-583', '-647'])('keeps nobody waiting for what a picture of level %s never does', async (id) => {
  const { root } = await playLevel(id);
  const pauses: number[] = [];
  const pace = { ...rehearsal(), pause: async (seconds: number) => void pauses.push(seconds) };
  const hands = new GhostHands(new StillCopy(root), root.add(instantiate(node('hand'))), pace);
  await perform(hands, (await answerOf(id)).solve.slice(0, 2));
  expect(pauses.reduce((sum, seconds) => sum + seconds)).toBeLessThan(8);
});

it('brings what lies in the way straight to its place', async () => {
  const play = await playLevel('-68');
  const { solve, tempting = [] } = await answerOf('-68');
  await play.perform(tempting);
  await play.run(1);
  const handsFor = (...rest: [Pace, GhostHands['goals']?]) =>
    new GhostHands(new StillCopy(play.root), play.root.add(instantiate(node('hand'))), ...rest);
  const trial = handsFor(rehearsal());
  await perform(trial, solve);
  let presses = 0;
  const glide = async (_: Node, { scale = 1 }: Partial<Node>) => void (scale < 1 && presses++);
  await perform(handsFor({ ...rehearsal(), glide }, trial.goals), solve);
  // Three lie in each other's places: one of them has to make room.
  expect(presses).toBe(solve.length + 1);
});

it('takes old lines away as a new one would', async () => {
  const play = await playLevel('-886');
  const { solve, tempting } = await answerOf('-886');
  await play.perform(tempting as Move[]);
  const hand = play.root.add(instantiate(node('hand')));
  const hands = new GhostHands(new StillCopy(play.root), hand, rehearsal());
  const shown = () =>
    hands.find('lines').children.filter(({ active, opacity }) => active && opacity > 0).length;
  expect(shown()).toBeGreaterThan(3);
  await perform(hands, solve);
  expect(shown()).toBe(0);
});

it('shows no mark of what was wrong before', async () => {
  const play = await playLevel('-64');
  await play.perform((await answerOf('-64')).tempting as Move[]);
  await play.run(0.5);
  const copy = new StillCopy(play.root);
  expect([play.root, copy.root].map((scene) => scene.find('errorNode')?.active)).toEqual([true, false]);
});
