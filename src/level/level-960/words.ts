import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '再捏一个就停',
    en: 'Just one more',
    tw: '再捏一個就停',
    ja: 'あと一つだけ',
    ko: '하나만 더',
    de: 'Nur noch eine',
  },
  win: {
    zh: '谁都停不下来。',
    en: 'Nobody ever stops at one.',
    tw: '誰都停不下來。',
    ja: 'だれも一つではやめられない。',
    ko: '하나로 끝낸 사람은 없다.',
    de: 'Bei einer bleibt es nie.',
  },
  hint: {
    zh: '手指滑过去，一排全破。',
    en: 'Slide along a row.',
    tw: '手指滑過去，一排全破。',
    ja: '列を指でなぞって。',
    ko: '한 줄을 쓸어 봐.',
    de: 'Streich über eine Reihe.',
  },
} satisfies LevelWords;
