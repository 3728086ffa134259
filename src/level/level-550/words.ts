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
  hint: {
    zh: '按住就扯。感叹号一闪，赶紧松手。',
    en: 'Hold to pull. When the mark blinks, let go.',
    tw: '按住就扯。驚嘆號一閃，趕緊鬆手。',
    ja: '押して引く。「！」が光ったら離そう。',
    ko: '누르면 당겨져. 느낌표가 깜빡이면 놓아.',
    de: 'Halten zieht. Blinkt das Zeichen, lass los.',
  },
} satisfies LevelWords;
