/*
 * Gives the long dog level its texts in six languages, with a line each for the cat, the head and
 * the snake besides the usual prompt, win and hint. The prefab picks those three as `words[name]`,
 * so the keys must match the names it passes; `satisfies` keeps them in the type, which lets the
 * compiler notice a renamed one.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '摸摸小狗的尾巴！',
    en: "Touch the dog's tail!",
    tw: '摸摸小狗的尾巴！',
    ja: '犬のしっぽにさわって！',
    ko: '강아지 꼬리를 만져 봐!',
    de: 'Tipp auf den Hundeschwanz!',
  },
  cat: {
    zh: '这条是我的！',
    en: "That one's mine!",
    tw: '這條是我的！',
    ja: 'これは私の！',
    ko: '이건 내 거야!',
    de: 'Der gehört mir!',
  },
  head: {
    zh: '往后，再往后！',
    en: 'Further back!',
    tw: '往後，再往後！',
    ja: 'もっと後ろ！',
    ko: '더 뒤로!',
    de: 'Weiter hinten!',
  },
  snake: {
    zh: '我全身都是尾巴！',
    en: "I'm all tail!",
    tw: '我全身都是尾巴！',
    ja: '全身しっぽです！',
    ko: '난 온몸이 꼬리야!',
    de: 'Bei mir wedelt alles!',
  },
  win: {
    zh: '头那边明天才知道。',
    en: 'The head will hear of it tomorrow.',
    tw: '頭那邊明天才知道。',
    ja: '頭に伝わるのは、あした。',
    ko: '머리는 내일쯤 알게 된다.',
    de: 'Der Kopf erfährt es morgen.',
  },
  hint: {
    zh: '这只狗很长，一屏装不下。往左滑，再点它的尾巴。',
    en: "It's a long dog. Swipe left until you see its tail, then tap that.",
    tw: '這隻狗很長，一個螢幕裝不下。往左滑，再點牠的尾巴。',
    ja: '長い犬なので、1画面には入りきらない。左にスワイプして、しっぽをタップ。',
    ko: '아주 긴 개야. 왼쪽으로 밀면 꼬리가 나와. 그걸 탭해.',
    de: 'Der Hund ist lang. Wisch nach links, bis der Schwanz kommt, und tipp darauf.',
  },
} satisfies LevelWords;
