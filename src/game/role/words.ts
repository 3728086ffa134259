/*
 * Holds the gallery's texts in six languages. The view picks a group's title by its index, which
 * is displayType − 1, so the order of the groups carries meaning: displayType 2 gets the second
 * title, "Too gorgeous". The text about the next fan is rich text with its own colours.
 */
import type { Text } from '../../language/text';

/**
 * Each language of `next` has one %d, wherever its grammar wants it, and the view fills in the
 * levels that are left. With the next fan at level 12 and 7 reached, the English line ends in 5.
 */
export default {
  club: {
    zh: '我的后援团',
    en: 'My fan club',
    tw: '我的後援團',
    ja: 'わたしの応援団',
    ko: '나의 응원단',
    de: 'Mein Fanclub',
  },
  groups: [
    {
      zh: '超能力者',
      en: 'Superpowers',
      tw: '超能力者',
      ja: '超能力者たち',
      ko: '초능력자',
      de: 'Superkräfte',
    },
    {
      zh: '倾国倾城',
      en: 'Too gorgeous',
      tw: '傾國傾城',
      ja: '美しすぎる面々',
      ko: '미모 폭발',
      de: 'Zu schön',
    },
    {
      zh: '美女尤物',
      en: 'Leading ladies',
      tw: '美女尤物',
      ja: '魅惑のレディたち',
      ko: '매력 만점 그녀들',
      de: 'Große Damen',
    },
  ],
  toRecruit: {
    zh: '待招募',
    en: 'Still out there',
    tw: '待招募',
    ja: 'まだどこかに',
    ko: '아직 어딘가에',
    de: 'Noch unterwegs',
  },
  get: { zh: '获得', en: 'Get it', tw: '獲得', ja: 'もらう', ko: '받기', de: 'Holen' },
  full: {
    zh: '显示位置已满',
    en: 'The stage is full',
    tw: '顯示位置已滿',
    ja: 'ステージは満員です',
    ko: '자리가 꽉 찼어요',
    de: 'Die Bühne ist voll',
  },
  next: {
    zh: '<color=#493222>再过</c><color=#ff445e>%d</color><color=#493222>关可获得</color><color=#ff445e>新粉丝</color>',
    en: '<color=#493222>Levels to a </color><color=#ff445e>new fan</color><color=#493222>: </color><color=#ff445e>%d</color>',
    tw: '<color=#493222>再過</c><color=#ff445e>%d</color><color=#493222>關可獲得</color><color=#ff445e>新粉絲</color>',
    ja: '<color=#493222>あと</color><color=#ff445e>%d</color><color=#493222>問で</color><color=#ff445e>新しいファン</color>',
    ko: '<color=#ff445e>%d</color><color=#493222>판 더 깨면 </color><color=#ff445e>새 팬</color>',
    de: '<color=#493222>Noch </color><color=#ff445e>%d</color><color=#493222> Level bis zum </color><color=#ff445e>neuen Fan</color>',
  },
} satisfies Record<string, Text | Text[]>;
