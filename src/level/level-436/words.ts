/*
 * Holds the texts of the scarf level in six languages. The prompt comes from the shared
 * loose-thread words; the win line and the hint are its own.
 */
import looseThreadWords from '../../component/loose-thread/words';
import type { LevelWords } from '../../language/text';

/**
 * `satisfies` checks the shape against `LevelWords` but keeps the exact type of the object.
 */
export default {
  prompt: looseThreadWords.unseen,
  win: {
    zh: '这条围巾，奶奶织了十一年。',
    en: 'It took her gran eleven years to knit.',
    tw: '這條圍巾，奶奶織了十一年。',
    ja: 'おばあちゃんが11年かけて編んだマフラー。',
    ko: '할머니가 11년 동안 뜬 목도리였다.',
    de: 'Ihre Oma hat elf Jahre daran gestrickt.',
  },
  hint: {
    zh: '见感叹号停手，她看完再扯。',
    en: 'Hands off from the "!" until she has looked.',
    tw: '見驚嘆號停手，她看完再扯。',
    ja: '「！」で離し、見終わるまで待とう。',
    ko: '"!"엔 손 떼고, 돌아본 뒤 또 당겨.',
    de: 'Ab dem „!“ Finger weg, bis sie geguckt hat.',
  },
} satisfies LevelWords;
