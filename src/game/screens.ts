import { type Picture, type Prefab, resources } from '../engine';

// Each screen is a folder here, named like the last part of its path without "UI" and "View":
// "vipra3/prefabs/ui/add_key/UIAddKey" opens `add-key`.
const screens = import.meta.glob<{ default: Prefab }>('./*/prefab.ts');

function folderOf(path: string): string {
  const name = path.slice(path.lastIndexOf('/') + 1).replace(/^UI|View/g, '');
  return name
    .replace(/([a-z])([A-Z])|([A-Z])([A-Z])(?=[a-z])/g, '$1$3-$2$4')
    .replace('_', '-')
    .toLowerCase();
}

/** What the level runner shows in the place of levels, and what new ones start from, by the id that is asked for. */
const pseudoLevels: Record<string, string> = {
  'kvorm_qev/prefab/level/kvorm_qev_level-100000': 'rating',
  'kvorm_qev/prefab/level/kvorm_qev_level-20000': 'test-level',
  'kvorm_qev/prefab/level/kvorm_qev_level-daub-template': 'daub-template',
  'kvorm_qev/prefab/level/kvorm_qev_level-drawone-template': 'draw-one-template',
  'kvorm_qev/prefab/level/kvorm_qev_level-template': 'level-template',
};

resources.provide('prefab', (path) => {
  const folder = path.startsWith('vipra3/prefabs/') ? folderOf(path) : pseudoLevels[path];
  const load = screens[`./${folder}/prefab.ts`];
  return load ? async () => (await load()).default : null;
});

/** The pictures that screens ask for by path: each folder of them, and how to get one by its name. */
const pictures: Record<string, (name: string) => Promise<Picture | undefined>> = {
  'vipra3/ui/common/': async (name) => (await import('./commonPictures')).commonPictures[name],
  'vipra3/ui/role/': async (id) => (await import('./fans/pictures')).smallFan(id),
  'vipra3/ui/role_big/': async (id) => (await import('./fans/pictures')).largeFan(id),
  'vipra3/ui/role_shadow/': async (id) => (await import('./fans/pictures')).fanShadow(id),
  'vipra3/ui/gamemode/': async (name) => (await import('./modePictures')).modePicture(name),
};

resources.provide('picture', (path) => {
  const folder = Object.keys(pictures).find((each) => path.startsWith(each));
  if (!folder) return null;
  return async () => {
    const picture = await pictures[folder](path.slice(folder.length));
    if (!picture) throw new Error(`There is no picture "${path}".`);
    return picture;
  };
});
