/*
 * Runs inside the game's page and offers window.endure to the tool that drives it. Levels are
 * loaded through the game's own runner, and some are played through by emitting events. After the
 * tenth and the hundredth the level is closed and what still lives is counted, so a kind that
 * grows between the two counts was not let go.
 */
import { LevelEvent } from '../../src/component/outcome';
import { engine, events } from '../../src/engine';
import { timers } from '../../src/engine/clock';
import { livingCounts } from '../../src/engine/life';
import type { Node } from '../../src/engine/node';
import { world } from '../../src/engine/physics/world';
import { tweens } from '../../src/engine/tween';
import { ResPath } from '../../src/frame';

interface Runner {
  dict: Record<string, Node>;
  loadLevelByInstID(id: string): void;
  destroyLevel(): void;
}

/**
 * Counts the node itself too: a leaf gives 1, a node with two leaves 3.
 */
const nodesIn = (node: Node): number => node.children.reduce((sum, child) => sum + nodesIn(child), 1);

/**
 * Resolves after that many animation frames, or at once for 0.
 */
const pictures = (count: number) =>
  new Promise<void>((resolve) => {
    const next = (left: number) => (left === 0 ? resolve() : requestAnimationFrame(() => next(left - 1)));
    next(count);
  });

/** What lives in the game while no level is open. */
function living(painter: { counts: { textures: number } }) {
  const canvases: HTMLCanvasElement[] = (window as any).fullCanvases();
  // Four bytes a pixel: a canvas of 750 by 1334 takes 4,002,000 bytes, shown as 3.8.
  const bytes = canvases.reduce((sum, { width, height }) => sum + 4 * width * height, 0);
  return {
    nodes: nodesIn(engine.scene!),
    textures: painter.counts.textures,
    canvases: canvases.length,
    'their MB': (bytes / 2 ** 20).toFixed(1),
    bodies: world.getBodyCount(),
    timers: timers.count,
    tweens: tweens.count,
    listeners: events.listenerCount + livingCounts().updating,
  };
}

/** What players do with a level: they buy its hint, begin anew, win, read the result and go on. */
async function playLevel() {
  const { Won, Solved, Finished, Restart } = LevelEvent;
  for (const deed of [ResPath.UITipsView, Restart, Won, Solved, Finished, 'game-next'] as const) {
    (events as any).emit(deed);
    await new Promise((resolve) => setTimeout(resolve, 1500));
  }
}

/** Opens levels one after another and tells what is left behind after ten and after a hundred. */
async function endure(ids: string[]) {
  const { eyes, play } = window as any;
  const runner: Runner = eyes.component('levelNode', 'LevelGameView');
  const counts = [];
  for (let opened = 1; opened <= 100; opened++) {
    // Begins with the second id and wraps around: of 40 ids, the 40th opening takes the first.
    const id = ids[opened % ids.length];
    runner.loadLevelByInstID(id);
    // The level arrives some time after the call, so its node is awaited by name, frame by frame.
    while (!runner.dict.levelNode.children.some(({ name }) => name.endsWith(`level${id}`))) await pictures(1);
    await pictures(5);
    // Plays the 5th, 15th and so on up to the 95th, never one that is counted right afterwards.
    if (opened % 10 === 5) await playLevel();
    if (opened !== 10 && opened !== 100) continue;
    runner.destroyLevel();
    // What still runs when the level closes gets twelve seconds to end, or it would be counted as
    // left behind.
    await new Promise((resolve) => setTimeout(resolve, 12_000));
    counts.push(living(play.painter));
  }
  return counts;
}

Object.assign(window, { endure });
