/*
 * Checks the beauty levels from two sides: single components on bare nodes built here, and whole
 * levels played by simulated strokes. Before each test the engine is cleared, the video counter
 * goes back to zero and the platform's reward video is replaced by a promise that settles at once.
 * The panel tests read `videos`, the badges and the kept keys to see what a choice has cost. Where
 * purchases matter, the tests use level ids of their own, as a kept key would change the badges of
 * a later panel.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { pass } from '../../../test/time';
import {
  add,
  Component,
  engine,
  host,
  instantiate,
  type Move,
  middleOf,
  type Node,
  node,
  Sprite,
  scaled,
  stroke,
  subtract,
  type Touch,
  use,
  vec,
} from '../../engine';
import { Platform } from '../../platform';
import { DaubGameBase } from '../daub-game';
import { DecorateSelect } from './decorate-select';
import { nailSpots } from './hand';
import { ManicureTemplate } from './manicure-template';
import { CreateBubble, PolishingMachine } from './steps';

/**
 * A timer fires after the promise callbacks that are already queued, so the outcome of the
 * replaced video has reached the panel before a test goes on.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve));

let videos = 0;
/**
 * Read at the moment a video is asked for, so a test can switch it after its panel has been built.
 */
let isWatched = true;

beforeEach(() => {
  videos = 0;
  isWatched = true;
  engine.clear();
  Platform.instance.showRewardVideoAd = () => {
    videos++;
    return isWatched ? Promise.resolve() : Promise.reject();
  };
});
afterEach(() => {
  // Drops the instance that carries the replaced method, so that it doesn't outlive the test.
  Platform._instance = null;
});

/** Rules that only note what was taken. */
class Chooser extends Component {
  /**
   * Both setters fill this one list, so it shows what was taken and in which order, but not
   * through which setter.
   */
  taken: string[] = [];
  setColorIndex(index: string): void {
    this.taken.push(index);
  }
  setDecorateIndex(index: string): void {
    this.taken.push(index);
  }
}

/** A panel of a level of its own, as its prefab has it. */
function panelOf(levelID: number, type = 1, videoFlag?: boolean) {
  const [chosen, second, third] = ['chosen', 'second', 'third'].map((name) => node(name));
  const select = use(DecorateSelect, { selectNode: chosen, video2Icon: second, video3Icon: third });
  // The chooser has to be the first component of the panel's parent: the panel reports to
  // `components[0]` there and looks no further.
  const level = instantiate(
    node('level', { with: [use(Chooser)] }, [node('panel', { with: [select] }, [chosen, second, third])]),
  );
  engine.openScene(null).add(level);
  const { taken } = level.get(Chooser);
  const panel = level.child('panel')!.get(DecorateSelect);
  panel.initView(type, levelID, videoFlag);
  // The panel starts at opacity 0, where it ignores taps, and fades in over 0.4 seconds. Half a
  // second sees the fade through.
  pass(0.5);
  const choose = (option: string) => {
    panel.selectHandle({ currentTarget: panel.node } as Touch, option);
    return settled();
  };
  // The badges are read anew at each call, since buying changes them after the panel was made.
  return { panel, taken, choose, badges: () => [panel.video2Icon.active, panel.video3Icon.active] };
}

it('an option is bought with a video once, for its level and its panel', async () => {
  const { taken, choose, badges } = panelOf(-9001);
  expect(badges()).toEqual([true, true]);
  // Not awaited yet: the first tap sets `chooseIndex` to 3 at once, so the tap on 0 meets a choice
  // already under way and returns. One video and one entry are left.
  const first = choose('3');
  // Whatever is tapped while the video is on.
  await Promise.all([first, choose('0')]);
  expect([videos, taken]).toEqual([1, ['3']]);
  // The key joins level, panel type and option, here -9001, 1 and 3. That is why type 0 and level
  // -9002 still show both badges below.
  expect(host.storage.get('id-9001_dec1_video3')).toBe('1');
  expect(panelOf(-9001).badges()).toEqual([true, false]);
  expect(panelOf(-9001, 0).badges()).toEqual([true, true]);
  expect(panelOf(-9002).badges()).toEqual([true, true]);
});

it('a video that pays nothing leaves the choice open', async () => {
  const { taken, choose, badges } = panelOf(-9003);
  isWatched = false;
  await choose('2');
  expect([videos, taken, badges()]).toEqual([1, [], [true, true]]);
  expect(host.storage.get('id-9003_dec1_video2')).toBeFalsy();
  // The rejected video has set `chooseIndex` back to -1, else this tap would be ignored. Option 1
  // has no badge, so the count of videos stays at 1.
  await choose('1');
  expect([videos, taken]).toEqual([1, ['1']]);
});

it('without videos all options are free, and nothing is kept', async () => {
  // With the flag off `initView` hides both badges, although nothing has been bought under their
  // keys.
  const { taken, choose, badges } = panelOf(-9004, 0, false);
  expect(badges()).toEqual([false, false]);
  await choose('2');
  expect([videos, taken]).toEqual([0, ['2']]);
  expect(host.storage.get('id-9004_dec0_video2')).toBeFalsy();
});

