/** The life steps of nodes and components: who is loaded, enabled, started, updated and destroyed, and when. */
import { Change } from './changes';
import { timers } from './clock';
import type { Component, ComponentClass } from './component';
import { guarded } from './errors';
import { events } from './events';
import type { Node } from './node';
import { stillness } from './stillness';
import { tweens } from './tween';

/** How far a component has come in its life. */
export const Stage = { New: 0, Loaded: 1, Started: 2 } as const;

type Hook = 'onLoad' | 'onEnable' | 'start' | 'onDisable' | 'onDestroy';

let updating: Component[] = [];
let lateUpdating: Component[] = [];
let waitingToStart: Component[] = [];
let doomed: Node[] = [];
let removed: Component[] = [];

const isEngineOwn = (component: Component) => (component.constructor as ComponentClass).isEngineOwn === true;

function run(component: Component, hook: Hook): void {
  if (component[hook]) guarded(() => component[hook]?.(), hook, component);
}

function subtree(node: Node, wanted: (node: Node) => boolean, found: Node[] = []): Node[] {
  if (!wanted(node)) return found;
  found.push(node);
  for (const child of node.children) subtree(child, wanted, found);
  return found;
}

// ---- Switching on and off ------------------------------------------------------------------------------

/** Brings a subtree to life: first the engine's own components, then all loads, then all enables. */
export function activate(root: Node): void {
  const nodes = subtree(root, (node) => node.active);
  for (const node of nodes) node.activeInHierarchy = true;
  const all = nodes.flatMap((node) => node.components);
  const scripts = all.filter((component) => !isEngineOwn(component));
  for (const component of all) if (isEngineOwn(component)) settleComponent(component);
  for (const component of scripts) load(component);
  for (const component of scripts) settleComponent(component);
}

export function deactivate(root: Node): void {
  const nodes = subtree(root, (node) => node.activeInHierarchy);
  for (const node of nodes) node.activeInHierarchy = false;
  for (const component of nodes.flatMap((node) => node.components)) settleComponent(component);
}

function load(component: Component): void {
  if (component.stage !== Stage.New || !component.isValid || !component.node.activeInHierarchy) return;
  component.stage = Stage.Loaded;
  run(component, 'onLoad');
}

/** Enables or disables a component as its own switch and its node ask for. */
export function settleComponent(component: Component): void {
  // `onLoad` may switch its own component or node, so what is wanted is asked after it.
  if (component.node.activeInHierarchy) load(component);
  const wanted = component.isValid && component.enabled && component.node.activeInHierarchy;
  if (wanted === component.isRunning) return;
  component.isRunning = wanted;
  if (isEngineOwn(component)) component.node.changed(Change.Look);
  if (!wanted) {
    run(component, 'onDisable');
    return;
  }
  if (component.stage < Stage.Started) waitingToStart.push(component);
  if (component.update && !updating.includes(component)) updating = [...updating, component];
  if (component.lateUpdate && !lateUpdating.includes(component)) lateUpdating = [...lateUpdating, component];
  run(component, 'onEnable');
}

// ---- Adding and removing components --------------------------------------------------------------------

export function addToNode<T extends Component>(node: Node, component: T, values: Partial<T>): void {
  component.node = node;
  node.components = [...node.components, component];
  Object.assign(component, values);
  if (!node.isValid) component.isValid = false;
  else if (node.activeInHierarchy) settleComponent(component);
}

export function removeFromNode(component: Component): void {
  end(component);
  component.node.components = component.node.components.filter((other) => other !== component);
  removed.push(component);
}

/** The part of a component's death that happens at once. */
function end(component: Component): void {
  component.isValid = false;
  settleComponent(component);
  timers.cancel(component);
  events.offOwner(component);
}

/** Ends a subtree at once for all rules; its parent has let it go already. */
export function destroyNode(root: Node): void {
  const nodes = subtree(root, () => true);
  for (const node of nodes) {
    node.isValid = false;
    node.activeInHierarchy = false;
  }
  for (const component of nodes.flatMap((node) => node.components)) end(component);
  for (const node of nodes) {
    tweens.dropDead(node);
    node.offOwner();
  }
  doomed.push(root);
}

// ---- The steps' share ----------------------------------------------------------------------------------

/** Runs `start` of all that appeared since the last time. */
export function startWaiting(): void {
  while (waitingToStart.length > 0) {
    const waiting = waitingToStart;
    waitingToStart = [];
    for (const component of waiting) {
      // What is switched off meanwhile comes back into the queue with its next enable.
      if (!component.isRunning || component.stage === Stage.Started) continue;
      component.stage = Stage.Started;
      run(component, 'start');
    }
  }
}

export function updateAll(dt: number): void {
  updating = eachRunning(updating, 'update', dt);
}

export function lateUpdateAll(dt: number): void {
  lateUpdating = eachRunning(lateUpdating, 'lateUpdate', dt);
}

/** Calls the hook of all running components; returns those that stay in the list. */
function eachRunning(list: Component[], hook: 'update' | 'lateUpdate', dt: number): Component[] {
  for (const component of list) {
    if (component.isRunning && component.stage === Stage.Started && !stillness.holds(component.node))
      guarded(() => component[hook]?.(dt), hook, component);
  }
  const current = hook === 'update' ? updating : lateUpdating;
  return current.some((component) => !component.isRunning)
    ? current.filter((component) => component.isRunning)
    : current;
}

/** Runs `onDestroy` of all that was destroyed in this step. */
export function buryDead(): void {
  while (doomed.length > 0 || removed.length > 0) {
    const nodes = doomed.flatMap((root) => subtree(root, () => true));
    const components = [...removed, ...nodes.flatMap((node) => node.components)];
    doomed = [];
    removed = [];
    for (const component of components) if (component.stage !== Stage.New) run(component, 'onDestroy');
    for (const node of nodes) node.isGone = true;
  }
}

/** How many components hear each step: to see that nothing is left behind. */
export const livingCounts = () => ({ updating: updating.length + lateUpdating.length });
