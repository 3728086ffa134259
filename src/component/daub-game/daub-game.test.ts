/*
 * Checks painting with tools, partly in whole levels and partly on bare nodes. The level tests
 * play hands through `playLevel` and then read the nodes, the bar and the sounds; the last two
 * clear the engine, build a small level by hand and step it themselves, so that `DaubGame` and
 * `DaubTemplate` are seen without the rules of a real level.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import {
  drag,
  engine,
  events,
  Hands,
  instantiate,
  type Move,
  node,
  rub,
  Sprite,
  stroke,
  tap,
  touch,
  use,
  wait,
} from '../../engine';
import { LevelTemplate } from '../level-base';
import { DaubGame, type DaubGameBase } from './daub-game';
import { DaubTemplate } from './rules';

/**
 * Finds the game by its `daubs` field, whatever class the level has made of it; the cast holds
 * only if no other component on the root has such a field.
 */
const gameOf = (play: Awaited<ReturnType<typeof playLevel>>): DaubGameBase =>
  play.root.components.find((each) => 'daubs' in each) as DaubGameBase;

/** How the wrong tool may be held over the pig. */
const bottleOver: Record<string, readonly Move[]> = {
  'was only tapped': [tap('cream')],
  'has moved elsewhere': [drag('cream', { x: 200, y: -560 })],
  'has moved over the pig': [drag('cream', 'pig')],
};

it.each([
  ['was only tapped', false],
  ['has moved elsewhere', false],
  ['has moved over the pig', true],
] as const)('the wrong tool that %s gets a wrong mark: %s', async (name, isWrong) => {
  const play = await playLevel('-213');
  const home = play.hands.find('cream').position;
  await play.perform(bottleOver[name]);
  await play.run(0.2);
  // Looked at after 0.2 seconds, so the mark has to be up at that moment.
  expect(play.hands.find('errorNode').active).toBe(isWrong);
  // A tool stays where it was put down, unless it was the wrong one.
  const isHome = name !== 'has moved elsewhere';
  // A tap never moved the tool, and a wrong answer sends it back; only the drag to another place
  // leaves it at a new height.
  expect(play.hands.find('cream').position.y === home.y).toBe(isHome);
});

it('a step ends on a full share of the bar, and its tool goes home', async () => {
  const play = await playLevel('-213');
  await play.perform([rub('foam-revealed', 'towel')]);
  // One finished step of two equal shares fills exactly half of the bar.
  expect(play.hands.find('filling').get(Sprite).fillRange).toBe(0.5);
  expect(play.hands.find('skin').active).toBe(true);
  expect(play.hands.find('towel').position).toEqual(gameOf(play).itemOriginPos[0]);
});

it('a cup comes off once, and lets the one behind it be touched', async () => {
  const play = await playLevel('-214');
  const bar = play.hands.find('filling').get(Sprite);
  const first = play.hands.find('cup4').worldPosition;
  // Taken before the first tap, while the cup still stands there, and turned into the root's own
  // coordinates for `tap`.
  const there = play.root.toLocal(first);
  await play.perform([tap('cup4'), wait(0.6), tap(there), tap('cup3')]);
  // Three taps, but only two cups count, so the bar stands at two of eighteen shares.
  expect(bar.fillRange).toBeCloseTo(2 / 18);
});

it('a razor that meets a pompom goes home, and all hair is back; the finger still shaves until it is lifted', async () => {
  const play = await playLevel('-216');
  const game = gameOf(play);
  const shares: number[] = [];
  const hear = game.daubs[0].onDaubCallBack;
  // Notes each share and then passes it on, so the game still reacts as it would without the test.
  game.daubs[0].onDaubCallBack = (point, ratio) => {
    shares.push(ratio);
    hear(point, ratio);
  };
  const { hands } = play;
  // Written as one function because the finger has to stay down between the checks, from the
  // second grip of the razor to `up`.
  await play.perform([
    async () => {
      await stroke(['razor', { x: 245, y: -60 }, { x: 20, y: -60 }])(hands);
      expect(shares.at(-1)).toBeGreaterThan(0.05);
      await hands.down('razor');
      // The first stroke ran at -60; this one leads the razor down to -300, where it meets the
      // pompom.
      for (const y of [-100, -200, -300]) await hands.move({ x: 20, y });
      await hands.wait(0.1);
      expect(hands.find('razor').position).toEqual(game.itemOriginPos[0]);
      await hands.move({ x: 20, y: -150 });
      expect(shares.at(-1)).toBeGreaterThan(0);
      // The share counts from nothing again once the hair is back, so the little shaved since then
      // is less than half of the highest share before.
      expect(shares.at(-1)).toBeLessThan(Math.max(...shares) / 2);
      await hands.up();
    },
  ]);
  expect(game.daubs[0].canDraw).toBe(false);
  expect(play.sounds.filter((name) => name === 'wrong')).toHaveLength(1);
});

it('beside the rules it hears hooks that are put in later, and tells how far a tool has moved', () => {
  engine.clear();
  const scene = engine.openScene(null);
  const tool = node('tool', { x: 100, y: 100, width: 100, height: 100 });
  const base = use(LevelTemplate);
  const made = instantiate(node('level', { with: [base, use(DaubGame, { items: [tool] })] }, [tool]));
  scene.add(made);
  const game = made.get(DaubGame);
  game.gameBase = made.get(LevelTemplate);
  const heard: unknown[] = [];
  game.onItemDragEnd = (index) => void heard.push(index);
  events.on('itemMove', (way) => heard.push(way), game);
  // One step before the first touch lets the components start; the hooks above are in place by
  // then.
  engine.step();
  const place = new Hands(made).at('tool');
  touch.input('start', 0, place);
  touch.input('move', 0, { x: place.x + 30, y: place.y });
  touch.input('end', 0, { x: place.x + 30, y: place.y });
  engine.step();
  // The move is heard before the end of the drag: first the way of 30 points, then index 0 of the
  // only tool.
  expect(heard).toEqual([{ x: 30, y: 0 }, 0]);
  expect(made.child('tool')!.x).toBe(130);
});

it('a template without brushes is solved by itself', () => {
  engine.clear();
  const right = node('right');
  const base = use(LevelTemplate, { rightNode: right });
  const made = instantiate(node('level', { with: [base, use(DaubGame), use(DaubTemplate)] }, [right]));
  engine.openScene(null).add(made);
  const solved: string[] = [];
  events.once('game_success1', () => solved.push('solved'));
  // The success need not come in the first step, so there are 150 for it. `once` hears only the
  // first one, so a second would go unnoticed.
  for (let step = 0; step < 150; step++) engine.step();
  expect(solved).toEqual(['solved']);
});
