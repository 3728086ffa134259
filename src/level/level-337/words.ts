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
    zh: '鱼和羊一锅煮，真鲜。',
    en: 'It means delicious: fish and lamb in one pot.',
    tw: '魚和羊一鍋煮，真鮮。',
    ja: '魚と羊をいっしょに煮て「鮮」。',
    ko: '생선과 양을 함께 끓이면 신선한 맛.',
    de: 'Es bedeutet „köstlich“: Fisch und Lamm in einem Topf.',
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
