import { lettering } from '../src/engine';
import { phrasesOf } from '../src/engine/lineBreaks';
import { Language, type LanguageCode } from '../src/language';

/** Puts the game into a language and hears of every text that is laid out, until it is told to end. */
export class ShownTexts {
  private readonly all = new Set<string>();
  /** The lines of each text, as it was laid out last. */
  private readonly lines = new Map<string, string[]>();
  private readonly width = lettering.width;
  private readonly arrange = lettering.arrange;

  constructor(language: LanguageCode) {
    Language.instance.lan = language;
    lettering.width = (text, size) => {
      this.all.add(text);
      return this.width(text, size);
    };
    lettering.arrange = (text, ...how) => {
      const laid = this.arrange.call(lettering, text, ...how);
      this.lines.set(text, laid.lines);
      return laid;
    };
  }

  /** Those that can't be read without Chinese: no `words.ts` has them, or their label takes them as they are. */
  get chinese(): string[] {
    const found = [...this.all].filter((text) => /\p{Script=Han}/u.test(text));
    return found.filter((text) => !found.some((other) => other !== text && other.includes(text)));
  }

  /** Those with a line that ends within a phrase: a bar shows where. */
  get cut(): string[] {
    const signs = (text: string) => text.replaceAll(' ', '').length;
    return [...this.lines].flatMap(([text, lines]) => {
      let read = 0;
      const phrases = text.split('\n').flatMap((line) => phrasesOf(line, 1, () => 0));
      const ends = new Set([0, ...phrases.map((phrase) => (read += signs(phrase)))]);
      read = 0;
      return lines.every((line) => ends.has((read += signs(line)))) ? [] : [lines.join('|')];
    });
  }

  end(): void {
    lettering.width = this.width;
    lettering.arrange = this.arrange;
    Language.instance.lan = 'zh';
  }
}
