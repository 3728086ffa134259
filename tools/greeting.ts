import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import * as fontkit from 'fontkit';
import { minifySync, type Plugin, transformWithOxc } from 'vite';
import type { Text } from '../src/language/text.ts';
import texts from '../src/launch/greetingTexts.ts';
import { DANCE, DEPTH, NAME, roomOf, SIZE, WIDTH } from '../src/look/nameShape.ts';

/** How far below its middle a letter stands, as the game draws texts. */
const BASELINE = 0.36;

/** The middle of the name on the start screen, below the upper edge. */
const MIDDLE = 197;

/**
 * Writes into the page what greets the player before any of the game's files are there: the name, as the start
 * screen will show it at the same place, and the page's own script.
 */
export function greeting(): Plugin {
  let target: string | string[] | false | undefined;
  return {
    name: 'greeting',
    configResolved(config) {
      target = config.build.target;
    },
    transformIndexHtml: {
      order: 'pre',
      handler: async (html) =>
        html
          .replace('%NAME%', nameOutlines)
          .replace('%LACK%', Object.values(spoken(texts.lack)).join('\n\n'))
          .replace('%ARRIVAL%', await arrival(target || undefined)),
    },
  };
}

/** The greeting speaks the languages that the game chooses by itself. */
const spoken = ({ zh, en, ja }: Text) => ({ zh, en, ja });

/** The page's script, which keeps its names to itself. */
async function arrival(target?: string | string[]): Promise<string> {
  const file = 'src/launch/arrival.ts';
  const words = Object.fromEntries(Object.entries(texts).map(([name, text]) => [name, spoken(text)]));
  const { code } = await transformWithOxc(readFileSync(file, 'utf8'), file, {
    target,
    define: { WORDS: JSON.stringify(words) },
  });
  const alone = `(() => {${code.replace(/^export \{\};$/m, '')}})()`;
  return minifySync(file, alone, { compress: { target } }).code;
}

/** The letters of the name as outlines, round the middle of the name. */
function nameOutlines(): string {
  const file = '@fontsource/fredoka/files/fredoka-latin-600-normal.woff2';
  const font = fontkit.create(readFileSync(createRequire(import.meta.url).resolve(file))) as fontkit.Font;
  const glyphs = [...NAME].map((letter) => font.glyphForCodePoint(letter.codePointAt(0) as number));
  const scale = SIZE / font.unitsPerEm;
  const rooms = glyphs.map(({ advanceWidth }, index) => roomOf(NAME[index], advanceWidth * scale));
  const total = rooms.reduce((sum, room) => sum + room, 0);
  let left = -total / 2;
  const letters = glyphs.map((glyph, index) => {
    const [up, lean] = DANCE[index];
    const x = left + rooms[index] / 2;
    left += rooms[index];
    const outline = relative(
      glyph.path.commands,
      scale,
      -glyph.advanceWidth / 2,
      -BASELINE * font.unitsPerEm,
    );
    const colour = index === NAME.length - 1 ? ' fill="#ffd25e"' : '';
    return `<path${colour} transform="translate(${Math.round(x)} ${-up})rotate(${-lean})" d="${outline}"/>`;
  });
  const scaled = `scale(${Math.min(1, WIDTH / total).toFixed(3)})`;
  const layer = (y: number, colours: string) =>
    `<use href="#name" y="${y}" ${colours} paint-order="stroke"/>`;
  return `<defs><g id="name" transform="${scaled}">${letters.join('')}</g></defs>
${layer(MIDDLE + DEPTH, 'fill="#8f3010" stroke="#8f3010"')}${layer(MIDDLE, 'fill="#fff" stroke="#c94f1d"')}`;
}

const LETTERS: Record<string, string> = {
  moveTo: 'm',
  lineTo: 'l',
  quadraticCurveTo: 'q',
  bezierCurveTo: 'c',
  closePath: 'z',
};

/** An outline in whole units, each point told from the end of the last piece: the shortest that SVG knows. */
function relative(commands: fontkit.PathCommand[], scale: number, shiftX: number, shiftY: number): string {
  let [lastX, lastY, startX, startY] = [0, 0, 0, 0];
  return commands
    .map(({ command, args }) => {
      const places = args.map((value, index) =>
        Math.round((index % 2 === 0 ? value + shiftX : -(value + shiftY)) * scale),
      );
      const steps = places.map((value, index) => value - (index % 2 === 0 ? lastX : lastY));
      if (command === 'closePath') [lastX, lastY] = [startX, startY];
      else [lastX, lastY] = places.slice(-2);
      if (command === 'moveTo') [startX, startY] = places;
      return LETTERS[command] + steps.join(' ').replaceAll(' -', '-');
    })
    .join('');
}
