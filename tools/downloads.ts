import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { filesIn } from './files.ts';

const SHARED = 'src/component';
const shared = readdirSync(SHARED);

/** Kinds of puzzle have a scene of their own: each travels with its first level. */
const kinds = new Set(shared.filter((name) => existsSync(`${SHARED}/${name}/scene.ts`)));
/** What needs the physics world or polygons travels with them. */
const solid = new Set(
  shared.filter((name) =>
    filesIn(`${SHARED}/${name}`).some((file) =>
      /engine\/(physics|polygons)'/.test(readFileSync(file, 'utf8')),
    ),
  ),
);

/** The level or the shared piece that a module, or a picture made for one, belongs to. */
function ownerOf(id: string): string {
  const [, code, picture] = /\/src\/(?:component|level)\/([^/]+)\/|^\0picture:.*\?for=(.+)$/.exec(id) ?? [];
  return code ?? picture ?? '';
}

/** What belongs to a level, to a kind of puzzle or to the physics waits until it is played. */
function isForAll(id: string): boolean {
  const owner = ownerOf(id);
  return !owner || (shared.includes(owner) && !kinds.has(owner) && !solid.has(owner));
}

/** What opens by itself: nobody has asked for it, so it must never be missed. */
const unaskedRooms = [
  'src/game/challenge-level',
  'src/game/currency',
  'src/game/effect',
  'src/game/home-btn',
  'src/game/level-video-tip',
  'src/game/oppo-result',
  'src/game/power',
  'src/game/power-no-enough',
  'src/game/result',
  'src/game/result-tt',
  'src/game/share-qq',
];
/** From the start screen to the first puzzle: travels while the start screen is being drawn and looked at. */
export const nextRooms = [
  ...unaskedRooms,
  'src/game/level-select',
  'src/game/level-game',
  'src/game/follow-panel',
  'src/game/role',
  'src/level/level-1',
];
const isNext = (id: string) =>
  id.endsWith('/launch/kestrowl_game1.ts') || nextRooms.some((room) => id.endsWith(`/${room}/prefab.ts`));

/** The office opens by itself what lies on its map and over its rooms. */
const isOffice = (id: string) =>
  /src\/office\/(guide|home|idle-common|idle-game|item-reward|offline-reward)\/prefab\.ts$/.test(id);

/** What players download together. Beside these files each level and each screen is one of its own. */
export const downloads = [
  { name: 'game', tags: ['$initial' as const], priority: 2 },
  { name: 'first-puzzle', test: isNext, priority: 1.9 },
  { name: 'office', test: isOffice, priority: 1.8 },
  { name: 'physics', test: /src\/engine\/physics|node_modules\/planck/, priority: 1.5 },
  { name: 'polygons', test: /polygon-clipping|src\/engine\/polygons/, priority: 1.5 },
  // What screens share comes before the first puzzle; what levels share has to wait.
  { name: 'screens', test: /src\/game\//, minShareCount: 2, priority: 1.2 },
  { name: 'pieces', test: isForAll, minShareCount: 2, priority: 1.1 },
  {
    debugName: 'pieces of a kind',
    name: (id: string) => (solid.has(ownerOf(id)) ? 'solid-pieces' : ownerOf(id)),
    minShareCount: 2,
    priority: 1,
  },
];