it('a template for manicures: a bought colour brings its tool, and the hand is shown in it', async () => {
  const named = (name: string, parts: string[] = []) =>
    node(
      name,
      {},
      parts.map((part) => node(part, { active: false })),
    );
  const colours = ['0', '1', '2', '3'];
  const parts = {
    colorRootNode: named('panel'),
    selectNode: named('chosen'),
    color2_video: named('badge2'),
    color3_video: named('badge3'),
    gameNode: named('game'),
    resultNode: named('result'),
    nailColor: named('nails', colours),
    fingerNode: named('finger'),
    fingerBgNode: named('finger-ground'),
  };
  // Its tips are in the order of the colours, so the tip at index 2 is the one expected for choice
  // '2'. It starts inactive and transparent, which makes the later opacity of 255 proof that it
  // was brought in.
  const tool = node('tool', { active: false, opacity: 0 }, [...named('tips', colours).children]);
  const bar = node('bar', { with: [use(Sprite, { kind: 'filled' })] });
  const pictures = colours.map((name) => node(`colour${name}`, { active: false }));
  const rules = use(ManicureTemplate, {
    ...parts,
    levelID: -9005,
    items: [tool],
    colorImg: pictures,
    progBar: bar.get(Sprite),
  });
  const root = instantiate(
    node('level', { with: [rules] }, [...Object.values(parts), tool, bar, ...pictures]),
  );
  engine.openScene(null).add(root);
  const level = root.get(ManicureTemplate);
  level.selectHandle({ currentTarget: root as Node } as Touch, '2');
  await settled();
  pass(1.6);
  expect(host.storage.get('color2_video_-9005')).toBe('1');
  expect([level.colorRootNode.active, level.items[0].opacity]).toEqual([false, 255]);
  expect(level.items[0].children.map(({ active }) => active)).toEqual([false, false, true, false]);
  level.roleAppear();
  pass(1);
  expect([level.resultNode.scale, level.nailColor.children[2].active]).toEqual([1, true]);
});

it('dust flies only while the machine is at the nail', () => {
  const machine = node('machine', { width: 20, height: 20, x: 100 });
  const nail = node('nail', { width: 40, height: 40 });
  const dust = node('dust');
  const parts = { machineCheckNode: machine, nailCheckNode: nail, particleNode: dust };
  const root = instantiate(node('hand', { with: [use(PolishingMachine, parts)] }, [machine, nail, dust]));
  engine.openScene(null).add(root);
  // The half widths are 10 and 20, so the two boxes overlap while their middles are less than 30
  // apart: at 25 and -25, but not at 100 or -100. The short pass after each move lets the machine
  // notice its new place.
  const seen = [100, 25, -25, -100].map((x) => {
    root.child('machine')!.x = x;
    pass(0.05);
    return root.child('dust')!.active;
  });
  expect(seen).toEqual([false, true, true, false]);
});

it.each(['-280', '-282', '-284'])(
  'in level %s the old polish is off when all nails are clean',
  async (id) => {
    const play = await playLevel(id);
    const level = play.root.components.find((each) => each instanceof DaubGameBase)!;
    const [tool] = level.items;
    // A tool works with its tip, wherever it is held.
    const grip = subtract(play.root.toLocal(middleOf(tool)), tool.position);
    // Sorted from left to right on a copy, because `sort` would reorder the shared list. Each nail
    // gets a zigzag of four points, 22 to either side and 20 lower each time: a nail at (-111,
    // 142) gives (-133, 77), (-89, 57), (-133, 37) and (-89, 17).
    const way = [...nailSpots]
      .sort((one, other) => one.x - other.x)
      .flatMap(({ x, y }) => [-22, 22, -22, 22].map((side, row) => vec(x + side, y - 95 + 30 - 20 * row)))
      .map((point) => add(point, grip));
    await play.perform([stroke([tool, ...way], 7)]);
    expect(level.gameStep).toBe(1);
  },
);

it('soap raises no bubble where there is one already', async () => {
  const play = await playLevel('-293');
  await play.run(0.6);
  // Thirty points, but just two places by turns, so nearly all of the rubbing goes over ground
  // that has been soaped before.
  const way = Array.from({ length: 30 }, (_, index) => vec(index % 2 ? 40 : -40, 20));
  await play.perform([stroke(['soap', ...way], 6)]);
  expect(play.root.getComponentsInChildren(CreateBubble)[0].bubbleRootNode.children.length).toBeLessThan(14);
});

it('two seconds of soap all over a face are enough, also where the phone tells few places of the finger', async () => {
  const play = await playLevel('-293');
  await play.run(0.6);
  const rows = [40, -20, -80, -140, -200, -260].map((y, row) => vec(row % 2 ? 135 : -135, y));
  const rub: Move = async (hands) => {
    await hands.down('soap');
    // Forty places at 0.05 seconds make the two seconds, eight to each of five slanting strokes,
    // which is why six rows are needed. For `told` = 12 the row is 1 and the share 4/8, halfway
    // from (135, -20) to (-135, -80): (0, -50).
    for (let told = 0; told < 40; told++) {
      const row = Math.floor(told / 8);
      await hands.move(add(rows[row], scaled(subtract(rows[row + 1], rows[row]), (told % 8) / 8)));
      await hands.wait(0.05);
    }
    await hands.up();
  };
  await play.perform([rub]);
  expect(play.root.getComponentsInChildren(CreateBubble)[0].isOver).toBe(true);
});
