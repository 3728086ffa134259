import { lettering } from '../src/engine';
import { Language, type LanguageCode } from '../src/language';

/** Puts the game into a language and hears of every text that is laid out, until it is told to end. */
export class ShownTexts {
  private readonly all = new Set<string>();
  private readonly width = lettering.width;

  constructor(language: LanguageCode) {
    Language.instance.lan = language;
    lettering.width = (text, size) => {
      this.all.add(text);
      return this.width(text, size);
    };
  }

  /** Those that can't be read without Chinese: no `words.ts` has them, or their label takes them as they are. */
  get chinese(): string[] {
    const found = [...this.all].filter((text) => /\p{Script=Han}/u.test(text));
    return found.filter((text) => !found.some((other) => other !== text && other.includes(text)));
  }

  end(): void {
    lettering.width = this.width;
    Language.instance.lan = 'zh';
  }
}
