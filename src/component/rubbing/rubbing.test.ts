/*
 * Plays two levels to their win with a single rub on one layer each, then checks that this layer
 * is still active with its `Scratch` enabled, under a parent at full opacity.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { rub, Scratch } from '../../engine';

it.each(['healthy', 'steam'])(
  'what was rubbed free of %s stays as it is, while the rest follows',
  async (name) => {
    const [id, layer] = name === 'healthy' ? ['-3', 'healthy-revealed'] : ['-390', 'steam-layer'];
    const play = await playLevel(id);
    await play.perform([rub(layer)]);
    const shown = play.root.find(`${name}/${layer}`)!;
    expect(play.happened('level-won')).toBe(true);
    expect(shown.get(Scratch).enabled && shown.active).toBe(true);
    expect(shown.parent!.opacity).toBe(255);
  },
);
