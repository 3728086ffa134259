/*
 * Supplies the texts for 鲜. The win line cooks fish, 鱼, and sheep, 羊, in one pot, which matches
 * the steaming bowl shown as the clue.
 */
import characterComposerWords from '../../component/character-composer/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: characterComposerWords.prompt,
  win: {
    zh: '鱼和羊一锅煮，真鲜。',
    en: 'It means delicious: fish and lamb in one pot.',
    tw: '魚和羊一鍋煮，真鮮。',
    ja: '魚と羊をいっしょに煮て「鮮」。',
    ko: '생선과 양을 함께 끓이면 신선한 맛.',
    de: 'Es bedeutet „köstlich“: Fisch und Lamm in einem Topf.',
  },
  hint: characterComposerWords.hint,
} satisfies LevelWords;
