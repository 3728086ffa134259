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
    zh: '“没有”和“没有”，一样重。',
    en: 'Nothing weighs exactly as much as nothing.',
    tw: '「沒有」和「沒有」，一樣重。',
    ja: '「なし」と「なし」は同じ重さ。',
    ko: '아무것도 없는 건 서로 똑같이 무겁다.',
    de: 'Nichts wiegt genauso viel wie nichts.',
  },
  hint: {
    zh: '怎么搭配都差一点。那什么和什么肯定一样重？',
    en: 'No fruit matches another. Which two pans always do?',
    tw: '怎麼搭配都差一點。那什麼和什麼肯定一樣重？',
    ja: 'どう組み合わせても合わない。必ず同じ重さになるのは？',
    ko: '어떻게 놓아도 조금씩 달라. 언제나 같은 건 뭘까?',
    de: 'Keine Frucht wiegt wie die andere. Was ist immer gleich schwer?',
  },
} satisfies LevelWords;
