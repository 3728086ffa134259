/**
 * Texts keyed by message, then language; the hint varies in sense: zh, tw and ja recall the
 * written form, en, ko and de the picture.
 */
export default {
  done: { zh: '写好了', en: 'Done', tw: '寫好了', ja: 'できた', ko: '다 썼다', de: 'Fertig' },
  prompt: {
    zh: '组成汉字',
    en: 'Put the character together.',
    tw: '組成漢字',
    ja: '漢字を組み立てて。',
    ko: '한자를 맞춰 봐.',
    de: 'Setz das Schriftzeichen zusammen.',
  },
  hint: {
    zh: '想想它平时怎么写。',
    en: 'The picture tells what it means.',
    tw: '想想它平時怎麼寫。',
    ja: 'ふだん書く形を思い出して。',
    ko: '그림이 뜻을 알려 줘.',
    de: 'Das Bild verrät, was es bedeutet.',
  },
};
