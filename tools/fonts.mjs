import { readdirSync, readFileSync } from 'node:fs';
import * as fontkit from 'fontkit';

/** The advance of each character that a font package has, in em. */
export function widthsOf(font) {
  const folder = `node_modules/@fontsource/${font}/files`;
  const found = new Map();
  for (const file of readdirSync(folder).filter((name) => /-(\d+|latin)-400-normal\.woff2$/.test(name))) {
    const piece = fontkit.create(readFileSync(`${folder}/${file}`));
    for (const code of piece.characterSet) {
      const { advanceWidth } = piece.glyphForCodePoint(code);
      if (advanceWidth > 0 && code >= 0x20)
        found.set(String.fromCodePoint(code), advanceWidth / piece.unitsPerEm);
    }
  }
  return found;
}
