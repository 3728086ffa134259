/*
 * Holds the hot dog level's task, its win line and its hint, each in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * Two facts in the hint have to survive in each translation: there are only two cuts, and a cut
 * may run lengthwise.
 */
export default {
  prompt: {
    zh: '将热狗切成四等份。',
    en: 'Cut the hot dog into four equal parts.',
    tw: '將熱狗切成四等份。',
    ja: 'ホットドッグを四等分して。',
    ko: '핫도그를 똑같이 넷으로 나눠 줘.',
    de: 'Schneide den Hotdog in vier gleiche Teile.',
  },
  win: {
    zh: '他们先确认过了：里面没有狗。',
    en: 'They checked first. There is no dog in it.',
    tw: '他們先確認過了：裡面沒有狗。',
    ja: '先に確かめた。犬は入っていない。',
    ko: '먼저 확인했다. 개는 안 들어 있다.',
    de: 'Sie haben vorher nachgesehen. Es ist kein Hund drin.',
  },
  hint: {
    zh: '只有两刀。谁说热狗不能竖着切？',
    en: 'Only two cuts. Who says they must both go the short way?',
    tw: '只有兩刀。誰說熱狗不能順著切？',
    ja: '切れるのは二回だけ。縦に切ってもいい。',
    ko: '칼질은 두 번뿐. 길게 썰면 안 된다는 법은 없지.',
    de: 'Nur zwei Schnitte. Wer sagt, dass beide quer gehen müssen?',
  },
} satisfies LevelWords;
