import { engine, events, find, instantiate, Node, type Prefab, replaceHost, resources } from './engine';
import { type Letters, openPage, type Painter } from './engine/paint';
import { Language } from './language';
import { fontFamily, lettersFor } from './look/letters';
import { openHost } from './platform/openHost';

const letters: Letters = {
  fontFamily: () => fontFamily(Language.instance.font),
  lettersFor: (text) => lettersFor(text, Language.instance.font),
};

/** What tools see of the running game. */
export interface Play {
  /** Resolves when the screen shows what was asked for, with all its pictures. */
  ready: Promise<void>;
  /** Plays what solves the level that is open. */
  answer(): Promise<void>;
  engine: typeof engine;
  painter: Painter;
}

/** The runner shows its level so much above the middle. */
const LEVEL_RISE = 80;

async function start(): Promise<void> {
  // A browser that a tool drives draws without a graphics card: every sixth picture will do.
  const isDriven = import.meta.env.DEV && navigator.webdriver;
  const { painter } = await openPage(letters, isDriven ? 6 : 1);
  await openHost();
  const asked = new URLSearchParams(location.search);
  const language = asked.get('lang');
  if (import.meta.env.DEV && language) replaceHost({ language: () => language });
  Language.instance.init();
  document.documentElement.lang = Language.instance.lan;
  const [level, demo] = [asked.get('level'), asked.get('demo')];
  if (import.meta.env.DEV && demo) await openDemo(demo);
  else if (level) await openLevel(level);
  else await openGame(painter, asked);
  const play: Play = { ready: painter.settled(), answer: () => answer(level ?? '-163'), engine, painter };
  Object.assign(window, { play });
}

async function openGame(painter: Painter, asked: URLSearchParams): Promise<void> {
  const { launch } = await import('./launch');
  const { Screenshot } = await import('./frame');
  Screenshot.take = (part) => painter.capture(part);
  await launch();
  if (import.meta.env.DEV && (asked.has('scene') || asked.has('screen'))) {
    const { visit } = await import('./launch/visit');
    await visit(asked);
  }
}

async function openDemo(name: string): Promise<void> {
  const scenes = import.meta.glob<{ scene: Prefab }>('../test/scenes/*.ts');
  engine.openScene((await scenes[`../test/scenes/${name}.ts`]()).scene);
}

async function openLevel(id: string): Promise<void> {
  await import('./level/rooms');
  const prefab = await resources.load<Prefab>('prefab', `kvorm_qev/prefab/level/kvorm_qev_level${id}`);
  engine.openScene(null);
  const holder = new Node('levelNode');
  holder.y = LEVEL_RISE;
  find('Canvas')?.add(holder).add(instantiate(prefab));
}

/** Plays the answer as fast as the machine can, undrawn, up to the right mark. */
async function answer(id: string): Promise<void> {
  const { Hands, perform } = await import('./engine/hands');
  const { answerOf } = await import('./level/rooms');
  const root = find('Canvas/levelNode')?.child(0);
  if (!root) return;
  const { solve } = await answerOf(id);
  let isSolved = false;
  events.once('game_success1', () => {
    isSolved = true;
  });
  engine.pause();
  let isDone = false;
  const moves = perform(new Hands(root), solve).finally(() => {
    isDone = true;
  });
  moves.catch(() => {});
  const pass = async (seconds: number, isEnough: () => boolean) => {
    for (let steps = seconds * 60; steps > 0 && !isEnough(); steps--) {
      engine.step();
      await new Promise((resolve) => setTimeout(resolve));
    }
  };
  await pass(120, () => isDone);
  await moves;
  await pass(10, () => isSolved);
  await pass(0.6, () => false);
  engine.resume();
}

void start();
