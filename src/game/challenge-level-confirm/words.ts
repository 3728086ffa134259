import type { Text } from '../../language/text';

export default {
  sureToSkip: {
    zh: '跳过此关卡将失去挑战\n机会，您确定要跳过吗？',
    en: 'Skip it and the chance\nis gone. Sure?',
    tw: '跳過此關卡將失去挑戰\n機會，您確定要跳過嗎？',
    ja: '飛ばすと挑戦の機会を\n失います。いいですか？',
    ko: '건너뛰면 도전 기회가\n사라져요. 괜찮아요?',
    de: 'Übersprungen ist die\nChance weg. Wirklich?',
  },
} satisfies Record<string, Text>;
