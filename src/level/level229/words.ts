import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '让天平保持平衡。',
    en: 'Balance the scales.',
    tw: '讓天平保持平衡。',
    ja: 'てんびんを釣り合わせて。',
    ko: '저울의 균형을 맞춰 줘.',
    de: 'Bring die Waage ins Gleichgewicht.',
  },
  win: {
    zh: '两边一样就行，哪怕都是“没有”。',
    en: 'Same is same, even if it is nothing.',
    tw: '兩邊一樣就行，哪怕都是「沒有」。',
    ja: '左右が同じならいい。「なし」と「なし」でも。',
    ko: '양쪽이 같으면 돼. 둘 다 없어도.',
    de: 'Gleich ist gleich, auch wenn es nichts ist.',
  },
  hint: {
    zh: '甜瓜和菠萝总差一点。什么和什么肯定一样重？',
    en: 'A melon never matches a pineapple. What always weighs the same?',
    tw: '甜瓜和鳳梨總差一點。什麼和什麼肯定一樣重？',
    ja: 'メロンとパイナップルは釣り合わない。必ず同じ重さになるのは？',
    ko: '멜론과 파인애플은 늘 조금 달라. 언제나 같은 건 뭘까?',
    de: 'Melone und Ananas wiegen nie gleich viel. Was ist immer gleich schwer?',
  },
} satisfies LevelWords;
