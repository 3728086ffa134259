/*
 * Supplies the prompt, the winning line and the hint of the dog level, each in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The three still to go are the puppies made in the prefab, and the hint relies on the passport
 * there; both texts have to follow if those change.
 */
export default {
  prompt: {
    zh: '把狗狗洗干净。',
    en: 'Wash the dog.',
    tw: '把狗狗洗乾淨。',
    ja: '犬を洗ってあげて。',
    ko: '강아지를 씻겨 줘.',
    de: 'Wasch den Hund.',
  },
  win: {
    zh: '一只洗好了，还有三只。',
    en: 'One down, three to go.',
    tw: '一隻洗好了，還有三隻。',
    ja: '一匹おわり。あと三匹。',
    ko: '한 마리 끝. 이제 세 마리 남았다.',
    de: 'Einer ist sauber. Fehlen noch drei.',
  },
  hint: {
    zh: '有些斑点是天生的，对照一下证件照。',
    en: 'Some spots are his own. Check his passport.',
    tw: '有些斑點是天生的，對照一下證件照。',
    ja: '生まれつきの模様もある。証明写真と見くらべて。',
    ko: '타고난 점도 있어. 증명사진이랑 비교해 봐.',
    de: 'Manche Flecken gehören ihm. Sieh in seinen Pass.',
  },
} satisfies LevelWords;
