/*
 * Holds the texts of this level in six languages. Besides prompt, win line and hint there is
 * `zone`, the lettering on the sign in the pit, whose label is only 150 by 50 units, so a longer
 * text has little room there.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '摆脱恋人未满的状态',
    en: 'Get him out of the friend zone.',
    tw: '擺脫戀人未滿的狀態',
    ja: '友達以上恋人未満を卒業させて。',
    ko: '썸에서 벗어나게 해 줘.',
    de: 'Hol ihn aus der Friendzone.',
  },
  zone: {
    zh: '只是朋友',
    en: 'Just friends',
    tw: '只是朋友',
    ja: 'ただの友達',
    ko: '그냥 친구',
    de: 'Nur Freunde',
  },
  win: {
    zh: '她说：终于！滑板借我玩玩。',
    en: 'She said: finally! Can I have a go on that board?',
    tw: '她說：終於！滑板借我玩玩。',
    ja: '「やっと来た！そのスケボー、貸して」',
    ko: '"드디어 왔네! 그 보드 나도 타 볼래."',
    de: 'Sie sagt: Na endlich! Darf ich auch mal fahren?',
  },
  hint: {
    zh: '他一滑就掉进坑里。坑上面缺了点什么。',
    en: 'He always drops into that pit. Something is missing above it.',
    tw: '他一滑就掉進坑裡。坑上面缺了點什麼。',
    ja: '彼はいつもあの穴に落ちる。穴の上に何かが足りない。',
    ko: '그는 늘 저 구덩이에 빠져. 구덩이 위에 뭔가 빠졌어.',
    de: 'Er fällt immer in diese Grube. Darüber fehlt etwas.',
  },
} satisfies LevelWords;
