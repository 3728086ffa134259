/*
 * Texts of the level screen, one per language under each key. The view hands the `zh` entry to its
 * level label, its toast and its closing message; `%d` marks where the level number goes.
 */
import type { Text } from '../../language/text';

export default {
  notLoaded: {
    zh: '这一关没加载出来，点重玩再试。',
    en: 'This level got lost on its way. Try a restart.',
    tw: '這一關沒載入，點重玩再試。',
    ja: 'ステージが迷子です。やり直してみて。',
    ko: '단계를 불러오지 못했어요. 다시 시작해 보세요.',
    de: 'Das Level ging unterwegs verloren. Starte es neu.',
  },
  level: { zh: '第%d关', en: 'Level %d', tw: '第%d關', ja: '第%d問', ko: '%d단계', de: 'Level %d' },
  allDone: {
    zh: '你已通关所有关卡',
    en: 'That was the last one. For now.',
    tw: '你已通關所有關卡',
    ja: '全部解いた。今のところは。',
    ko: '다 깼어요. 지금까지는요.',
    de: 'Das war das letzte. Vorerst.',
  },
} satisfies Record<string, Text>;
