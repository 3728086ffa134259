import { loadDefaultJapaneseParser, loadDefaultSimplifiedChineseParser } from 'budoux';
import type { Plugin } from 'vite';

/** Chinese and Japanese texts, as they stand in the code. */
const TEXTS = /\b(zh|ja):(\s*)((['"`])(?:\\.|(?!\4).)*\4)/gs;
/** What parts a text, but is none: places for values and pictures, marks, ends of lines. */
const BETWEEN = /(\\.|\$\{[^}]*\}|\{\d+\}|%[ds]|<[^>]*>|['"`]|\n\s*)/;

/** Japanese words that the model cuts to pieces. */
const WHOLE =
  /.おう|くすぐ|の[ぞびど]|のこり|ぐあい|ばあば|もどし|めでたし|はやく|はしと|からま|さがしもの|ぬ[がげ]な?|まばたき|ゆりかご|とめじい/g;
/** Behind these a phrase always ends. */
const PAUSE = /[，。！？、：； ]$/;
/** What belongs to the word before it, and to the one behind it. */
const TAIL = /^([，。！？、：；…”’」』）]|[的了呢吗吧啊呀们着得里上下人])/;
const HEAD = /^([“‘「『（]|[一两三四五六七八九十几每这那哪第不没很太最别])$/;

const parsers = { zh: loadDefaultSimplifiedChineseParser(), ja: loadDefaultJapaneseParser() };

/** A text with a bar between its phrases: they begin where a word does and the model of the language agrees. */
export function phrased(text: string, language: keyof typeof parsers): string {
  const begins = new Set(parsers[language].parseBoundaries(text));
  const whole = [...text.matchAll(WHOLE)];
  const words = [...new Intl.Segmenter(language, { granularity: 'word' }).segment(text)];
  return words
    .map(({ segment, index }, at) => {
      const before = words[at - 1]?.segment ?? '';
      const isWithin = whole.some((word) => word.index < index && index < word.index + word[0].length);
      const isLeaning = segment === ' ' || (segment.length === 1 && TAIL.test(segment)) || HEAD.test(before);
      // The Chinese model sees fewer phrases than there are.
      const isPair = language === 'zh' && segment.length > 1 && before.length > 1;
      const isBegin = begins.has(index) || PAUSE.test(before) || isPair;
      return before && isBegin && !isWithin && !isLeaning ? `|${segment}` : segment;
    })
    .join('');
}

/**
 * Chinese and Japanese have no spaces between their words, and a player's phone knows no words: so every text tells the
 * engine its phrases.
 */
export function phrases(): Plugin {
  return {
    name: 'phrases',
    enforce: 'pre',
    transform(code, id) {
      const place = /\/src\/(.+)\.ts$/.exec(id)?.[1];
      if (!place || place.endsWith('.test')) return null;
      const told = code.replace(TEXTS, (_, language, space, text) => {
        const marked = text
          .split(BETWEEN)
          .map((part: string, at: number) => (at % 2 ? part : phrased(part, language)));
        return `${language}:${space}phrased(${marked.join('')})`;
      });
      if (told === code) return null;
      return `import { phrased } from '${'../'.repeat(place.split('/').length - 1) || './'}engine/lineBreaks';\n${told}`;
    },
  };
}
