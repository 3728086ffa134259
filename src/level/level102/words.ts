/*
 * Holds the prompt and the closing line of a matching sheet in six languages. The hint is borrowed
 * from the words shared by line-matching sheets, so a change there shows here too.
 */
import lineMatchingWords from '../../component/line-matching/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '看、听、闻，怎么连？',
    en: 'Seen, heard or smelled? Join them.',
    tw: '看、聽、聞，怎麼連？',
    ja: '見る、聞く、かぐ。つなごう。',
    ko: '보고, 듣고, 맡고. 이어 봐.',
    de: 'Sehen, hören, riechen: Verbinde.',
  },
  win: {
    zh: '最后那个，不闻也知道。',
    en: "You needn't sniff to know the last one.",
    tw: '最後那個，不聞也知道。',
    ja: '最後のは、かがなくてもわかる。',
    ko: '마지막 건 안 맡아도 알아.',
    de: 'Beim Letzten reicht ein Atemzug.',
  },
  hint: lineMatchingWords.rows,
} satisfies LevelWords;
