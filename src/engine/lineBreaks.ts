/** No line begins with one of these or with a small kana, and none ends with an opening one. */
const CLOSING = /[，。！？、；：）》」』】”’…,.!?;:)\]}%]/;
const SMALL = /[ーぁぃぅぇぉっゃゅょァィゥェォッャュョ]/;
const OPENING = /[（《「『【“‘„([{]/;
/** Behind these a thought ends. */
const PAUSE = /[，。！？、；：…,.!?;:]$/;

/** Signs that make words without spaces between them. */
const isWide = (sign: string): boolean => /[\u2e80-\u9fff\uf900-\ufaff\uff00-\uffef]/.test(sign);

/** Whether a line may end between two signs, as far as they tell. */
function mayBreak(before: string, after: string): boolean {
  if (after === ' ' || CLOSING.test(after) || SMALL.test(after) || OPENING.test(before)) return false;
  return before === ' ' || isWide(before) || isWide(after);
}

/** Words with the spaces behind them, and single signs that need none. */
function signsOf(text: string): string[] {
  const found: string[] = [];
  let before = '';
  for (const sign of text) {
    if (found.length > 0 && !mayBreak(before, sign)) found[found.length - 1] += sign;
    else found.push(sign);
    before = sign;
  }
  return found;
}

type Measure = (text: string) => number;

/** The phrases of what is written without spaces, by each stretch up to a pause: rules put texts together. */
const known = new Map<string, string[]>();
const STRETCH = /\(?[^，。！？、：；…(]*[，。！？、：；…”’」』）)\s]*/g;

/** Every Chinese and Japanese text passes here, with bars between its phrases (see tools/phrases.ts), and comes out without. */
export function phrased(marked: string): string {
  for (const part of marked.split(/\s*(?:\n|<[^>]*>|\{\d+\})\s*/)) {
    for (const stretch of part.match(STRETCH)!) {
      const phrases = stretch.split('|').filter(Boolean);
      known.set(phrases.join(''), phrases);
    }
  }
  return marked.replaceAll('|', '');
}

/** The phrases of a stretch that is known, also with numbers in the places for them. */
function phrasesIn(stretch: string): string[] | undefined {
  const numbers = stretch.match(/\d+/g) ?? [];
  const numbered = known.get(stretch.replace(/\d+/g, '%d'));
  return known.get(stretch) ?? numbered?.map((phrase) => phrase.replace(/%d/g, () => numbers.shift()!));
}

/** What stays together on a line, unless it is longer than one. */
export function phrasesOf(text: string, most: number, widthOf: Measure): string[] {
  const phrases = text.match(STRETCH)!.flatMap((stretch) => phrasesIn(stretch) ?? signsOf(stretch));
  return phrases.flatMap((phrase) => (widthOf(phrase.trimEnd()) > most ? signsOf(phrase) : [phrase]));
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
  const phrases = phrasesOf(text, most, widthOf);
  const clauses = clausesOf(phrases);
  const canPause =
    clauses.every((clause) => widthOf(clause.trimEnd()) <= most) &&
    filled(clauses, most, widthOf).length === filled(phrases, most, widthOf).length;
  return balanced(most, (width) => filled(canPause ? clauses : phrases, width, widthOf));
}
