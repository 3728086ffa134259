/** One text in every language of the game. */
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
  /** A nudge for the stuck, without the answer itself. */
  hint: Text;
  [name: string]: Text;
}
