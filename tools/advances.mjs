// Measures the game's fonts once: `node tools/advances.mjs` after a font was changed.
// Texts are laid out with these figures, so that they break the same way with and without a screen.
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import * as fontkit from 'fontkit';

const FONTS = ['zcool-kuaile', 'huninn', 'mochiy-pop-one', 'jua'];
/** What Latin texts need; signs that a font lacks are borrowed from another one. */
const LATIN = [...'äöüßÄÖÜáàâéèêíîóôúñçÉ«»„“”‘’–—…·×÷°€'];

const advances = Object.fromEntries(FONTS.map(measured));
writeFileSync('src/look/letters/advances.json', `${JSON.stringify(advances, null, 2)}\n`);

/** The usual advance of a font, in em, and the characters that have another one. */
function measured(font) {
  const folder = `node_modules/@fontsource/${font}`;
  const { family } = JSON.parse(readFileSync(`${folder}/metadata.json`, 'utf8'));
  const byWidth = {};
  for (const [character, width] of widths(`${folder}/files`)) (byWidth[width] ??= []).push(character);
  const [[usual], ...others] = Object.entries(byWidth).sort(([, a], [, b]) => b.length - a.length);
  const known = new Set(Object.values(byWidth).flat());
  return [
    family,
    {
      usual: Number(usual),
      others: Object.fromEntries(others.map(([width, characters]) => [width, characters.sort().join('')])),
      lacks: LATIN.filter((character) => !known.has(character)).join(''),
    },
  ];
}

function widths(folder) {
  const found = new Map();
  for (const file of readdirSync(folder).filter((name) => /-(\d+|latin)-400-normal\.woff2$/.test(name))) {
    const font = fontkit.create(readFileSync(`${folder}/${file}`));
    for (const code of font.characterSet) {
      const { advanceWidth } = font.glyphForCodePoint(code);
      if (advanceWidth > 0 && code >= 0x20)
        found.set(String.fromCodePoint(code), (advanceWidth / font.unitsPerEm).toFixed(2));
    }
  }
  return found;
}
