/*
 * Holds the usual prompt, win and hint, and also sigh, which fills the speech bubble. prefab.ts
 * reads words.sigh.zh, so that key has to stay; satisfies checks the object and still leaves sigh
 * visible in its type.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '让他开心起来。',
    en: 'Cheer him up.',
    tw: '讓他開心起來。',
    ja: '元気づけてあげて。',
    ko: '기분 좋게 해 줘.',
    de: 'Muntere ihn auf.',
  },
  win: {
    zh: '明天再想也不迟。',
    en: 'That can wait until tomorrow.',
    tw: '明天再想也不遲。',
    ja: 'それは明日考えよう。',
    ko: '내일 생각해도 늦지 않아.',
    de: 'Das hat Zeit bis morgen.',
  },
  hint: {
    zh: '他脑子里有事。',
    en: 'Something is on his mind.',
    tw: '他腦子裡有事。',
    ja: '頭の中に何かある。',
    ko: '머릿속에 뭔가 있어.',
    de: 'Ihm geht etwas nicht aus dem Kopf.',
  },
  sigh: {
    zh: '我老想着那张卷子……',
    en: "I can't stop thinking about that test.",
    tw: '我老想著那張考卷……',
    ja: 'テストが頭から離れない…',
    ko: '자꾸 시험 생각이 나.',
    de: 'Ich muss ständig an den Test denken.',
  },
} satisfies LevelWords;
