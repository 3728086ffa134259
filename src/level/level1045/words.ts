/*
 * Holds the prompt, four tent labels, closing line and hint in six languages. The hint points to
 * the shoes without saying that one tent has none, and the closing line explains that one.
 */
import type { LevelWords } from '../../language/text';

/**
 * The prefab looks up single, newlyweds, family and old by these keys and uses them as node names,
 * so renaming one means changing it there and in the answers. Their texts share a label width of
 * 270, which leaves little room for a long translation.
 */
export default {
  prompt: {
    zh: '给帐篷贴上标签！',
    en: 'Who sleeps in which tent?',
    tw: '給帳篷貼上標籤！',
    ja: 'どのテントにだれがいる？',
    ko: '텐트에 이름표를 붙여 줘!',
    de: 'Wer schläft in welchem Zelt?',
  },
  single: { zh: '单身狗', en: 'Single', tw: '單身狗', ja: 'おひとりさま', ko: '솔로', de: 'Single' },
  newlyweds: {
    zh: '新婚',
    en: 'Just married',
    tw: '新婚',
    ja: '新婚さん',
    ko: '신혼부부',
    de: 'Frisch vermählt',
  },
  family: {
    zh: '幸福之家',
    en: 'Happy family',
    tw: '幸福之家',
    ja: '仲良し家族',
    ko: '행복한 가족',
    de: 'Familienglück',
  },
  old: {
    zh: '老夫老妻',
    en: 'Golden couple',
    tw: '老夫老妻',
    ja: '熟年夫婦',
    ko: '노부부',
    de: 'Altes Ehepaar',
  },
  win: {
    zh: '单身狗：汪。',
    en: 'The single is a dog. He likes it that way.',
    tw: '單身狗：汪。',
    ja: 'おひとりさまは犬でした。',
    ko: '솔로는 강아지였다. 멍.',
    de: 'Der Single ist ein Hund. Ihm gefällt es.',
  },
  hint: {
    zh: '数一数门口的鞋，再看看是谁的。',
    en: 'Count the shoes at the door. Whose are they?',
    tw: '數一數門口的鞋，再看看是誰的。',
    ja: '入り口の靴を数えて。だれの靴？',
    ko: '문 앞의 신발을 세어 봐. 누구 신발일까?',
    de: 'Zähl die Schuhe vor dem Zelt. Wem gehören sie?',
  },
} satisfies LevelWords;
