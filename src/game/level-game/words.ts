import type { Text } from '../../language/text';

export default {
  level: { zh: '第%d关', en: 'Level %d', tw: '第%d關', ja: 'ステージ%d', ko: '%d단계', de: 'Level %d' },
  allDone: {
    zh: '你已通关所有关卡',
    en: 'You have beaten every level',
    tw: '你已通關所有關卡',
    ja: '全ステージクリア！',
    ko: '모든 단계를 깼어요',
    de: 'Alle Level geschafft',
  },
} satisfies Record<string, Text>;
