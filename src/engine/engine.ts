import { clock, STEP, timers } from './clock';
import { guarded } from './errors';
import { events } from './events';
import { host } from './host';
import { activate, buryDead, lateUpdateAll, startWaiting, updateAll } from './life';
import { Node } from './node';
import { instantiate, type Prefab } from './prefab';
import { loadSoon, loadWanted } from './resources';
import { screen, settleScreen } from './screen';
import { secondTap } from './secondTap';
import { stillness } from './stillness';
import { touch } from './touch';
import { tweens } from './tween';

/** The places in a step at which facilities such as physics do their share, in this order. */
export type Phase = 'input' | 'clips' | 'physics' | 'collisions' | 'layout';

const shares: Record<Phase, ((dt: number) => void)[]> = {
  input: [],
  clips: [],
  physics: [],
  collisions: [],
  layout: [],
};
const resets: (() => void)[] = [];

/** Gives a facility its place in each step. */
export const onStep = (phase: Phase, share: (dt: number) => void): void => void shares[phase].push(share);

/** Tells what to put back between two levels. */
export const onReset = (reset: () => void): void => void resets.push(reset);

const runPhase = (phase: Phase) => {
  for (const share of shares[phase]) guarded(() => share(STEP), phase);
};

/** At most so many steps are made up for after a slow picture; the rest of the time is dropped. */
const MOST_STEPS = 3;
const STEP_MS = STEP * 1000;
/** A picture that comes this close to one step counts as one, so that motion stays even. */
const EVEN_MS = 1.5;

let frameBefore = 0;
let carried = 0;
let wantedScene: string | null = null;
let kept: Node[] = [];
/** Who holds the game still. */
const pausers = new Set<object>();
const NOBODY = {};

export const engine = {
  /** The root of all that lives. */
  scene: null as Node | null,
  get isPaused(): boolean {
    return pausers.size > 0;
  },

  /** One step of the game, in the order that rules rely on. */
  step(inputsUntil = Number.POSITIVE_INFINITY): void {
    clock.step++;
    clock.time += STEP;
    startWaiting();
    touch.dispatch(inputsUntil);
    runPhase('input');
    startWaiting();
    updateAll(STEP);
    runPhase('clips');
    timers.advance(STEP);
    tweens.advance(STEP);
    runPhase('physics');
    runPhase('collisions');
    startWaiting();
    lateUpdateAll(STEP);
    runPhase('layout');
    buryDead();
  },

  /** Makes up for the time since the last picture; tells whether there is anything new to draw. */
  frame(now: number): boolean {
    const passed = frameBefore ? now - frameBefore : STEP_MS;
    frameBefore = now;
    if (engine.isPaused) {
      // Taps on a game that stands still must not all come true when it goes on.
      touch.forgetNew();
      return false;
    }
    let steps = 1;
    if (Math.abs(passed - STEP_MS) > EVEN_MS) {
      carried += passed;
      steps = Math.floor(carried / STEP_MS);
      carried -= steps * STEP_MS;
    }
    steps = Math.min(steps, MOST_STEPS);
    for (let left = steps - 1; left >= 0; left--) engine.step(now - left * STEP_MS);
    return steps > 0;
  },

  /** Stops the steps until every owner has resumed; the host's clock runs on. */
  pause(owner: object = NOBODY): void {
    pausers.add(owner);
  },
  resume(owner: object = NOBODY): void {
    pausers.delete(owner);
  },

  /** The scene that is on its way, if there is one. */
  get nextScene(): string | null {
    return wantedScene;
  },

  /**
   * Opens a scene by name once the present call is over; two requests at once load one scene.
   * The present one stays until the new one is there.
   */
  async loadScene(name: string): Promise<void> {
    const isAsked = wantedScene === name;
    wantedScene = name;
    const isWanted = () => wantedScene === name;
    const tell = () => {
      if (isWanted()) events.emit('not-loaded', name);
    };
    if (isAsked) return void loadSoon('scene', name).catch(tell);
    const loading = loadWanted<Prefab>('scene', name, isWanted, tell);
    const prefab = await loading.catch((error: Error) => {
      host.log('error', `[engine] scene "${name}" can't be opened →`, error.message);
      return null;
    });
    if (!isWanted()) return;
    wantedScene = null;
    if (prefab) engine.openScene(prefab);
  },

  /** Puts a scene in the place of the present one, of which only kept nodes live on. */
  openScene(prefab: Prefab | null): Node {
    const old = engine.scene;
    for (const node of kept) node.removeFromParent();
    old?.destroy();
    buryDead();
    touch.clear();
    settleScreen();
    const scene = prefab ? instantiate(prefab) : new Node('scene');
    engine.scene = scene;
    touch.useScene(scene);
    const canvas = scene.child('Canvas') ?? scene.add(new Node('Canvas'));
    Object.assign(canvas, {
      x: screen.width / 2,
      y: screen.height / 2,
      width: screen.width,
      height: screen.height,
    });
    if (!canvas.child('Main Camera')) canvas.add(new Node('Main Camera'));
    const keptNow = kept.filter((node) => node.isValid);
    kept = keptNow;
    activate(scene);
    for (const node of keptNow) scene.add(node);
    return scene;
  },

  /** A node that outlives its scene, with its timers and listeners. */
  keep(node: Node): void {
    if (!kept.includes(node)) kept.push(node);
  },

  /** Puts back what a level may have left on, before the next one opens. */
  reset(): void {
    stillness.place = null;
    for (const reset of resets) guarded(reset, 'reset');
  },

  /** Forgets everything: for tests. */
  clear(): void {
    kept = [];
    wantedScene = null;
    pausers.clear();
    engine.scene?.destroy();
    engine.scene = null;
    buryDead();
    engine.reset();
    touch.clear();
    touch.useScene(null);
    secondTap.forget();
    timers.clear();
    tweens.clear();
    events.clear();
  },
};

/** A node by its path from the scene, such as "Canvas/Main Camera". */
export const find = (path: string): Node | null => engine.scene?.find(path) ?? null;

/** A whole number from a to b; the two ends come half as often as the others. */
export const randomNumber = (a: number, b: number): number => a + Math.round(host.random() * (b - a));

/** One of a list, each as likely. */
export const randomOf = <T>(list: readonly T[]): T => list[Math.floor(host.random() * list.length)];
