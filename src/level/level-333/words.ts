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
    zh: '人人有饭吃，天下就和。',
    en: 'It means peace: rice for every mouth.',
    tw: '人人有飯吃，天下就和。',
    ja: 'みんなの口に米、それが「和」。',
    ko: '입마다 쌀이 있으면 화목하다.',
    de: 'Es bedeutet „Frieden“: Reis für jeden Mund.',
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
