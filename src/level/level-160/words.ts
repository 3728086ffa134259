/*
 * Holds the texts of the group photo level in six languages, including the caption that the scene
 * prints under the picture.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint names both clues: the iris has the colour of the socket's rim, and the pupil is turned
 * towards its own socket. The win line fits the shut eyes in the snapshot.
 */
export default {
  prompt: {
    zh: '要拍合照了！每只眼睛都望着主人。',
    en: 'Group photo! Every eye looks at its owner.',
    tw: '要拍合照了！每隻眼睛都望著主人。',
    ja: '記念写真だ！目はどれも持ち主を見ている。',
    ko: '단체 사진! 눈은 모두 주인을 보고 있어.',
    de: 'Gruppenfoto! Jedes Auge sieht zu seinem Besitzer.',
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
    zh: '颜色告诉你是谁的，目光告诉你是哪边。',
    en: 'The colour tells whose it is. The gaze tells which side.',
    tw: '顏色告訴你是誰的，目光告訴你是哪邊。',
    ja: '持ち主は色でわかる。右か左かは視線でわかる。',
    ko: '누구 눈인지는 색을 보면 알아. 어느 쪽인지는 눈길을 봐.',
    de: 'Die Farbe verrät, wem es gehört. Der Blick verrät die Seite.',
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
