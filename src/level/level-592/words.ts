/*
 * Extends the sky ladder's task and hint with a win line and the two texts of an incoming call.
 */
import skyLadderWords from '../../component/sky-ladder/words';
import type { LevelWords } from '../../language/text';

/**
 * The prefab reads caller and calling by key; satisfies checks the table yet keeps these keys
 * visible to the type checker.
 */
export default {
  prompt: skyLadderWords.prompt,
  win: {
    zh: '他们还会再打的。',
    en: 'They will call again.',
    tw: '他們還會再打的。',
    ja: 'またかかってくるよ。',
    ko: '또 전화할 거야.',
    de: 'Die rufen wieder an.',
  },
  hint: skyLadderWords.hint,
  caller: {
    zh: '客服热线',
    en: 'Customer service',
    tw: '客服熱線',
    ja: 'お客さまセンター',
    ko: '고객 센터',
    de: 'Kundendienst',
  },
  calling: {
    zh: '来电……',
    en: 'Incoming call...',
    tw: '來電……',
    ja: '着信中…',
    ko: '전화가 왔어요…',
    de: 'Anruf ...',
  },
} satisfies LevelWords;
