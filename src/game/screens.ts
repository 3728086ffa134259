import { type Prefab, resources } from '../engine';

// Each screen is a folder here, named like the last part of its path without "UI" and "View":
// "vipra3/prefabs/ui/add_key/UIAddKey" opens `add-key`.
const screens = import.meta.glob<{ default: Prefab }>('./*/prefab.ts');

function folderOf(path: string): string {
  const name = path.slice(path.lastIndexOf('/') + 1).replace(/^UI|View/g, '');
  return name
    .replace(/(?<=[a-z])[A-Z]/g, (letter) => `-${letter}`)
    .replace('_', '-')
    .toLowerCase();
}

/** What the level runner shows in the place of levels, by the id it asks for. */
const pseudoLevels: Record<string, string> = {
  'kvorm_qev/prefab/level/kvorm_qev_level-100000': 'rating',
  'kvorm_qev/prefab/level/kvorm_qev_level-20000': 'test-level',
};

resources.provide('prefab', (path) => {
  const folder = path.startsWith('vipra3/prefabs/') ? folderOf(path) : pseudoLevels[path];
  const load = screens[`./${folder}/prefab.ts`];
  return load ? async () => (await load()).default : null;
});

const PICTURES = 'vipra3/ui/common/';

resources.provide('picture', (path) =>
  path.startsWith(PICTURES)
    ? async () => (await import('./commonPictures')).commonPictures[path.slice(PICTURES.length)]
    : null,
);
