import type { Text } from '../../language/text';

export default {
  clue: {
    zh: '需要线索吗？',
    en: 'Need a clue?',
    tw: '需要線索嗎？',
    ja: 'ヒント、ほしい？',
    ko: '단서가 필요해요?',
    de: 'Brauchst du einen Hinweis?',
  },
  yes: { zh: '好的', en: 'Yes!', tw: '好的', ja: 'ほしい', ko: '네', de: 'Ja!' },
} satisfies Record<string, Text>;
