/*
 * The question of the skip dialog, with the price written out as 100 in each language.
 */
import type { Text } from '../../language/text';

export default {
  question: {
    zh: '跳过此关需要100个脑力币，是否跳过？',
    en: 'Skipping costs 100 coins. Skip?',
    tw: '跳過此關需要100個腦力幣，是否跳過？',
    ja: 'コイン100枚で飛ばす？',
    ko: '코인 100개로 건너뛸까요?',
    de: 'Überspringen kostet 100 Münzen. Ja?',
  },
} satisfies Record<string, Text>;
