import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '组成汉字',
    en: 'Put the character together.',
    tw: '組成漢字',
    ja: '漢字を組み立てて。',
    ko: '한자를 맞춰 봐.',
    de: 'Setz das Schriftzeichen zusammen.',
  },
  win: {
    zh: '有贝壳，还得有才。',
    en: 'It means wealth: shells and talent.',
    tw: '有貝殼，還得有才。',
    ja: '貝と才で「財」。',
    ko: '조개와 재주가 재물이다.',
    de: 'Es bedeutet „Reichtum“: Muscheln und Talent.',
  },
  hint: {
    zh: '想想它平时怎么写。',
    en: 'The picture tells what it means.',
    tw: '想想它平時怎麼寫。',
    ja: 'ふだん書く形を思い出して。',
    ko: '그림이 뜻을 알려 줘.',
    de: 'Das Bild verrät, was es bedeutet.',
  },
} satisfies LevelWords;
