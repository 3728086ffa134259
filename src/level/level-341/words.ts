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
    zh: '心里装着，就是想。',
    en: 'It means thinking of somebody: a look with the heart.',
    tw: '心裡裝著，就是想。',
    ja: '心で見る、それが「想」。',
    ko: '마음으로 보는 게 생각.',
    de: 'Es bedeutet „an jemanden denken“: mit dem Herzen sehen.',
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
