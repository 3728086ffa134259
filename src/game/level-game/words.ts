import type { Text } from '../../language/text';

export default {
  level: { zh: '第%d关', en: 'Level %d', tw: '第%d關', ja: 'ステージ%d', ko: '%d단계', de: 'Level %d' },
  allDone: {
    zh: '你已通关所有关卡',
    en: 'That was the last one. For now.',
    tw: '你已通關所有關卡',
    ja: '全部解いた。今のところは。',
    ko: '다 깼어요. 지금까지는요.',
    de: 'Das war das letzte. Vorerst.',
  },
} satisfies Record<string, Text>;
