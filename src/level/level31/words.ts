/*
 * Holds the texts of the level in six languages: question, complaint, winning line and hint. The
 * complaint is what the speech box shows after a wrong number. It tells that somebody was
 * forgotten, but not who; the hint goes further and points to the shadow.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '沙滩上一共有几个人？',
    en: 'How many people are on the beach?',
    tw: '沙灘上一共有幾個人？',
    ja: '海辺に全部で何人いる？',
    ko: '모래밭에 모두 몇 명?',
    de: 'Wie viele Leute sind am Strand?',
  },
  complaint: {
    zh: '有人要生气了！',
    en: 'Somebody feels left out!',
    tw: '有人要生氣了！',
    ja: 'だれか忘れてない？',
    ko: '누가 삐치겠는데!',
    de: 'Da ist gleich einer beleidigt!',
  },
  win: {
    zh: '拍照的人，从来不在照片里。',
    en: 'Whoever takes the photos is never in them.',
    tw: '拍照的人，從來不在照片裡。',
    ja: '撮る人は、いつも写らない。',
    ko: '찍는 사람은 늘 사진에 없다.',
    de: 'Wer fotografiert, ist nie auf dem Bild.',
  },
  hint: {
    zh: '沙子上那是谁的影子？',
    en: 'Whose shadow is that on the sand?',
    tw: '沙子上那是誰的影子？',
    ja: '砂の上のあの影はだれの？',
    ko: '모래 위의 저 그림자는 누구 거지?',
    de: 'Wessen Schatten liegt da im Sand?',
  },
} satisfies LevelWords;
