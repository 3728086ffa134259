/*
 * Texts of the level in six languages. The win line counts eleven faces, which holds as long as
 * the prefab has twelve feathers and leaves the last one ordinary; a change there has to be
 * carried into every language here.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '逗小美女笑一笑。',
    en: 'Make the young lady laugh.',
    tw: '逗小美女笑一笑。',
    ja: 'お嬢さんを笑わせよう。',
    ko: '아가씨를 웃겨 줘.',
    de: 'Bring die junge Dame zum Lachen.',
  },
  win: {
    zh: '开屏不稀奇，开十一张鬼脸才稀奇。',
    en: 'Any peacock can show off. This one shows eleven funny faces.',
    tw: '開屏不稀奇，開十一張鬼臉才稀奇。',
    ja: '羽を広げるだけじゃない。変顔、十一連発。',
    ko: '꼬리야 누구나 편다. 웃긴 얼굴 열한 개는 아무나 못 한다.',
    de: 'Ein Rad schlägt jeder Pfau. Elf Grimassen schneidet nur einer.',
  },
  hint: {
    zh: '孔雀先生很怕痒。',
    en: 'The peacock is ticklish.',
    tw: '孔雀先生很怕癢。',
    ja: 'クジャクはくすぐりに弱い。',
    ko: '공작은 간지럼을 잘 타.',
    de: 'Der Pfau ist kitzlig.',
  },
} satisfies LevelWords;
