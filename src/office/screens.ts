/*
 * Teaches the engine's resource loader to find the office's screens and pictures by path. Both
 * providers answer with a function that loads on demand, or with null for a path they don't know.
 * The modules are imported dynamically, so these tables load none of them before one of its paths
 * is asked for.
 */
import { type Picture, type Prefab, resources } from '../engine';
import { ResPath } from '../frame';

/** The screens of the office, by their paths. */
const screens: Record<string, () => Promise<{ default: Prefab }>> = {
  [ResPath.IdleGame]: () => import('./idle-game/prefab'),
  [ResPath.UIIdleGameCommon]: () => import('./idle-common/prefab'),
  [ResPath.UIHome]: () => import('./home/prefab'),
  [ResPath.UIGuide]: () => import('./guide/prefab'),
  [ResPath.UIAdviser]: () => import('./adviser/prefab'),
  [ResPath.UIAim]: () => import('./aim/prefab'),
  [ResPath.UIOffice]: () => import('./office/prefab'),
  [ResPath.UIRankView]: () => import('./rank/prefab'),
  [ResPath.UIOfflineReward]: () => import('./offline-reward/prefab'),
  [ResPath.UIItemReward]: () => import('./item-reward/prefab'),
  [ResPath.UIGlobalMultTips]: () => import('./global-mult-tips/prefab'),
};

resources.provide('prefab', (path) => {
  const load = screens[path];
  return load ? async () => (await load()).default : null;
});

const adviser = async (id: string) => (await import('./art/advisers')).bust(id);
const item = async (name: string) => (await import('./art/items')).itemPicture(name);

/** The pictures that they ask for by path: each folder of them, and how to get one by its name. */
const pictures: Record<string, (name: string) => Promise<Picture | undefined>> = {
  'vipra3/ui/adviser/': adviser,
  'vipra3/ui/adviser_shadow/': async (id) => (await import('./art/advisers')).bustShadow(id),
  'vipra3/ui/item/': item,
  'vipra3/ui/icon/': item,
  'vipra3/ui/richlist/': async (name) => (await import('./art/rivals')).rival(name),
  'vipra3/ui/map/building/': async (id) => (await import('./art/map')).mapHouse(id),
  'vipra3/ui/office/': async (id) => (await import('./art/buildings')).officeBuilding(id),
};

resources.provide('picture', (path) => {
  // What follows the folder is the name: 'vipra3/ui/item/10002' gives `item` the name '10002'. The
  // closing slash in each key matters: without it the adviser folder would also match paths in
  // adviser_shadow, and the first match wins.
  const folder = Object.keys(pictures).find((each) => path.startsWith(each));
  return folder ? () => pictures[folder](path.slice(folder.length)) : null;
});
