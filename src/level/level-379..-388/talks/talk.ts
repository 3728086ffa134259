import type { ChatStep } from '../../../config';
import type { LanguageCode, Text } from '../../../language/text';

/** A chat with somebody. */
export interface Talk {
  goal: Text;
  /** What the right lines have in common. */
  hint: Text;
  partner: Text;
  /** The player's picture and the other one's. */
  faces: readonly [player: string, partner: string];
  /** What the other one begins with; without it the player begins. */
  opening?: readonly number[];
  /** The first line's number; the others follow. */
  first: number;
  /** The lines in every language, one below the other. `{3}` is the third emoji. */
  script: Readonly<Record<LanguageCode, string>>;
  steps: readonly ChatStep[];
  /** What the player sends besides, by the line that was picked. */
  more?: Readonly<Record<number, readonly number[]>>;
  /** What the result says, unless the last step has a closing line. */
  win?: Text;
}

const EMOJI = /\s*\{(\d+)\}\s*/g;

/** In languages that part their words, an emoji stands apart, too. */
const linesOf = (script: string, gap = ''): string[] =>
  script
    .trim()
    .split('\n')
    .map((line) => line.replace(EMOJI, `${gap}<img src='icon$1'/>${gap}`).trim());

/** The lines of a talk by their numbers. */
export function linesIn({ first, script }: Talk): Map<number, Text> {
  const [zh, tw, ja] = [script.zh, script.tw, script.ja].map((each) => linesOf(each));
  const [en, ko, de] = [script.en, script.ko, script.de].map((each) => linesOf(each, ' '));
  return new Map(
    zh.map((line, index) => [
      first + index,
      { zh: line, en: en[index], tw: tw[index], ja: ja[index], ko: ko[index], de: de[index] },
    ]),
  );
}
