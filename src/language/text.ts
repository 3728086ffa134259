/**
 * One text in every language of the game. It stands in the `words.ts` of the room that shows it, and is found there
 * by itself. A label takes its Chinese and shows the player's language.
 * Each language says it as a witty friend would: short, dry, never word for word. English has straight quotes.
 */
export interface Text {
  /** Simplified Chinese: the text as it stands in scenes and rules, and the key to the others. */
  zh: string;
  en: string;
  /** Traditional Chinese. */
  tw: string;
  ja: string;
  ko: string;
  de: string;
}

/** The languages, as the columns of the `Language` table name them. */
export type LanguageCode = keyof Text;

/** The texts of a level. What its scene shows besides stands under names of its own. */
export interface LevelWords {
  /** The question over the scene. */
  prompt: Text;
  /** What the result says after the win: short, dry, funny. */
  win: Text;
  /**
   * Mostly a hand acts the answer out. Where that has to be seen in motion, somebody has paid for this text: it tells
   * the way, from any moment of the level. Elsewhere a nudge is enough.
   */
  hint: Text;
  [name: string]: Text;
}
