/*
 * Holds the three texts of this level, the task, the line after the win and the hint, each in six
 * languages. satisfies checks the object against LevelWords and still leaves it its own exact
 * type.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '他好饿，让他吃饱。',
    en: "He's so hungry. Feed him!",
    tw: '他好餓，讓他吃飽。',
    ja: '腹ペコだ。食べさせてあげて。',
    ko: '배고파 죽겠대. 먹여 줘!',
    de: 'Er hat solchen Hunger. Mach ihn satt!',
  },
  win: {
    zh: '零热量，还不用洗碗。',
    en: 'Zero calories, and no dishes to wash.',
    tw: '零熱量，還不用洗碗。',
    ja: 'カロリーゼロ、洗い物もゼロ。',
    ko: '칼로리도 없고 설거지도 없다.',
    de: 'Null Kalorien und kein Abwasch.',
  },
  hint: {
    zh: '碗里空空，脑袋里可不空。',
    en: "His bowl is empty. His head isn't.",
    tw: '碗裡空空，腦袋裡可不空。',
    ja: 'お椀はからっぽ。頭の中はそうでもない。',
    ko: '그릇은 비었지만 머릿속은 안 비었어.',
    de: 'Seine Schüssel ist leer. Sein Kopf nicht.',
  },
} satisfies LevelWords;
