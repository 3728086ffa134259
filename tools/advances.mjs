// Measures the game's fonts once: `node tools/advances.mjs` after a font was changed.
// Texts are laid out with these figures, so that they break the same way with and without a screen.
import { readFileSync, writeFileSync } from 'node:fs';
import { widthsOf } from './fonts.mjs';

/** Chinese, Japanese and Korean have these signs of their own, and borrow what they lack. */
const MARKS = [...'·‐‑–—―‘’‚“”„•…'];

const latin = widthsOf('fredoka', 600);
const advances = Object.fromEntries([
  [familyOf('fredoka'), { ...grouped([...latin], 0), lacks: '' }],
  ...['zcool-kuaile', 'huninn', 'mochiy-pop-one', 'jua'].map((font) => {
    const widths = widthsOf(font);
    const own = [...widths].filter(([sign]) => !latin.has(sign) || MARKS.includes(sign));
    return [familyOf(font), { ...grouped(own), lacks: MARKS.filter((sign) => !widths.has(sign)).join('') }];
  }),
]);
writeFileSync('src/look/letters/advances.json', `${JSON.stringify(advances, null, 2)}\n`);

function familyOf(font) {
  return JSON.parse(readFileSync(`node_modules/@fontsource/${font}/metadata.json`, 'utf8')).family;
}

/** The usual advance of some characters, in em, and those that have another one. */
function grouped(widths, usual) {
  const byWidth = {};
  for (const [character, width] of widths) (byWidth[width.toFixed(2)] ??= []).push(character);
  const groups = Object.entries(byWidth).sort(([, a], [, b]) => b.length - a.length);
  const most = usual ?? Number(groups.shift()[0]);
  return {
    usual: most,
    others: Object.fromEntries(groups.map(([width, characters]) => [width, characters.sort().join('')])),
  };
}
