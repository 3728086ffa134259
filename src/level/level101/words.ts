/*
 * Asks for food and home in one prompt, as a chain runs through both. The hint comes from the
 * line-matching component, so a change there shows here too.
 */
import lineMatchingWords from '../../component/line-matching/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '连一连：谁吃什么，住哪里？',
    en: 'Draw lines: who eats what, and lives where?',
    tw: '連一連：誰吃什麼，住哪裡？',
    ja: '線でつなごう。だれが何を食べて、どこに住む？',
    ko: '선으로 이어 봐. 누가 뭘 먹고 어디에 살까?',
    de: 'Zieh Linien: Wer frisst was und wohnt wo?',
  },
  win: {
    zh: '大家都吃饱回家了。',
    en: 'Everybody is fed and back home.',
    tw: '大家都吃飽回家了。',
    ja: 'みんな満腹で帰宅。',
    ko: '다들 배불리 먹고 집에 갔어.',
    de: 'Alle sind satt und zu Hause.',
  },
  hint: lineMatchingWords.rows,
} satisfies LevelWords;
