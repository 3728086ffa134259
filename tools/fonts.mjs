import { readdirSync, readFileSync } from 'node:fs';
import * as fontkit from 'fontkit';

/** The advance of each character that a font package has in a weight, in em. */
export function widthsOf(font, weight = 400) {
  const folder = `node_modules/@fontsource/${font}/files`;
  const pieces = new RegExp(`-(\\d+|latin|latin-ext)-${weight}-normal\\.woff2$`);
  const found = new Map();
  for (const file of readdirSync(folder).filter((name) => pieces.test(name))) {
    const piece = fontkit.create(readFileSync(`${folder}/${file}`));
    for (const code of piece.characterSet) {
      const { advanceWidth } = piece.glyphForCodePoint(code);
      if (advanceWidth > 0 && code >= 0x20)
        found.set(String.fromCodePoint(code), advanceWidth / piece.unitsPerEm);
    }
  }
  return found;
}
