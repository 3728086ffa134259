/*
 * Holds the texts of level 183 in six languages: task, winning line, hint, and what the demon says
 * after drinking the water. Because satisfies checks the table without widening its type, burp
 * stays a known key, and the prefab can read its zh text for the speech bubble.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '使用正确的法术击败炎魔。',
    en: 'Beat the fire demon with the right spell.',
    tw: '使用正確的法術擊敗炎魔。',
    ja: '正しい魔法で炎の魔人を倒そう。',
    ko: '알맞은 마법으로 불의 마왕을 물리쳐.',
    de: 'Besiege den Feuerdämon mit dem richtigen Zauber.',
  },
  win: {
    zh: '炎魔转行做暖手宝了。',
    en: 'He now works as a hand warmer.',
    tw: '炎魔轉行當暖暖包了。',
    ja: '炎の魔人はカイロに転職した。',
    ko: '마왕은 손난로로 전직했다.',
    de: 'Er arbeitet jetzt als Handwärmer.',
  },
  hint: {
    zh: '一个法术不够。把水拖到风上。',
    en: 'One spell is not enough. Drop the water on the wind.',
    tw: '一個法術不夠。把水拖到風上。',
    ja: '魔法ひとつでは足りない。水を風に重ねよう。',
    ko: '마법 하나로는 부족해. 물을 바람에 겹쳐.',
    de: 'Ein Zauber reicht nicht. Zieh das Wasser auf den Wind.',
  },
  burp: {
    zh: '嗝～真解渴！',
    en: 'Burp! Refreshing!',
    tw: '嗝～真解渴！',
    ja: 'ゲプッ、うまい！',
    ko: '꺼억~ 시원하다!',
    de: 'Rülps! Lecker!',
  },
} satisfies LevelWords;
