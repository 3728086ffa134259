/** No line begins with one of these or with a small kana, and none ends with an opening one. */
const CLOSING = /[，。！？、；：）》」』】”’…,.!?;:)\]}%]/;
const SMALL = /[ーぁぃぅぇぉっゃゅょァィゥェォッャュョ]/;
const OPENING = /[（《「『【“‘„([{]/;
/** Behind these a thought ends. */
const PAUSE = /[，。！？、；：…,.!?;:]$/;

const HIRAGANA = /[ぁ-ゟ]/;
const KANA = /[ぁ-ヿ]/;
/** Signs that make words without spaces between them. */
const isWide = (sign: string): boolean => /[\u2e80-\u9fff\uf900-\ufaff\uff00-\uffef]/.test(sign);

/** Whether a line may end between two signs. A Japanese phrase begins where others than hiragana follow them. */
function mayBreak(before: string, after: string, isJapanese: boolean): boolean {
  if (after === ' ' || CLOSING.test(after) || SMALL.test(after) || OPENING.test(before)) return false;
  if (before === ' ') return true;
  if (!isWide(before) && !isWide(after)) return false;
  if (!isJapanese || CLOSING.test(before)) return true;
  return HIRAGANA.test(before) && !/[おご]/.test(before) && !HIRAGANA.test(after);
}

/** What stays together on a line: words with the spaces behind them, single signs of Chinese, phrases of Japanese. */
export function phrasesOf(text: string, isJapanese = KANA.test(text)): string[] {
  const found: string[] = [];
  let before = '';
  for (const sign of text) {
    if (found.length > 0 && !mayBreak(before, sign, isJapanese)) found[found.length - 1] += sign;
    else found.push(sign);
    before = sign;
  }
  return found;
}

/** Joins phrases up to the next pause. */
function clausesOf(phrases: readonly string[]): string[] {
  const found: string[] = [];
  for (const phrase of phrases) {
    const last = found[found.length - 1];
    if (last === undefined || PAUSE.test(last.trimEnd())) found.push(phrase);
    else found[found.length - 1] += phrase;
  }
  return found;
}

type Measure = (text: string) => number;

/** Fills one line after the other. */
function filled(pieces: readonly string[], most: number, widthOf: Measure): string[] {
  const lines: string[] = [];
  let current = '';
  for (const piece of pieces) {
    if (current && widthOf((current + piece).trimEnd()) > most) {
      lines.push(current.trimEnd());
      current = piece;
    } else {
      current += piece;
    }
  }
  return [...lines, current];
}

/** As few lines as a width allows, all about as long: they are as narrow as their number lets them be. */
export function balanced<Line>(most: number, brokenAt: (width: number) => Line[]): Line[] {
  let lines = brokenAt(most);
  // Below half the width there would be more of them, or the same.
  let [tooLittle, enough] = [most / 2, most];
  while (lines.length > 1 && enough - tooLittle > most / 50) {
    const middle = (tooLittle + enough) / 2;
    const narrower = brokenAt(middle);
    if (narrower.length === lines.length) [lines, enough] = [narrower, middle];
    else tooLittle = middle;
  }
  return lines;
}

/** Breaks a text into lines of at most a width: at its pauses if that takes no more lines, else between phrases. */
export function brokenLines(text: string, most: number, widthOf: Measure): string[] {
  if (widthOf(text) <= most) return [text];
  const phrases = phrasesOf(text).flatMap((phrase) =>
    widthOf(phrase.trimEnd()) > most ? phrasesOf(phrase, false) : [phrase],
  );
  const clauses = clausesOf(phrases);
  const canPause =
    clauses.every((clause) => widthOf(clause.trimEnd()) <= most) &&
    filled(clauses, most, widthOf).length === filled(phrases, most, widthOf).length;
  return balanced(most, (width) => filled(canPause ? clauses : phrases, width, widthOf));
}
