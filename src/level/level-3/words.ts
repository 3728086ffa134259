/*
 * Holds the texts of the lunch box level in six languages. The hint relies on the drawing of the
 * greasy box, where a patch of the first compartment, the doughnut's, already shows what is below.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '吃的健康很重要。',
    en: 'Eating well matters.',
    tw: '吃得健康很重要。',
    ja: '体にいいものを食べよう。',
    ko: '건강하게 먹는 게 중요해.',
    de: 'Gesund essen ist wichtig.',
  },
  win: {
    zh: '妈妈很满意，他不太满意。',
    en: 'Mum is happy. That makes one of them.',
    tw: '媽媽很滿意，他不太滿意。',
    ja: 'ママは大満足。本人は、そうでもない。',
    ko: '엄마는 만족. 본인은 글쎄.',
    de: 'Mama ist zufrieden. Wenigstens eine.',
  },
  hint: {
    zh: '甜甜圈上有一块被蹭掉了，继续蹭。',
    en: 'A bit of the doughnut has rubbed off. Keep rubbing.',
    tw: '甜甜圈上有一塊被蹭掉了，繼續蹭。',
    ja: 'ドーナツがちょっとこすれて落ちている。そのままこすろう。',
    ko: '도넛이 조금 지워졌네. 계속 문질러 봐.',
    de: 'Vom Donut ist schon etwas abgerieben. Reib weiter.',
  },
} satisfies LevelWords;
