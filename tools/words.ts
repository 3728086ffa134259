import type { Plugin } from 'vite';

/**
 * Makes every `words.ts` hand its texts to the dictionary when it is loaded: whoever shows them has them
 * translated, and a level's words come with the level's own download.
 */
export function words(): Plugin {
  return {
    name: 'words',
    enforce: 'pre',
    transform(code, id) {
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
