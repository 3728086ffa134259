/*
 * Takes prompt and hint from the shared loose-thread words; only the win line about the lost sail
 * is its own.
 */
import looseThreadWords from '../../component/loose-thread/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: looseThreadWords.unseen,
  win: {
    zh: '没了帆，海盗只好划着船去上班。',
    en: 'No sail, no piracy. Today she rows to work.',
    tw: '沒了帆，海盜只好划著船去上班。',
    ja: '帆がなければ、海賊もこいで出勤。',
    ko: '돛이 없으니, 해적도 노를 저어 출근한다.',
    de: 'Ohne Segel muss auch eine Piratin zur Arbeit rudern.',
  },
  hint: looseThreadWords.hint,
} satisfies LevelWords;
