/*
 * Holds the prompt, the winning line and the hint in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The prompt asks for the dress as well, since paint on it means failure. The hint covers both
 * steps, cutting and throwing, but leaves the crab unnamed in every language.
 */
export default {
  prompt: {
    zh: '救救她，还有她的白裙子！',
    en: 'Save her and her white dress!',
    tw: '救救她，還有她的白裙子！',
    ja: '彼女と白いドレスを救って！',
    ko: '하얀 드레스까지 구해 줘!',
    de: 'Rette sie und ihr weißes Kleid!',
  },
  win: {
    zh: '裙子没事，天空有事。',
    en: 'The dress is fine. The sky is not.',
    tw: '裙子沒事，天空有事。',
    ja: 'ドレスは無事。空は手遅れ。',
    ko: '드레스는 무사해. 하늘은 글쎄.',
    de: 'Das Kleid ist sauber. Der Himmel nicht.',
  },
  hint: {
    zh: '谁自带剪刀？剪断以后，那颗球还在倒数呢，快扔！',
    en: 'Who brings his own scissors? Then get rid of that ball!',
    tw: '誰自帶剪刀？剪斷以後，那顆球還在倒數呢，快扔！',
    ja: '自前のハサミを持つのはだれ？切れたら、玉はすぐ投げて！',
    ko: '자기 가위를 달고 다니는 건 누구지? 끊었으면 공은 얼른 던져!',
    de: 'Wer hat die Schere immer dabei? Und dann: weg mit der Kugel!',
  },
} satisfies LevelWords;
