import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '谁来偷吃过？',
    en: 'Who has been nibbling?',
    tw: '誰來偷吃過？',
    ja: 'つまみ食いしたのはだれ？',
    ko: '누가 몰래 먹었지?',
    de: 'Wer hat hier genascht?',
  },
  win: {
    zh: '嘴边还有渣呢。',
    en: 'The crumbs gave them away.',
    tw: '嘴邊還有渣呢。',
    ja: '口のまわりでばれた。',
    ko: '입가의 부스러기로 들켰네.',
    de: 'Die Krümel haben sie verraten.',
  },
  hint: {
    zh: '左边一张，右边一张，用手指连起来。',
    en: 'One on the left, one on the right: join them with a finger.',
    tw: '左邊一張，右邊一張，用手指連起來。',
    ja: '左と右を一枚ずつ、指でつなごう。',
    ko: '왼쪽 하나, 오른쪽 하나를 손가락으로 이어.',
    de: 'Links eins, rechts eins: Verbinde sie mit dem Finger.',
  },
} satisfies LevelWords;
