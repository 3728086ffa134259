/*
 * Tells the engine's resources how to get scenes and sounds: each name leads to a function that
 * fetches it on demand.
 */
import { type Prefab, resources, type Sound } from '../engine';
import { click } from '../sound/house';

const scenes: Record<string, () => Promise<{ default: Prefab }>> = {
  kestrowl_splash: () => import('./kestrowl_splash'),
  kestrowl_start1: () => import('./kestrowl_start1'),
  kestrowl_game1: () => import('./kestrowl_game1'),
};

/** The sounds that are asked for by path. */
const sounds: Record<string, () => Promise<Sound>> = {
  // Imported above with this module, so a click waits for no download, unlike the tunes.
  button_click: async () => click,
  kvorm_qev_bgmusic: async () => (await import('../sound/tunes')).welcomeTune,
  kvorm_qev_game_bgmusic: async () => (await import('../sound/tunes')).thinkingTune,
};

const SOUNDS = 'vipra3/audios/';

// hasOwn keeps inherited names such as "toString" from passing as scenes.
resources.provide('scene', (name) => {
  const load = Object.hasOwn(scenes, name) ? scenes[name] : null;
  return load && (async () => (await load()).default);
});

// "vipra3/audios/button_click" becomes "button_click".
resources.provide('sound', (path) => (path.startsWith(SOUNDS) ? sounds[path.slice(SOUNDS.length)] : null));
