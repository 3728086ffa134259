/*
 * Holds the messenger's own texts by message and language. `ChatMode` looks up the marks for lies
 * and truths by their zh text, so that one serves as a key too. The spaces in `typing` leave room
 * for the moving dots.
 */
import type { Text } from '../../language/text';

/** What the messenger says itself. */
const words = {
  online: {
    zh: '(在线)',
    en: '(online)',
    tw: '(線上)',
    ja: '（オンライン）',
    ko: '(접속 중)',
    de: '(online)',
  },
  typing: {
    zh: '(正在打字中   )',
    en: '(typing   )',
    tw: '(正在打字中   )',
    ja: '（入力中   ）',
    ko: '(입력 중   )',
    de: '(schreibt   )',
  },
  lie: { zh: '(谎话)', en: ' (fib)', tw: '(謊話)', ja: '（うそ）', ko: ' (거짓말)', de: ' (geflunkert)' },
  truth: { zh: '(真话)', en: ' (true)', tw: '(真話)', ja: '（本当）', ko: ' (진실)', de: ' (wahr)' },
  goal: { zh: '目标', en: 'Your goal', tw: '目標', ja: '目標', ko: '목표', de: 'Dein Ziel' },
  again: {
    zh: '再接再厉',
    en: 'Try again',
    tw: '再接再厲',
    ja: 'もう一度',
    ko: '다시 한번',
    de: 'Noch einmal',
  },
  won: { zh: '你赢了', en: 'You win', tw: '你贏了', ja: 'あなたの勝ち', ko: '네가 이겼다', de: 'Gewonnen' },
  wellDone: { zh: '做得好', en: 'Well done', tw: '做得好', ja: 'お見事', ko: '잘했어', de: 'Gut gemacht' },
  me: { zh: '我', en: 'Me', tw: '我', ja: 'わたし', ko: '나', de: 'Ich' },
} satisfies Record<string, Text>;

/**
 * `satisfies` checks the entries but keeps their exact keys, so a misspelt `words.lies` doesn't
 * compile.
 */
export default words;
