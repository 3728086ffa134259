/*
 * Holds the badge's caption in six languages, checked against Text.
 */
import type { Text } from '../../language/text';

export default {
  follow: { zh: '关注我们', en: 'Follow us', tw: '關注我們', ja: 'フォロー', ko: '팔로우', de: 'Folgen' },
} satisfies Record<string, Text>;
