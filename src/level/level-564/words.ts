/*
 * Holds the texts of the octopus level in six languages, with the same three entries for each and
 * their shape checked by satisfies.
 */
import type { LevelWords } from '../../language/text';

/**
 * The win line plays on the eight arms of the opponent, so it has to change if the octopus does.
 */
export default {
  prompt: {
    zh: '帮他赢章鱼一局。',
    en: 'Help him beat the octopus.',
    tw: '幫他贏章魚一局。',
    ja: '彼をタコに勝たせて。',
    ko: '그가 문어를 이기게 도와줘.',
    de: 'Hilf ihm, die Krake zu schlagen.',
  },
  win: {
    zh: '八只手，也只能出一个拳。',
    en: 'Eight arms, and still just one guess.',
    tw: '八隻手，也只能出一個拳。',
    ja: '手は八本。出せるのは一つ。',
    ko: '팔이 여덟이어도 내는 건 하나.',
    de: 'Acht Arme und doch nur ein Versuch.',
  },
  hint: {
    zh: '第一局是热身。',
    en: 'The first round is only a warm-up.',
    tw: '第一局是熱身。',
    ja: '一回目は準備運動。',
    ko: '첫 판은 몸풀기.',
    de: 'Die erste Runde ist nur zum Aufwärmen.',
  },
} satisfies LevelWords;
