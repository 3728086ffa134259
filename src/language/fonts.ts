import { Cfg, rows } from '../config';
import type { Font } from '../look/letters';

/** The fonts that the `Font` table counts from 0. */
const fonts: readonly Font[] = ['ZCOOL KuaiLe', 'Mochiy Pop One', 'Huninn', 'Fredoka'];

Cfg.Font.initByMap(rows([{ id: 1, zh: 0, en: 3, ja: 1, tw: 2 }]));

/** For languages that the table leaves out. */
const others: Record<string, Font> = { ko: 'Jua', de: 'Fredoka' };

export function fontOf(language: string): Font {
  const places = Cfg.Font.get(1) as unknown as Record<string, number | undefined>;
  return fonts[places[language] ?? -1] ?? others[language] ?? fonts[0];
}
