import { writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import type { Plugin } from 'vite';

/** A little less than the most, which takes three times as long and saves nothing. */
const QUALITY = { params: { [constants.BROTLI_PARAM_QUALITY]: 10 } };

const packers = {
  br: (text: string | Uint8Array) => promisify(brotliCompress)(text, QUALITY),
  gz: promisify(gzip),
};

/** Puts packed copies beside the texts of a build, for whoever serves it. Fonts and pictures are packed by nature. */
export function packed(): Plugin {
  return {
    name: 'packed',
    apply: 'build',
    async writeBundle({ dir = '' }, bundle) {
      const texts = Object.values(bundle).filter(({ fileName }) =>
        /\.(html|js|css|svg|json)$/.test(fileName),
      );
      await Promise.all(
        texts.flatMap((file) =>
          Object.entries(packers).map(async ([ending, pack]) =>
            writeFile(
              join(dir, `${file.fileName}.${ending}`),
              await pack(file.type === 'chunk' ? file.code : file.source),
            ),
          ),
        ),
      );
    },
  };
}
