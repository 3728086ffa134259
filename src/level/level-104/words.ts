/*
 * Gives the task, the closing joke and the hint in six languages. The closing line names the gum
 * outright, while the hint only asks what holds the two together.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '拆散他们！',
    en: 'Get those two apart!',
    tw: '拆散他們！',
    ja: 'あのふたりを引きはなして！',
    ko: '저 둘을 떼어 놔!',
    de: 'Bring die beiden auseinander!',
  },
  win: {
    zh: '有些关系，全靠口香糖。',
    en: 'Some couples are only held together by gum.',
    tw: '有些關係，全靠口香糖。',
    ja: 'ガムだけでつながっていた仲。',
    ko: '껌으로 붙어 있던 사이였네.',
    de: 'Manche Paare hält nur ein Kaugummi zusammen.',
  },
  hint: {
    zh: '他们是被什么粘住的？',
    en: 'What are they stuck together with?',
    tw: '他們是被什麼黏住的？',
    ja: '何でくっついているの？',
    ko: '뭐 때문에 붙어 있을까?',
    de: 'Womit kleben sie aneinander?',
  },
} satisfies LevelWords;
