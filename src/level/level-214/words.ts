/*
 * Holds the prompt, the win line and the hint for the cups, the oil and the towel, in six
 * languages. The hint gives away the order that the rules insist on: oil first, then the towel.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '先拔个火罐吧。',
    en: 'First, off with the cups.',
    tw: '先拔個火罐吧。',
    ja: 'まずはカップを外そう。',
    ko: '먼저 부항 컵부터 떼어 줘.',
    de: 'Erst mal die Schröpfgläser ab.',
  },
  win: {
    zh: '瓢虫的斑点，原来是这么来的。',
    en: "So that's where ladybirds get their spots.",
    tw: '瓢蟲的斑點，原來是這麼來的。',
    ja: 'テントウムシの水玉は、こうしてできた。',
    ko: '무당벌레 점은 이렇게 생기는 거였다.',
    de: 'Daher haben Marienkäfer also ihre Punkte.',
  },
  hint: {
    zh: '先抹油，再擦干。反过来，毛巾就白洗了。',
    en: 'Oil first, towel last.',
    tw: '先抹油，再擦乾。反過來，毛巾就白洗了。',
    ja: '先にオイル、タオルは最後。',
    ko: '오일이 먼저, 수건은 나중.',
    de: 'Erst das Öl, dann das Handtuch.',
  },
} satisfies LevelWords;
