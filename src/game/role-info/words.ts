/*
 * Holds the popup's title and the name under the figure, in six languages.
 */
import type { Text } from '../../language/text';

export default {
  title: { zh: '我', en: 'Me', tw: '我', ja: 'わたし', ko: '나', de: 'Ich' },
  me: {
    zh: '高富帅',
    en: 'Mr Perfect',
    tw: '高富帥',
    ja: 'イケメン富豪',
    ko: '재벌 미남',
    de: 'Mr Perfect',
  },
} satisfies Record<string, Text>;
