/*
 * Texts of the popup for a won item: three headlines, of which the view picks one by item type,
 * with both currencies sharing `luck`. `mayBuild` takes the place of the item's own description
 * when a permit is shown.
 */
import type { Text } from '../../language/text';

export default {
  found: {
    zh: '获得奖励！',
    en: 'Look who is here!',
    tw: '獲得獎勵！',
    ja: 'ごほうびゲット！',
    ko: '보상 획득!',
    de: 'Schau, was da ist!',
  },
  permit: {
    zh: '建造许可！',
    en: 'A building permit!',
    tw: '建造許可！',
    ja: '建築許可！',
    ko: '건축 허가!',
    de: 'Eine Baugenehmigung!',
  },
  mayBuild: {
    zh: '现在可以建造了',
    en: 'You may build it now',
    tw: '現在可以建造了',
    ja: 'もう建てられます',
    ko: '이제 지을 수 있어요',
    de: 'Jetzt darfst du bauen',
  },
  luck: {
    zh: '好运来了！',
    en: 'Lucky you!',
    tw: '好運來了！',
    ja: 'ラッキー！',
    ko: '운이 좋네요!',
    de: 'So ein Glück!',
  },
  tap: {
    zh: '点击任意处收下',
    en: 'Tap to collect',
    tw: '點擊任意處收下',
    ja: 'タップで受け取る',
    ko: '탭해서 받기',
    de: 'Tippen zum Einsacken',
  },
} satisfies Record<string, Text>;
