/*
 * Holds the texts of the level in six languages; `satisfies` checks their shape against
 * LevelWords. The winning line is a joke retold for each language, not a literal translation.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '谁才是坏人？',
    en: 'Who is the real villain?',
    tw: '誰才是壞人？',
    ja: '本当の悪者はだれ？',
    ko: '진짜 악당은 누구?',
    de: 'Wer ist der wahre Schurke?',
  },
  win: {
    zh: '他说他在光合作用。',
    en: "He says he's a gardener.",
    tw: '他說他在光合作用。',
    ja: '本人は「草です」と供述。',
    ko: '자기는 그냥 풀이었대.',
    de: 'Er sagt, er sei Gärtner.',
  },
  hint: {
    zh: '草不会眨眼。',
    en: "Grass doesn't blink.",
    tw: '草不會眨眼。',
    ja: '草はまばたきしない。',
    ko: '풀은 눈을 깜빡이지 않아.',
    de: 'Gras blinzelt nicht.',
  },
} satisfies LevelWords;
