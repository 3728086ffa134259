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
  /** The game is long on its way, or got lost: the page asks for it until it comes. */
  delay: {
    zh: '游戏卡在半路了。\n网络一好，它自己会来。',
    en: 'The game is stuck on its way.\nOnce you are back online,\nit comes by itself.',
    tw: '遊戲卡在半路了。\n網路一好，它自己會來。',
    ja: 'ゲームが途中で止まっています。\n通信が戻れば、ひとりで来ます。',
    ko: '게임이 오는 길에 멈췄어요.\n연결이 돌아오면 알아서 와요.',
    de: 'Das Spiel steckt unterwegs fest.\nSobald du wieder Netz hast,\nkommt es von selbst.',
  },
  /** It came twice, and didn't start. */
  failure: {
    zh: '游戏来了，却没能启动。\n请刷新页面。\n还不行，就换个新一点的浏览器。',
    en: "The game is here, but doesn't start.\nPlease reload the page.\nStill nothing? Try a newer browser.",
    tw: '遊戲來了，卻沒能啟動。\n請重新整理頁面。\n還不行，就換個新一點的瀏覽器。',
    ja: 'ゲームは届きましたが、始まりません。\nページを再読み込みしてください。\nだめなら、新しいブラウザで。',
    ko: '게임이 왔는데 시작되지 않아요.\n페이지를 새로고침해 주세요.\n그래도 안 되면 더 새로운 브라우저로요.',
    de: 'Das Spiel ist da, startet aber nicht.\nBitte lade die Seite neu.\nHilft das nicht, nimm einen neueren Browser.',
  },
  /** The browser lacks what the game can't do without. */
  lack: {
    zh: '这个浏览器玩不了这个游戏。\n换个新一点的试试。',
    en: "This browser can't play the game.\nPlease try a newer one.",
    tw: '這個瀏覽器玩不了這個遊戲。\n換個新一點的試試。',
    ja: 'このブラウザでは遊べません。\n新しいブラウザでお試しください。',
    ko: '이 브라우저로는 할 수 없어요.\n더 새로운 브라우저로 해 보세요.',
    de: 'Dieser Browser kann das Spiel nicht spielen.\nBitte nimm einen neueren.',
  },
} satisfies Record<string, Text>;
