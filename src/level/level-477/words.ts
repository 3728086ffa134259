/*
 * Holds prompt, win and hint in six languages. No label in the scene takes its text from here, so
 * the prefab just passes the whole object on to level.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '让她醒醒！',
    en: 'Wake her up!',
    tw: '讓她醒醒！',
    ja: '彼女を起こして！',
    ko: '깨워 줘!',
    de: 'Weck sie auf!',
  },
  win: {
    zh: '面膜只敷十分钟，她敷了十小时。',
    en: 'Ten minutes, said the jar. It was ten hours.',
    tw: '面膜只敷十分鐘，她敷了十小時。',
    ja: 'パックは十分のはずが、十時間。',
    ko: '십 분짜리 팩을 열 시간이나 했네.',
    de: 'Zehn Minuten einwirken lassen. Es waren zehn Stunden.',
  },
  hint: {
    zh: '闹钟叫不醒她。她脸上是什么？',
    en: 'The alarm clock is no use. What is that on her face?',
    tw: '鬧鐘叫不醒她。她臉上是什麼？',
    ja: '目覚ましでは起きない。顔についているのは？',
    ko: '알람으로는 안 깨. 얼굴에 있는 건 뭐지?',
    de: 'Der Wecker hilft nicht. Was hat sie da im Gesicht?',
  },
} satisfies LevelWords;
