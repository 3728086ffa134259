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

resources.provide('prefab', (path) => {
  const load = path.startsWith('vipra3/prefabs/') ? screens[`./${folderOf(path)}/prefab.ts`] : null;
  return load ? async () => (await load()).default : null;
});
