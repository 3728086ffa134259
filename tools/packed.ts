import { writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import type { Plugin, Rolldown } from 'vite';

const [brotli, gzipped] = [promisify(brotliCompress), promisify(gzip)];
/** The most would take twice as long and save nothing. */
const QUALITY = { params: { [constants.BROTLI_PARAM_QUALITY]: 10 } };

/** Puts packed copies beside the texts of a build, for whoever serves it. Fonts and pictures are packed by nature. */
export function packed(): Plugin {
  return {
    name: 'packed',
    apply: 'build',
    async writeBundle({ dir = '' }, bundle) {
      const pack = async (file: Rolldown.OutputAsset | Rolldown.OutputChunk) => {
        const path = join(dir, file.fileName);
        const text = file.type === 'chunk' ? file.code : file.source;
        await writeFile(`${path}.br`, await brotli(text, QUALITY));
        await writeFile(`${path}.gz`, await gzipped(text));
      };
      const isText = ({ fileName }: { fileName: string }) => /\.(html|js|css|svg|json|txt)$/.test(fileName);
      await Promise.all(Object.values(bundle).filter(isText).map(pack));
    },
  };
}
