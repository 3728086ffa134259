/*
 * The text on the badge of an unlocked mode not yet begun.
 */
import type { Text } from '../../language/text';

export default {
  fresh: { zh: '新', en: 'New', tw: '新', ja: 'NEW', ko: 'NEW', de: 'Neu' },
} satisfies Record<string, Text>;
