import type { Text } from '../language/text';

/** What the page itself says, before any file of the game is there. */
export default {
  /** Every game shows this notice when it comes up. */
  notice: {
    zh: `《健康游戏忠告》
抵制不良游戏，拒绝盗版游戏。
注意自我保护，谨防受骗上当。
适度游戏益脑，沉迷游戏伤身。
合理安排时间，享受健康生活。`,
    en: `A word before you play
Play good games, and no stolen ones.
Take care, and trust no easy prizes.
A little play wakes up the mind.
A lot of it ruins the posture.`,
    tw: `《健康遊戲忠告》
抵制不良遊戲，拒絕盜版遊戲。
注意自我保護，謹防受騙上當。
適度遊戲益腦，沉迷遊戲傷身。
合理安排時間，享受健康生活。`,
    ja: `あそぶ前にひとこと
海賊版はあそばない。
うまい話にはのらない。
少しのゲームは頭にいい。
長すぎるゲームは腰にくる。`,
    ko: `게임 전에 한마디
나쁜 게임, 불법 복제는 사절.
달콤한 말에 속지 말기.
적당한 게임은 머리에 좋고,
지나친 게임은 허리에 나빠요.`,
    de: `Ein Wort vorweg
Nur gute Spiele, keine geklauten.
Pass auf dich auf und fall auf keinen Köder rein.
Ein bisschen Spielen hält den Kopf wach.
Zu viel davon tut nur im Rücken weh.`,
  },
  /** The greeting says this when the game itself doesn't come. */
  delay: {
    zh: '游戏卡在半路了。\n网络一好，它自己会来。',
    en: 'The game is stuck on its way.\nOnce you are back online,\nit comes by itself.',
    tw: '遊戲卡在半路了。\n網路一好，它自己會來。',
    ja: 'ゲームが途中で止まっています。\n通信が戻れば、ひとりで来ます。',
    ko: '게임이 오는 길에 멈췄어요.\n연결이 돌아오면 알아서 와요.',
    de: 'Das Spiel steckt unterwegs fest.\nSobald du wieder Netz hast,\nkommt es von selbst.',
  },
} satisfies Record<string, Text>;
