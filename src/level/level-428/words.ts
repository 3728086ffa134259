/*
 * Holds the prompt, the line after the win and the hint in six languages; `satisfies` checks them
 * against LevelWords and still keeps the exact keys, so a missing or misspelt entry of a required
 * kind fails to compile.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '帮他放弃垃圾食品。',
    en: 'Help him give up junk food.',
    tw: '幫他放棄垃圾食物。',
    ja: 'ジャンクフードをやめさせよう。',
    ko: '정크 푸드를 끊게 도와줘.',
    de: 'Bring ihn vom Junkfood ab.',
  },
  win: {
    zh: '苹果表示：终于轮到我了。',
    en: 'The apple had almost given up hope.',
    tw: '蘋果表示：終於輪到我了。',
    ja: 'リンゴ「やっと出番だ」',
    ko: '사과: 드디어 내 차례군.',
    de: 'Der Apfel hatte die Hoffnung fast aufgegeben.',
  },
  hint: {
    zh: '他不说话，不是因为害羞。',
    en: "He isn't shy. His mouth is full.",
    tw: '他不說話，不是因為害羞。',
    ja: '無口なのは、照れているからじゃない。',
    ko: '말이 없는 건 수줍어서가 아니야.',
    de: 'Er ist nicht schüchtern. Er hat den Mund voll.',
  },
} satisfies LevelWords;
