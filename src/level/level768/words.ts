/*
 * Prompt, winning line and hint in six languages. The hint says that something is missing under
 * his feet but doesn't say what; the shark appears in the winning line, not in the hint.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '帮助小哥哥冲浪。',
    en: 'Help him surf.',
    tw: '幫助小哥哥衝浪。',
    ja: 'サーフィンを手伝って。',
    ko: '서핑을 도와줘.',
    de: 'Hilf ihm beim Surfen.',
  },
  win: {
    zh: '鲨鱼也想学，已经报名了。',
    en: 'The shark has signed up for lessons.',
    tw: '鯊魚也想學，已經報名了。',
    ja: 'サメもレッスンに申し込んだ。',
    ko: '상어도 강습을 신청했다.',
    de: 'Der Hai hat sich zum Kurs angemeldet.',
  },
  hint: {
    zh: '他脚下好像少了点什么。',
    en: 'Something is missing under his feet.',
    tw: '他腳下好像少了點什麼。',
    ja: '足の下に、何か足りない。',
    ko: '발밑에 뭔가 빠졌어.',
    de: 'Unter seinen Füßen fehlt etwas.',
  },
} satisfies LevelWords;
