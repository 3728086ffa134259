/*
 * Shares the prompt with the suitcase component and adds a win line and a hint of its own.
 */
import suitcaseWords from '../../component/suitcase/words';
import type { LevelWords } from '../../language/text';

/**
 * The hint gives away the first step of the solution, where v6, the skis, goes in before the rest.
 */
export default {
  prompt: suitcaseWords.prompt,
  win: {
    zh: '滑雪板也进去了。别问怎么进的。',
    en: "The skis are in, too. Don't ask.",
    tw: '滑雪板也進去了。別問怎麼進的。',
    ja: 'スキー板も入った。どうやったかは聞かないで。',
    ko: '스키까지 들어갔다. 비결은 묻지 마.',
    de: 'Sogar die Skier sind drin. Frag nicht.',
  },
  hint: {
    zh: '滑雪板只有一个放法：贴着边。',
    en: 'The skis want a whole side for themselves.',
    tw: '滑雪板只有一個放法：貼著邊。',
    ja: 'スキー板は端にぴったり寄せよう。',
    ko: '스키는 가장자리에 딱 붙여 봐.',
    de: 'Die Skier brauchen eine ganze Seite für sich.',
  },
} satisfies LevelWords;
