import type { Text } from '../../language/text';

export default {
  follow: { zh: '关注有礼', en: 'Follow us', tw: '關注有禮', ja: 'フォロー', ko: '팔로우', de: 'Folgen' },
} satisfies Record<string, Text>;
