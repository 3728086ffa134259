/*
 * Holds what level 451 says in six languages: the question, the line after a win and the hint.
 */
import type { LevelWords } from '../../language/text';

/**
 * The question doesn't mention the egg, the hint does. The win names the rabbit that fills the
 * gap.
 */
export default {
  prompt: {
    zh: '今年是什么年份？',
    en: 'Whose year is it?',
    tw: '今年是什麼年份？',
    ja: '今年は何どし？',
    ko: '올해는 무슨 띠 해일까?',
    de: 'Wessen Jahr ist es?',
  },
  win: {
    zh: '兔年。刚出生时真像只鸭子。',
    en: 'The rabbit. It looked like a duck at first.',
    tw: '兔年。剛出生時真像隻鴨子。',
    ja: '卯年。生まれたてはアヒルに見えた。',
    ko: '토끼해. 갓 태어났을 땐 오리 같았는데.',
    de: 'Der Hase. Anfangs sah er aus wie eine Ente.',
  },
  hint: {
    zh: '还在蛋里呢，敲敲看。',
    en: 'It is still in its egg. Give it a knock.',
    tw: '還在蛋裡呢，敲敲看。',
    ja: 'まだ卵の中。つついてみよう。',
    ko: '아직 알 속에 있어. 톡톡 두드려 봐.',
    de: 'Es steckt noch im Ei. Klopf mal an.',
  },
} satisfies LevelWords;
