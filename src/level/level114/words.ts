/*
 * Texts for the matching of presents, with a hint of its own instead of the shared one.
 */
import type { LevelWords } from '../../language/text';

/**
 * The octopus's joke counts arms: one pair of gloves covers two of eight, which leaves six, or
 * three pairs.
 */
export default {
  prompt: {
    zh: '送礼物！哪件适合谁？',
    en: 'Presents! What suits whom?',
    tw: '送禮物！哪件適合誰？',
    ja: 'プレゼント！どれがだれに合う？',
    ko: '선물이야! 누구에게 뭐가 맞을까?',
    de: 'Geschenke! Was passt zu wem?',
  },
  win: {
    zh: '章鱼说：谢谢，还差三双。',
    en: 'The octopus says thanks, and where are the other three pairs?',
    tw: '章魚說：謝謝，還差三雙。',
    ja: 'タコいわく「ありがとう、あと三組ください」。',
    ko: '문어가 말했다. "고마워. 세 켤레 더 줘."',
    de: 'Die Krake sagt danke. Und die anderen drei Paar?',
  },
  hint: {
    zh: '谁的脖子最冷？谁的牙最多？',
    en: 'Whose neck gets coldest? Who has the most teeth?',
    tw: '誰的脖子最冷？誰的牙最多？',
    ja: '首がいちばん寒いのは？歯が多いのは？',
    ko: '목이 제일 추운 건? 이가 제일 많은 건?',
    de: 'Wer friert am Hals? Wer hat die meisten Zähne?',
  },
} satisfies LevelWords;
