/*
 * Gives the pie fight its task, its closing line and its hint in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint tells who throws but not who is hit, since some pies come back.
 */
export default {
  prompt: {
    zh: '哪个小姐姐获得胜利？',
    en: 'Which of them wins?',
    tw: '哪個女孩會贏？',
    ja: '勝つのはどっち？',
    ko: '누가 이길까?',
    de: 'Wer von beiden gewinnt?',
  },
  win: {
    zh: '奶油归输家，蛋糕归赢家。',
    en: 'The loser gets the cream. The winner gets the cake.',
    tw: '奶油歸輸家，蛋糕歸贏家。',
    ja: '負けた人はクリーム、勝った人はケーキ。',
    ko: '진 사람은 크림, 이긴 사람은 케이크.',
    de: 'Die eine bekommt Sahne ab, die andere Kuchen.',
  },
  hint: {
    zh: '你点谁，谁就扔。',
    en: 'Whoever you tap throws a pie.',
    tw: '你點誰，誰就扔。',
    ja: 'タップされた人がパイを投げる。',
    ko: '누른 사람이 파이를 던져.',
    de: 'Wen du antippst, die wirft.',
  },
} satisfies LevelWords;
