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
    zh: '太阳月亮都在，真亮。',
    en: 'It means bright: the sun and the moon at once.',
    tw: '太陽月亮都在，真亮。',
    ja: '日と月がそろって「明」るい。',
    ko: '해와 달이 다 있으니 밝다.',
    de: 'Es bedeutet „hell“: Sonne und Mond zugleich.',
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
