/*
 * Holds the task, the winning line, the hint and a remark called half, each in six languages. The
 * satisfies check compares the table with LevelWords but lets the export keep its exact keys, so
 * an entry such as half can be read without a test for undefined.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '找到可以吃的食物。',
    en: 'Find something to eat.',
    tw: '找到可以吃的食物。',
    ja: '食べられるものを見つけて。',
    ko: '먹을 수 있는 걸 찾아봐.',
    de: 'Finde etwas zu essen.',
  },
  half: {
    zh: '这才一半呀！',
    en: "That's only half of it!",
    tw: '這才一半呀！',
    ja: 'これ、まだ半分！',
    ko: '이건 아직 반쪽이야!',
    de: 'Das ist erst die Hälfte!',
  },
  win: {
    zh: '枕头配毛巾，今日推荐。',
    en: "Pillow with towel. The chef's choice.",
    tw: '枕頭配毛巾，今日推薦。',
    ja: '本日のおすすめ：枕のタオルのせ。',
    ko: '오늘의 추천 메뉴: 수건 얹은 베개.',
    de: 'Kissen mit Handtuch. Empfehlung des Hauses.',
  },
  hint: {
    zh: '筷子和酱油都摆好了，就差这道菜。',
    en: 'Chopsticks, soy sauce. Guess what is missing.',
    tw: '筷子和醬油都擺好了，就差這道菜。',
    ja: 'はしとしょうゆはある。足りないのは？',
    ko: '젓가락과 간장은 있어. 빠진 건 뭘까?',
    de: 'Stäbchen und Sojasoße liegen bereit. Was fehlt noch?',
  },
} satisfies LevelWords;
