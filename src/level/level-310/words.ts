/*
 * Holds the texts of the office level in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The loud one in the hint and the bang in the win line both mean the balloon meeting the pushpin.
 */
export default {
  prompt: {
    zh: '什么能让它消失？',
    en: 'What makes it go away?',
    tw: '什麼能讓它消失？',
    ja: '何をすれば消える？',
    ko: '무엇으로 없앨 수 있을까?',
    de: 'Womit geht das weg?',
  },
  win: {
    zh: '砰！办公室安静了。',
    en: 'Bang! Now the office is quiet.',
    tw: '砰！辦公室安靜了。',
    ja: 'パン！オフィスが静かになった。',
    ko: '펑! 사무실이 조용해졌다.',
    de: 'Peng! Jetzt ist Ruhe im Büro.',
  },
  hint: {
    zh: '有一个会很响。',
    en: 'One of them will be loud.',
    tw: '有一個會很響。',
    ja: 'ひとつは大きな音がする。',
    ko: '하나는 시끄러울걸.',
    de: 'Eins davon wird laut.',
  },
} satisfies LevelWords;
