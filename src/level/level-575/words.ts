/*
 * Texts of the black cat level in six languages. Besides the usual three there are the pieces of
 * the question, which the prefab sets side by side.
 */
import type { LevelWords } from '../../language/text';

/**
 * Before, black and after must together read like the prompt, with the adjective in the middle and
 * in the same form, as in German "schwarze".
 */
export default {
  prompt: {
    zh: '找到黑猫。',
    en: 'Find the black cat.',
    tw: '找到黑貓。',
    ja: '見つけて、黒い猫！',
    ko: '찾아라, 검은 고양이!',
    de: 'Finde die schwarze Katze.',
  },
  win: {
    zh: '它只是缺一个形容词。',
    en: 'It only lacked an adjective.',
    tw: '牠只是缺一個形容詞。',
    ja: '足りなかったのは形容詞だけ。',
    ko: '부족한 건 형용사 하나였다.',
    de: 'Ihr fehlte nur ein Adjektiv.',
  },
  hint: {
    zh: '这里没有黑猫，但有“黑”。',
    en: 'No cat here is black. But there is some "black".',
    tw: '這裡沒有黑貓，但有「黑」。',
    ja: '黒い猫はいない。でも「黒い」はある。',
    ko: '검은 고양이는 없지만 "검은"은 있어.',
    de: 'Hier ist keine Katze schwarz. Aber ein „schwarze“ gibt es.',
  },
  before: { zh: '找到', en: 'Find the', tw: '找到', ja: '見つけて、', ko: '찾아라,', de: 'Finde die' },
  black: { zh: '黑', en: 'black', tw: '黑', ja: '黒い', ko: '검은', de: 'schwarze' },
  after: { zh: '猫。', en: 'cat.', tw: '貓。', ja: '猫！', ko: '고양이!', de: 'Katze.' },
} satisfies LevelWords;
