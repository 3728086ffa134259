/*
 * Holds prompt, win line and hint in six languages. The English and German win lines say five
 * stars, so they have to change together with STARS in prefab.ts.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '找到星星。',
    en: 'Find the stars.',
    tw: '找到星星。',
    ja: '星を見つけて。',
    ko: '별을 찾아 줘.',
    de: 'Finde die Sterne.',
  },
  win: {
    zh: '天上没有，头上有。',
    en: 'None in the sky, five round his head.',
    tw: '天上沒有，頭上有。',
    ja: '空にはなくても、頭の上に。',
    ko: '하늘엔 없고 머리 위에 있다.',
    de: 'Am Himmel keine, um seinen Kopf fünf.',
  },
  hint: {
    zh: '这口锅敲起来应该挺响。',
    en: 'That pot must make a lovely sound.',
    tw: '這口鍋敲起來應該挺響。',
    ja: 'そのお鍋、いい音がしそう。',
    ko: '저 냄비, 두드리면 소리가 좋겠는데.',
    de: 'Der Topf klingt bestimmt schön.',
  },
} satisfies LevelWords;
