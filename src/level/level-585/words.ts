/*
 * Adds a win line and the two texts of the incoming call to the shared prompt and hint.
 */
import skyLadderWords from '../../component/sky-ladder/words';
import type { LevelWords } from '../../language/text';

/**
 * The prefab hands over the zh entries of caller and calling, so those two keys must keep their
 * names.
 */
export default {
  prompt: skyLadderWords.prompt,
  win: {
    zh: '爬完给爸爸回个电话。',
    en: 'Do call your dad back now.',
    tw: '爬完給爸爸回個電話。',
    ja: 'お父さんにかけ直そう。',
    ko: '이제 아빠한테 전화해.',
    de: 'Ruf jetzt aber deinen Papa zurück.',
  },
  hint: skyLadderWords.hint,
  caller: {
    zh: '老爸',
    en: 'Dad',
    tw: '老爸',
    ja: 'お父さん',
    ko: '아빠',
    de: 'Papa',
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
