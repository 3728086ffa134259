/*
 * Holds the texts on milestones. The %s takes the reward's figure, and the adviser page uses speed
 * and income for its own message too.
 */
import type { Text } from '../../language/text';

export default {
  milestones: { zh: '里程碑', en: 'Milestones', tw: '里程碑', ja: '節目', ko: '이정표', de: 'Meilensteine' },
  speed: {
    zh: '咨询速度x%s',
    en: 'Speed x%s',
    tw: '諮詢速度x%s',
    ja: 'スピードx%s',
    ko: '속도 x%s',
    de: 'Tempo x%s',
  },
  income: { zh: '收益x%s', en: 'Income x%s', tw: '收益x%s', ja: '収入x%s', ko: '수입 x%s', de: 'Gewinn x%s' },
} satisfies Record<string, Text>;
