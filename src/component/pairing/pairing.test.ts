/*
 * Checks when two partners count as laid together and that solving both pairs reports the win a
 * single time. Each test gets a fresh level with four pictures in a row; some set positions
 * directly and let time run, the last one drags.
 */
import { beforeEach, expect, it } from 'vitest';
import { Play } from '../../../test/play';
import { component, drag, engine, find, instantiate, type Node, node, prefab, use } from '../../engine';
import { TouchDraggerBounded } from '../touch-dragger';
import { PairingLevel } from '.';

@component('test-pairing')
class TwoPairs extends PairingLevel {
  pictures: Node[] = [];
  /**
   * Read at each access, so it sees the nodes the level was given and not the empty initial list.
   */
  protected get pairs() {
    const [a, b, c, d] = this.pictures;
    return [
      [a, b],
      [c, d],
    ] as const;
  }
}

let play: Play;
let pictures: Node[];

beforeEach(() => {
  engine.clear();
  engine.openScene(null);
  const described = ['a', 'b', 'c', 'd'].map((name, index) =>
    node(name, { x: index * 100, width: 90, height: 90, with: [use(TouchDraggerBounded)] }),
  );
  const star = node('star', { active: false });
  const right = node('right', { active: false });
  const rules = use(TwoPairs, { pictures: described, star, rightNode: right });
  const root = instantiate(prefab(node('level', { with: [rules] }, [...described, star, right])));
  play = new Play(root);
  find('Canvas')!.add(root);
  pictures = described.map(({ name }) => play.hands.find(name));
});

// All are 90 wide and at one height, so only the sideways shift counts: at 29, 61 of 90 is covered
// and both go; at 30, exactly 60 of 90 is, and both stay.
it.each([
  ['more than two thirds of it', 0, 29, false],
  ['two thirds of it', 0, 30, true],
  ['all of another', 200, 0, true],
])('a picture that covers %s', async (_, at, off, stays) => {
  pictures[1].x = at + off;
  await play.run(1);
  expect([pictures[0].active, pictures[1].active]).toEqual([stays, stays]);
});

it('the last pair solves the level, once', async () => {
  pictures[1].x = pictures[0].x;
  pictures[3].x = pictures[2].x;
  await play.run(5);
  expect(play.log.map(({ name }) => name)).toEqual(['level-won', 'game_success1', 'game_success2']);
});

it('who is laid on somebody else’s partner stays there', async () => {
  await play.perform([drag('c', 'a')]);
  await play.run(1);
  expect(pictures.map(({ x }) => x)).toEqual([0, 100, 0, 300]);
  expect(pictures.map((picture) => picture.active)).toEqual([true, true, true, true]);
});
