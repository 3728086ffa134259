// Measures the game's fonts once: `node tools/advances.mjs` after a font was changed.
// Texts are laid out with these figures, so that they break the same way with and without a screen.
import { readFileSync, writeFileSync } from 'node:fs';
import { widthsOf } from './fonts.mjs';

const FONTS = ['zcool-kuaile', 'huninn', 'mochiy-pop-one', 'jua'];
/** What Latin texts need; signs that a font lacks are borrowed from another one. */
const LATIN = [...'äöüßÄÖÜáàâéèêíîóôúñçÉ«»„“”‘’–—…·×÷°€'];

const advances = Object.fromEntries(FONTS.map(measured));
writeFileSync('src/look/letters/advances.json', `${JSON.stringify(advances, null, 2)}\n`);

/** The usual advance of a font, in em, and the characters that have another one. */
function measured(font) {
  const { family } = JSON.parse(readFileSync(`node_modules/@fontsource/${font}/metadata.json`, 'utf8'));
  const widths = widthsOf(font);
  const byWidth = {};
  for (const [character, width] of widths) (byWidth[width.toFixed(2)] ??= []).push(character);
  const [[usual], ...others] = Object.entries(byWidth).sort(([, a], [, b]) => b.length - a.length);
  return [
    family,
    {
      usual: Number(usual),
      others: Object.fromEntries(others.map(([width, characters]) => [width, characters.sort().join('')])),
      lacks: LATIN.filter((character) => !widths.has(character)).join(''),
    },
  ];
}
