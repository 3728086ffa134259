import type { Plugin } from 'vite';

/** Where all texts of the game are named. */
const ALL_TEXTS = "'../**/words.ts'";

/**
 * Makes every `words.ts` hand its texts to the dictionary when it is loaded: whoever shows them has them
 * translated, and a level's words come with the level's own download.
 * The texts of the idle office come only with a build that has one.
 */
export function words(): Plugin {
  let hasOffice = true;
  return {
    name: 'words',
    enforce: 'pre',
    configResolved({ command, env }) {
      hasOffice = command === 'serve' || Boolean(env.VITE_OFFICE);
    },
    transform(code, id) {
      if (!hasOffice && id.endsWith('/src/language/wholeTables.ts'))
        return code.replace(ALL_TEXTS, `[${ALL_TEXTS}, '!../office/**']`);
      // The whole table has copies of its own: of what levels take over from their kind, too.
      if (id.endsWith('/words.ts?table')) return code.replaceAll("/words'", "/words.ts?table'");
      const place = /\/src\/(.+)\/words\.ts$/.exec(id)?.[1];
      if (!place) return null;
      if (!code.includes('export default ')) this.error('The texts of a `words.ts` are its default export.');
      const up = '../'.repeat(place.split('/').length);
      return `import { learn } from '${up}language/rooms';
${code.replace('export default ', 'const own = ')}
export default own;
learn('${place}', own);`;
    },
  };
}
