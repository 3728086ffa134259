/*
 * Words for the fish tank in six languages, with a hint that points to the box of food, the one
 * thing there that answers a tap.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '喂喂小鱼。',
    en: 'Feed the fish.',
    tw: '餵餵小魚。',
    ja: '魚にえさをあげよう。',
    ko: '물고기에게 밥을 줘.',
    de: 'Füttere die Fische.',
  },
  win: {
    zh: '吃饱了，下次再来。',
    en: 'All fed. Come back soon.',
    tw: '吃飽了，下次再來。',
    ja: 'おなかいっぱい。またね。',
    ko: '배불러요. 또 와요.',
    de: 'Alle satt. Komm bald wieder.',
  },
  hint: {
    zh: '点一点鱼食盒。',
    en: 'Tap the box of food.',
    tw: '點一點魚食盒。',
    ja: 'えさの箱をタップ。',
    ko: '먹이통을 눌러 봐.',
    de: 'Tipp auf die Futterdose.',
  },
} satisfies LevelWords;
