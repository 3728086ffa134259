/*
 * Holds the texts of the level in six languages: task, win, hint, and the caption mood that the
 * prefab writes at the bar. The hint has to ask for speed, because slow blows lose more mood than
 * they bring.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '让女朋友消消气。',
    en: 'Let her blow off steam.',
    tw: '讓女朋友消消氣。',
    ja: '彼女の気を晴らしてあげて。',
    ko: '여자 친구 화를 풀어 줘.',
    de: 'Lass sie Dampf ablassen.',
  },
  win: {
    zh: '枕头瘪了，气也消了。',
    en: 'No air in the pillow, no anger in her.',
    tw: '枕頭扁了，氣也消了。',
    ja: '枕がぺちゃんこ、怒りもしぼんだ。',
    ko: '베개도 꺼지고 화도 꺼졌네.',
    de: 'Das Kissen ist platt, die Wut auch.',
  },
  hint: {
    zh: '别停，快一点！',
    en: 'Faster, and no breaks!',
    tw: '別停，快一點！',
    ja: '休まず、もっと速く！',
    ko: '쉬지 말고 더 빨리!',
    de: 'Schneller, und keine Pause!',
  },
  mood: {
    zh: '女友心情',
    en: 'Her mood',
    tw: '女友心情',
    ja: '彼女の機嫌',
    ko: '여친 기분',
    de: 'Ihre Laune',
  },
} satisfies LevelWords;
