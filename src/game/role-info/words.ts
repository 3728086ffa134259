import type { Text } from '../../language/text';

export default {
  title: { zh: '我', en: 'Me', tw: '我', ja: 'わたし', ko: '나', de: 'Ich' },
  me: {
    zh: '高富帅',
    en: 'Tall, rich, handsome',
    tw: '高富帥',
    ja: 'イケメン富豪',
    ko: '재벌 미남',
    de: 'Groß, reich, schön',
  },
} satisfies Record<string, Text>;
