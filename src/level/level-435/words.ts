import looseThreadWords from '../../component/loose-thread/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: looseThreadWords.unseen,
  win: {
    zh: '围巾没了，毛线球倒是更好玩。',
    en: 'It was a scarf. Now it is a much better ball.',
    tw: '圍巾沒了，毛線球倒是更好玩。',
    ja: 'マフラーより、毛糸玉のほうが楽しい。',
    ko: '목도리보다 털실 뭉치가 훨씬 재미있다.',
    de: 'Als Schal war es schön. Als Knäuel ist es besser.',
  },
  hint: {
    zh: '按住就扯，看到感叹号就松手。',
    en: 'Hold to pull. Let go at the exclamation mark.',
    tw: '按住就扯，看到驚嘆號就鬆手。',
    ja: '押している間だけ引く。「！」が出たら離そう。',
    ko: '누르면 당겨져. 느낌표가 뜨면 손을 떼.',
    de: 'Halten zieht. Beim Ausrufezeichen loslassen.',
  },
} satisfies LevelWords;
