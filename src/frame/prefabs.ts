/*
 * Tells the engine how to get four prefabs by path. The modules that hold them are imported only
 * when a loader runs, and an unlisted path finds no loader.
 */
import { type Prefab, resources } from '../engine';
import { ResPath } from './resPath';

const image = async (name: 'imgKey' | 'idle_gold' | 'Remind') =>
  (await import('./manager/images')).images[name];

/** What the framework itself shows, by path. */
const prefabs: Record<string, () => Promise<Prefab>> = {
  [ResPath.UIFloatText]: async () => (await import('./floatText/prefab')).default,
  [ResPath.Remind]: () => image('Remind'),
  'vipra3/prefabs/smallpart/imgKey': () => image('imgKey'),
  'vipra3/prefabs/smallpart/idle_gold': () => image('idle_gold'),
};

resources.provide('prefab', (path) => prefabs[path]);
