/*
 * Holds the texts of the masked stranger's level in six languages. The prefab puts flirt and
 * smitten into the two speech bubbles, hers and his.
 */
import type { LevelWords } from '../../language/text';

/**
 * LevelWords checks the entries it knows, and the Record part admits further keys of any name.
 * Since `satisfies` doesn't widen the object, words.flirt.zh is still known to be a string.
 */
export default {
  prompt: {
    zh: '抵挡“她”的诱惑。',
    en: 'Resist "her" charms.',
    tw: '抵擋「她」的誘惑。',
    ja: '「彼女」の誘惑に負けないで。',
    ko: '"그녀"의 유혹을 이겨 내.',
    de: 'Widersteh „ihrem“ Charme.',
  },
  win: {
    zh: '脸是老鼠，胃口是猫。',
    en: 'The face of a mouse, the appetite of a cat.',
    tw: '臉是老鼠，胃口是貓。',
    ja: '顔はネズミ、食欲は猫。',
    ko: '얼굴은 쥐, 입맛은 고양이.',
    de: 'Gesicht einer Maus, Appetit einer Katze.',
  },
  hint: {
    zh: '看看她的尾巴，再看看她的脸。',
    en: 'Look at that tail. Then at that face.',
    tw: '看看她的尾巴，再看看她的臉。',
    ja: 'しっぽを見て。それから顔を。',
    ko: '꼬리를 봐. 그리고 얼굴을.',
    de: 'Schau auf den Schwanz. Dann auf das Gesicht.',
  },
  flirt: {
    zh: '帅哥，交个朋友呀~',
    en: 'Hey handsome, be my friend?',
    tw: '帥哥，交個朋友呀~',
    ja: 'ねえ、お友だちになって？',
    ko: '잘생긴 오빠, 친구 할래?',
    de: 'Hey Süßer, Lust auf Freundschaft?',
  },
  smitten: {
    zh: '可是那胡须好迷人！',
    en: 'But those whiskers!',
    tw: '可是那鬍鬚好迷人！',
    ja: 'でも、あのヒゲがすてき！',
    ko: '그래도 저 수염이 예쁜걸!',
    de: 'Aber diese Schnurrhaare!',
  },
} satisfies LevelWords & Record<string, unknown>;
