/*
 * Prompt, winning line and hint in six languages. The joke is that the dachshund might be taken
 * for the sausage: the hint says that the roll is empty and warns the player off the dog.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '老板！来一份热狗！',
    en: 'One hot dog, please!',
    tw: '老闆！來一份熱狗！',
    ja: 'すみません、ホットドッグひとつ！',
    ko: '사장님! 핫도그 하나요!',
    de: 'Einen Hotdog, bitte!',
  },
  win: {
    zh: '腊肠狗松了一口气。',
    en: 'The dachshund is relieved.',
    tw: '臘腸狗鬆了一口氣。',
    ja: 'ダックスフントはほっとした。',
    ko: '닥스훈트가 안도의 한숨을 쉬었다.',
    de: 'Der Dackel atmet auf.',
  },
  hint: {
    zh: '面包里空空的，别看那只狗。',
    en: "The bun is empty. And no, don't look at the dog.",
    tw: '麵包裡空空的，別看那隻狗。',
    ja: 'パンの中がからっぽ。犬を見ちゃだめ。',
    ko: '빵 속이 텅 비었어. 강아지는 쳐다보지 마.',
    de: 'Das Brötchen ist leer. Und nein, nicht der Hund.',
  },
} satisfies LevelWords;
