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
    zh: '庄稼红得像火。',
    en: 'It means autumn: the fields look like fire.',
    tw: '莊稼紅得像火。',
    ja: '稲が火のように色づく「秋」。',
    ko: '곡식이 불처럼 물드는 가을.',
    de: 'Es bedeutet „Herbst“: Die Felder leuchten wie Feuer.',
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
