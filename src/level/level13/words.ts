/*
 * Holds the texts of level 13, with the question both whole and cut in three.
 */
import type { LevelWords } from '../../language/text';

/**
 * Whoever changes prompt must change the parts too, since together they read the same. In each
 * language the words for the sign have to stand in the middle, because the prefab sets the gap
 * between before and after.
 */
export default {
  // The question in one piece, and the three parts that it is made of.
  prompt: {
    zh: '制作禁止停车的标志牌',
    en: 'Make a No parking sign',
    tw: '製作一個禁止停車標誌牌',
    ja: 'つくろう、駐車禁止の標識',
    ko: '만들어 줘, 주차금지 표지판',
    de: 'Mal ein Parkverbot drauf',
  },
  before: { zh: '制作', en: 'Make a', tw: '製作一個', ja: 'つくろう、', ko: '만들어 줘,', de: 'Mal ein' },
  noParking: {
    zh: '禁止停车',
    en: 'No parking',
    tw: '禁止停車',
    ja: '駐車禁止',
    ko: '주차금지',
    de: 'Parkverbot',
  },
  after: { zh: '的标志牌', en: 'sign', tw: '標誌牌', ja: 'の標識', ko: '표지판', de: 'drauf' },
  win: {
    zh: '说到做到，贴上就灵。',
    en: 'No sooner said than done.',
    tw: '說到做到，貼上就靈。',
    ja: '言葉には力がある。貼れば、なおさら。',
    ko: '말한 대로 이루어졌다.',
    de: 'Gesagt, getan.',
  },
  hint: {
    zh: '牌子上缺几个字。这几个字你已经读过了。',
    en: 'The sign lacks words. You have already read them.',
    tw: '牌子上缺幾個字。這幾個字你已經讀過了。',
    ja: '標識には文字が足りない。その文字、もう読んだはず。',
    ko: '표지판에 글자가 없네. 그 글자는 벌써 읽었잖아.',
    de: 'Dem Schild fehlen Worte. Du hast sie schon gelesen.',
  },
} satisfies LevelWords;
