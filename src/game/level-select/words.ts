import type { Text } from '../../language/text';

export default {
  fresh: { zh: '新关卡', en: 'New', tw: '新關卡', ja: 'NEW', ko: 'NEW', de: 'Neu' },
} satisfies Record<string, Text>;
