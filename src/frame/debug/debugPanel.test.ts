/*
 * Logs one line, opens a small scene and then drives the panel with simulated touches, reading the
 * results back from its labels.
 */
import { afterEach, expect, test } from 'vitest';
import {
  Drawing,
  engine,
  host,
  Label,
  middleOf,
  type Node,
  node,
  prefab,
  replaceHost,
  touch,
  use,
} from '../../engine';
import { DebugPanel } from './debugPanel';
import { logCollector } from './logCollector';

const restore = replaceHost({ log: () => {} });
afterEach(() => {
  engine.clear();
  restore();
});

const texts = (node: Node): string[] => [
  ...node.getComponents(Label).map((label) => label.string),
  ...node.children.flatMap(texts),
];

test('the panel lists the collected lines, and the scene down to a value', () => {
  logCollector.start();
  host.log('warn', '%c%s%s', 'color:red', '[x] --> ', { a: 1 });
  engine.openScene(prefab(node('scene', {}, [node('mark', { with: [use(Drawing)] })])));
  const panel = DebugPanel.Instance;
  panel.init();
  // The format and the colour are gone; the text's own trailing space and the joining space both
  // stand before the object, hence the ` +`.
  expect(texts(panel.root!).join()).toMatch(/\[x\] --> +\{"a":1\}/);
  const tap = (line: string) => {
    // Compares only the end, because node lines begin with dots for their depth.
    const found = panel.root!.getComponentsInChildren(Label).find((label) => label.string.endsWith(line))!;
    // Both touches hit the same spot, so they count as a tap and not as a drag.
    for (const kind of ['start', 'end'] as const) touch.input(kind, 1, middleOf(found.node));
    engine.step();
  };
  engine.step();
  tap('全部节点');
  engine.step();
  tap('mark');
  tap('Drawing');
  expect(texts(panel.root!)).toContain('lineWidth: 6');
});
