import looseThreadWords from '../../component/loose-thread/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: looseThreadWords.disguise,
  win: {
    zh: '难怪他走路那么小心。',
    en: "So that's why he never takes off his hat.",
    tw: '難怪他走路那麼小心。',
    ja: 'だから帽子をぬがなかったのか。',
    ko: '그래서 모자를 절대 안 벗었구나.',
    de: 'Darum nimmt er also nie den Hut ab.',
  },
  hint: {
    zh: '帽子上有根线头。感叹号一闪就松手。',
    en: 'There is a thread on his hat. Let go at the exclamation mark.',
    tw: '帽子上有根線頭。驚嘆號一閃就鬆手。',
    ja: '帽子の糸だ。「！」が光ったら手を離そう。',
    ko: '모자에 실밥이 있어. 느낌표가 깜빡이면 손을 떼.',
    de: 'An seinem Hut hängt ein Faden. Blinkt das Ausrufezeichen, lass los.',
  },
} satisfies LevelWords;
