/*
 * Holds the task, the winning line and the hint of the neon level, each in six languages. The
 * compiler checks the table against LevelWords, while the object keeps its own inferred keys.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '修补霓虹灯。',
    en: 'Mend the neon sign.',
    tw: '修補霓虹燈。',
    ja: 'ネオンを直して。',
    ko: '네온사인을 고쳐 줘.',
    de: 'Reparier die Leuchtschrift.',
  },
  win: {
    zh: '猫咖营业了，猫还在睡。',
    en: 'The cat café is open. The cat is asleep.',
    tw: '貓咖營業了，貓還在睡。',
    ja: '猫カフェ開店。猫は寝ている。',
    ko: '고양이 카페 영업 시작. 고양이는 자는 중.',
    de: 'Das Katzencafé hat auf. Die Katze schläft.',
  },
  hint: {
    zh: '这只猫少了什么？',
    en: 'What is this cat missing?',
    tw: '這隻貓少了什麼？',
    ja: 'この猫に足りないものは？',
    ko: '이 고양이에게 없는 건?',
    de: 'Was fehlt dieser Katze?',
  },
} satisfies LevelWords;
