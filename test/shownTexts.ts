import { lettering } from '../src/engine';
import { Language, type LanguageCode } from '../src/language';

/** Puts the game into a language and hears of every text that a label shows, until it is told to end. */
export class ShownTexts {
  private readonly all = new Set<string>();
  private readonly arrange = lettering.arrange;

  constructor(language: LanguageCode) {
    Language.instance.lan = language;
    lettering.arrange = (text, style, width) => {
      this.all.add(text);
      return this.arrange.call(lettering, text, style, width);
    };
  }

  /** Those that can't be read without Chinese: they have no row in a `words.ts`. */
  get chinese(): string[] {
    return [...this.all].filter((text) => /\p{Script=Han}/u.test(text));
  }

  end(): void {
    lettering.arrange = this.arrange;
    Language.instance.lan = 'zh';
  }
}
