import { existsSync, readdirSync, readFileSync } from 'node:fs';
import type { Plugin } from 'vite';

interface Work {
  version: string;
  license: string;
  /** It serves the work on the game, and isn't part of it. */
  dev?: true;
}

const HEAD = `This game contains works of others, each of which stands below with its licence. Many of its pictures are those
of Noto Emoji by Google, which @iconify-json/noto holds; its fonts come from the packages of @fontsource.
What the game doesn't use of a work is left out, and what it uses is packed, fitted together and in places mended.
`;
const LINE = '-'.repeat(80);

/** Writes `licences.txt` beside the game: all packages that it is made of, its pictures and its fonts. */
export function licences(): Plugin {
  return {
    name: 'licences',
    apply: 'build',
    generateBundle() {
      const { packages } = JSON.parse(readFileSync('package-lock.json', 'utf8'));
      const works = Object.entries<Work>(packages).filter(
        // Types are for the compiler alone.
        ([folder, { dev }]) => folder && !dev && !/\btypes\b/.test(folder),
      );
      const parts = works.map(([folder, { version, license }]) => {
        const name = folder.replace(/.*node_modules\//, '');
        return `${LINE}\n${name} ${version} (${license})\n${LINE}\n\n${textOf(folder, license)}\n`;
      });
      // The first sign tells browsers how the others are written.
      this.emitFile({
        type: 'asset',
        fileName: 'licences.txt',
        source: `\uFEFF${[HEAD, ...parts].join('\n')}`,
      });
    },
  };
}

/** What a package says in a file of its own or at the end of its readme; else the text that all such licences share. */
function textOf(folder: string, license: string): string {
  const fileLike = (name: RegExp) => {
    const file = readdirSync(folder).find((file) => name.test(file));
    return file && readFileSync(`${folder}/${file}`, 'utf8').replaceAll('\r', '').trim();
  };
  const own =
    fileLike(/^licen[cs]e/i) ?? /\n#+ Licen[cs]e\s+(.{500,})/is.exec(fileLike(/^readme/i) ?? '')?.[1];
  if (own) return own;
  const shared = `tools/licences/${license}.txt`;
  if (!existsSync(shared))
    throw new Error(`${folder} has no licence text: ${shared} may hold the one it names.`);
  return `It names this licence without its text, which is:\n${readFileSync(shared, 'utf8').trimEnd()}`;
}
