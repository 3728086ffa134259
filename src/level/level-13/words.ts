/*
 * Holds the task, the winning line and the hint of level 13 in six languages; the hint gives away
 * both halves of the trick, that drops bounce and that trampolines slide.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '突然停水了！',
    en: 'The shower only drips!',
    tw: '突然停水了！',
    ja: 'シャワーの水が出ない！',
    ko: '갑자기 물이 끊겼어!',
    de: 'Die Dusche tropft nur noch!',
  },
  win: {
    zh: '一滴也没浪费。',
    en: 'Not a single drop wasted.',
    tw: '一滴也沒浪費。',
    ja: '一滴もむだにしなかった。',
    ko: '한 방울도 안 버렸다.',
    de: 'Kein Tropfen verschwendet.',
  },
  hint: {
    zh: '水滴会弹，蹦床能上下移。',
    en: 'Drops bounce. The trampolines slide up and down.',
    tw: '水滴會彈，彈跳床能上下移。',
    ja: 'しずくははねる。トランポリンは上下に動く。',
    ko: '물방울은 튀어. 트램펄린은 위아래로 움직여.',
    de: 'Tropfen hüpfen, und die Trampoline lassen sich schieben.',
  },
} satisfies LevelWords;
