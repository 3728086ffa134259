/*
 * Holds the prompt, the winning line and the hint in six languages. The hint gives the whole
 * solution away, as scaleAction celebrates only when neither pan holds more than its plate.
 */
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
    zh: '两边都空了，也是平衡。全拿下来吧。',
    en: 'Two empty pans balance, too. Take everything off.',
    tw: '兩邊都空了，也是平衡。全拿下來吧。',
    ja: '空っぽ同士なら、つり合う。全部下ろそう。',
    ko: '양쪽이 텅 비어도 균형이야. 다 내려놔.',
    de: 'Auch zwei leere Schalen sind im Gleichgewicht. Nimm alles herunter.',
  },
} satisfies LevelWords;
