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
    zh: '屋里有头猪，就是家。',
    en: 'It means home: a roof with a pig under it.',
    tw: '屋裡有頭豬，就是家。',
    ja: '屋根の下に豚で「家」。',
    ko: '지붕 아래 돼지가 있으면 집.',
    de: 'Es bedeutet „Zuhause“: ein Dach mit einem Schwein darunter.',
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
