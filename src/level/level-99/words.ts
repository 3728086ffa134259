/*
 * Supplies the prompt, win and hint texts for matching faces to causes, in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * Both win and hint speak of the onion, so they depend on its pair with the crying face in the
 * prefab.
 */
export default {
  prompt: {
    zh: '匹配最合适的表情。',
    en: 'Which face fits best?',
    tw: '匹配最合適的表情。',
    ja: 'ぴったりの表情を選ぼう。',
    ko: '가장 어울리는 표정을 골라.',
    de: 'Welches Gesicht passt am besten?',
  },
  win: {
    zh: '洋葱：我真的不是故意的。',
    en: '"I never mean to," says the onion.',
    tw: '洋蔥：我真的不是故意的。',
    ja: '玉ねぎ「わざとじゃないんです」',
    ko: '양파가 말했다. "일부러 그런 건 아니야."',
    de: '„Ich mein es nicht so“, sagt die Zwiebel.',
  },
  hint: {
    zh: '切洋葱的时候，你是什么表情？',
    en: 'What do you look like when you chop an onion?',
    tw: '切洋蔥的時候，你是什麼表情？',
    ja: '玉ねぎを切るとき、どんな顔？',
    ko: '양파를 썰 때 어떤 얼굴이야?',
    de: 'Wie siehst du beim Zwiebelschneiden aus?',
  },
} satisfies LevelWords;
