/*
 * Offers the settings for the calf scenes as functions, so a backdrop is built only when a scene
 * calls for its place. Each returns a backdrop, ground colours and two buried pictures; ink and
 * rock are given only where a place needs its own.
 */
import vase from 'noto:amphora';
import anchor from 'noto:anchor';
import bone from 'noto:bone';
import carrot from 'noto:carrot';
import saucer from 'noto:flying-saucer';
import gem from 'noto:gem-stone';
import boot from 'noto:hiking-boot';
import key from 'noto:old-key';
import dinosaur from 'noto:sauropod';
import snail from 'noto:snail';
import shell from 'noto:spiral-shell';
import worm from 'noto:worm';
import type { Place } from '../../component/calf';
import { beach, desert, forest, meadow, night, snow, space } from '../../look';

/** Where calves get into trouble. */
export const places = {
  // Sets no rock colour, like forest and autumn.
  meadow: (): Place => ({
    backdrop: meadow({ horizon: -180, sun: 'left' }),
    ground: { earth: '#b07d4f', top: '#6dbb4a' },
    buried: [carrot, worm],
  }),
  desert: (): Place => ({
    backdrop: desert({ horizon: -160 }),
    ground: { earth: '#cf8a4e', top: '#f0b566' },
    buried: [vase, bone],
    rock: '#b4755a',
  }),
  snow: (): Place => ({
    backdrop: snow({ horizon: -160 }),
    ground: { earth: '#8fb3cf', top: '#ffffff' },
    buried: [dinosaur, boot],
    rock: '#7e93ab',
  }),
  forest: (): Place => ({
    backdrop: forest({ horizon: -200 }),
    ground: { earth: '#8a6a4a', top: '#4f9a5c' },
    buried: [snail, key],
  }),
  // Sets a pale yellow ink, as moon does, since both backdrops are night or space scenes.
  night: (): Place => ({
    backdrop: night({ horizon: -200, moon: false }),
    ground: { earth: '#4a4672', top: '#5c9a8a' },
    buried: [gem, bone],
    ink: '#ffe28a',
    rock: '#8d8bb5',
  }),
  // Its horizon of -120 is the least negative here, so it cannot simply be swapped with another
  // place's.
  beach: (): Place => ({
    backdrop: beach({ horizon: -120 }),
    ground: { earth: '#d9a866', top: '#ffe9b3' },
    buried: [shell, anchor],
    rock: '#a38f86',
  }),
  // Reuses the meadow backdrop with the same horizon and sun; only grass and sky are recoloured.
  autumn: (): Place => ({
    backdrop: meadow({ horizon: -180, grass: '#e3b04f', sky: '#ffe6c9', sun: 'left' }),
    ground: { earth: '#96603f', top: '#e08a3c' },
    buried: [worm, key],
  }),
  // The space backdrop takes a planet colour and no horizon.
  moon: (): Place => ({
    backdrop: space({ planet: '#5ac8fa' }),
    ground: { earth: '#7d7a9c', top: '#c9c6e3' },
    buried: [saucer, boot],
    ink: '#ffe28a',
    rock: '#a7a3c4',
  }),
};
