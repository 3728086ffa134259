/*
 * Gives the level its texts in six languages, with the prompt borrowed from the gears component.
 * The hint speaks of a corner, so it holds only while the chain in train.ts turns upwards.
 */
import gearsWords from '../../component/gears/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: gearsWords.prompt,
  win: {
    zh: '转得有点快。',
    en: 'Perhaps a little too fast.',
    tw: '轉得有點快。',
    ja: 'ちょっと速すぎたかも。',
    ko: '조금 빠른 것 같기도.',
    de: 'Vielleicht ein bisschen zu schnell.',
  },
  hint: {
    zh: '拐角上的齿轮要同时够到旁边和上面。',
    en: 'The gear in the corner has to reach sideways and upwards.',
    tw: '拐角上的齒輪要同時夠到旁邊和上面。',
    ja: '角の歯車は、横にも上にも届くものを。',
    ko: '모서리의 톱니바퀴는 옆과 위에 모두 닿아야 해.',
    de: 'Das Zahnrad in der Ecke muss zur Seite und nach oben reichen.',
  },
} satisfies LevelWords;
