/*
 * Runs a single bubble on an emptied scene and reads its revealed text midway through the line and
 * again well after it, counting the calls of `onEnd`.
 */
import { expect, it } from 'vitest';
import { Play } from '../../../test/play';
import { engine, find, instantiate, Label, label, node, prefab, use } from '../../engine';
import { Dialogue } from '.';

it('shows a hidden bubble, says its line to the end, and tells so once', async () => {
  engine.clear();
  engine.openScene(null);
  const line = label('line', '你根本不懂我的感受！', { width: 200, height: 100, size: 40 });
  const bubble = node('bubble', { active: false, with: [use(Dialogue, { label: line.get(Label) })] }, [line]);
  const play = new Play(find('Canvas')!.add(instantiate(prefab(bubble))));
  const text = () => {
    const { lines, revealed } = play.root.child(0)!.get(Label);
    return lines.join('').slice(0, revealed);
  };
  let ends = 0;
  play.root.get(Dialogue).init(() => ends++);
  // Popping up takes 0.2 seconds, which leaves 0.4 of the 0.8 for speaking: about 5 of 10
  // characters.
  await play.run(0.6);
  expect(play.root.active).toBe(true);
  expect(text()).toMatch(/^你根本/);
  expect(text()).not.toContain('！');
  await play.run(3);
  expect(text()).toBe('你根本不懂我的感受！');
  expect(ends).toBe(1);
});
