/*
 * Gives the kangaroo level its texts in six languages. Besides prompt, win and hint there are
 * `sigh`, with which the mother turns down salad and shoe, and `doze`, the joey's protest; the
 * prefab reads both by key for its bubbles. The hint asks for a count, since the kilo to lose is
 * the second animal on the scales.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '让袋鼠马上轻一公斤！',
    en: 'Make the kangaroo one kilo lighter!',
    tw: '讓袋鼠馬上輕一公斤！',
    ja: 'カンガルーを今すぐ1キロ軽く！',
    ko: '캥거루를 당장 1킬로 가볍게!',
    de: 'Mach das Känguru ein Kilo leichter!',
  },
  sigh: {
    zh: '试过了，没用。',
    en: 'Tried that for weeks.',
    tw: '試過了，沒用。',
    ja: 'もう試したわ。',
    ko: '벌써 해 봤어.',
    de: 'Hab ich schon probiert.',
  },
  doze: {
    zh: '再睡五分钟！',
    en: 'Five more minutes!',
    tw: '再睡五分鐘！',
    ja: 'あと5分だけ！',
    ko: '5분만 더!',
    de: 'Noch fünf Minuten!',
  },
  win: {
    zh: '这一公斤会自己跳回来。',
    en: 'The kilo will be back for dinner.',
    tw: '這一公斤會自己跳回來。',
    ja: 'その1キロは、夕飯に帰ってくる。',
    ko: '그 1킬로는 저녁 먹으러 돌아온다.',
    de: 'Das Kilo kommt zum Abendessen zurück.',
  },
  hint: {
    zh: '秤上站着几个？',
    en: 'How many are standing on the scales?',
    tw: '秤上站著幾個？',
    ja: 'はかりに乗っているのは何匹？',
    ko: '저울 위엔 몇 마리가 있지?',
    de: 'Wie viele stehen auf der Waage?',
  },
} satisfies LevelWords;
