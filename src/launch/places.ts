import { resources, type Sound } from '../engine';

// A scene lies where its screen does, in a file that bears its name: `game/start/kestrowl_start1.ts`.
const scenes = import.meta.glob<{ default: unknown }>(['./kestrowl_*.ts', '../game/*/kestrowl_*.ts']);

/** The sounds that are asked for by path. */
const sounds: Record<string, () => Promise<Sound>> = {
  button_click: async () => (await import('../sound/house')).click,
  kvorm_qev_bgmusic: async () => (await import('../sound/tunes')).welcomeTune,
  kvorm_qev_game_bgmusic: async () => (await import('../sound/tunes')).thinkingTune,
};

const SOUNDS = 'vipra3/audios/';

resources.provide('scene', (name) => {
  const path = Object.keys(scenes).find((path) => path.endsWith(`/${name}.ts`));
  return path ? async () => (await scenes[path]()).default : null;
});

resources.provide('sound', (path) => (path.startsWith(SOUNDS) ? sounds[path.slice(SOUNDS.length)] : null));
