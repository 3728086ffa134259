import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '要拍合照了，帮大家把眼睛装好。',
    en: "Group photo! Put everybody's eyes in.",
    tw: '要拍合照了，幫大家把眼睛裝好。',
    ja: '記念写真だ！みんなの目をはめてあげて。',
    ko: '단체 사진! 모두의 눈을 끼워 주자.',
    de: 'Gruppenfoto! Setz allen die Augen ein.',
  },
  win: {
    zh: '忙了半天，全体闭眼。',
    en: 'All that work, and everybody blinked.',
    tw: '忙了半天，全體閉眼。',
    ja: 'がんばったのに、全員目つぶり。',
    ko: '고생했는데, 전원 눈 감음.',
    de: 'All die Mühe, und dann blinzeln alle.',
  },
  hint: {
    zh: '每只眼睛都望着自己的家。',
    en: 'Every eye is looking home.',
    tw: '每隻眼睛都望著自己的家。',
    ja: 'どの目も、自分の家を見つめている。',
    ko: '눈은 저마다 자기 집을 바라보고 있다.',
    de: 'Jedes Auge schaut nach Hause.',
  },
  caption: {
    zh: '全家福',
    en: 'The whole family',
    tw: '全家福',
    ja: '家族そろって',
    ko: '가족사진',
    de: 'Die ganze Familie',
  },
} satisfies LevelWords;
