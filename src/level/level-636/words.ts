/*
 * The texts of the level in six languages. Besides the prompt, the win line and the hint there is
 * a fourth entry, the warning that the prefab puts into a speech bubble for whoever shakes the
 * flask by its belly.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '把瓶里的液体混合均匀。',
    en: 'Mix the liquids.',
    tw: '把瓶裡的液體混合均勻。',
    ja: '液体をよく混ぜて。',
    ko: '액체를 잘 섞어 줘.',
    de: 'Misch die Flüssigkeiten.',
  },
  win: {
    zh: '蓝加黄等于绿。奖杯在路上了。',
    en: 'Blue and yellow make green. The prize is in the post.',
    tw: '藍加黃等於綠。獎盃在路上了。',
    ja: '青と黄で緑。世紀の発見です。',
    ko: '파랑 더하기 노랑은 초록. 세기의 발견.',
    de: 'Blau und Gelb gibt Grün. Der Preis ist unterwegs.',
  },
  hint: {
    zh: '摇一摇。但别抱着它的肚子摇。',
    en: 'Shake it. But not by its hot belly.',
    tw: '搖一搖。但別抱著它的肚子搖。',
    ja: '振ろう。でも、熱いおなかは持たないで。',
    ko: '흔들어. 단, 뜨거운 배는 잡지 말고.',
    de: 'Schütteln hilft. Aber nicht am heißen Bauch.',
  },
  hot: {
    zh: '别抓烫的地方！',
    en: 'Not by its hot belly!',
    tw: '別抓燙的地方！',
    ja: '熱いところは持たないで！',
    ko: '뜨거운 데는 잡지 마!',
    de: 'Nicht am heißen Bauch!',
  },
} satisfies LevelWords;
