import type { Talk } from './talk';

/** On the first of April. Nothing can go wrong. */
export const dad: Talk = {
  goal: {
    zh: '整蛊老爸',
    en: 'Prank your dad',
    tw: '整蠱老爸',
    ja: 'お父さんをからかおう',
    ko: '아빠에게 장난치기',
    de: 'Nimm Papa auf den Arm',
  },
  hint: {
    zh: '今天说什么，老爸都会信。',
    en: 'Today Dad believes anything you say.',
    tw: '今天說什麼，老爸都會信。',
    ja: '今日は何を言っても、父さんは信じる。',
    ko: '오늘은 뭐라고 해도 아빠가 믿어.',
    de: 'Heute glaubt Papa dir alles.',
  },
  partner: { zh: '爸爸', en: 'Dad', tw: '爸爸', ja: 'お父さん', ko: '아빠', de: 'Papa' },
  faces: ['tx11', 'tx12'],
  first: 1001,
  script: {
    zh: `
      爸，家里的冰箱在跑步！
      爸，电视离家出走了！
      什么？！我马上回来{14}
      你快点，它已经跑到三楼了。
      不用急，它饿了自己会回来。
      你妈知道吗？
      知道，她在旁边加油。
      她骑着洗衣机去追了。
      等等……今天几号？
      四月一号{2}
      是爱你的第一万天。
      好小子，今晚你洗碗！
      那碗也还是你洗{1}
      老爸笑了一路。`,
    en: `
      Dad, the fridge is running!
      Dad, the TV has run away from home!
      What?! I'm on my way{14}
      Hurry, it has reached the third floor.
      No rush, it'll be back when it gets hungry.
      Does your mother know?
      Yes, she is cheering it on.
      She went after it on the washing machine.
      Wait... what's the date today?
      The first of April{2}
      Day ten thousand of loving you.
      Very funny. You do the dishes tonight!
      And you still do the dishes{1}
      Dad laughed all the way home.`,
    tw: `
      爸，家裡的冰箱在跑步！
      爸，電視離家出走了！
      什麼？！我馬上回來{14}
      你快點，它已經跑到三樓了。
      不用急，它餓了自己會回來。
      你媽知道嗎？
      知道，她在旁邊加油。
      她騎著洗衣機去追了。
      等等……今天幾號？
      四月一號{2}
      是愛你的第一萬天。
      好小子，今晚你洗碗！
      那碗也還是你洗{1}
      老爸笑了一路。`,
    ja: `
      お父さん、冷蔵庫が走ってる！
      お父さん、テレビが家出した！
      なんだって？！すぐ帰る{14}
      急いで、もう三階まで行ったよ。
      大丈夫、おなかがすいたら帰ってくるよ。
      お母さんは知ってるのか？
      うん、横で応援してる。
      洗濯機に乗って追いかけていった。
      待てよ…今日は何日だ？
      四月一日{2}
      お父さん大好き一万日目。
      やったな。今夜の皿洗いはまかせた！
      でも皿洗いはまかせた{1}
      お父さんは帰り道ずっと笑っていた。`,
    ko: `
      아빠, 냉장고가 뛰어다녀!
      아빠, 텔레비전이 가출했어!
      뭐라고?! 지금 바로 간다{14}
      빨리 와, 벌써 3층까지 갔어.
      천천히 와, 배고프면 돌아오겠지.
      엄마도 아니?
      응, 옆에서 응원하고 있어.
      세탁기를 타고 쫓아갔어.
      잠깐… 오늘 며칠이지?
      4월 1일{2}
      아빠를 사랑한 지 만 번째 날.
      요 녀석, 오늘 설거지는 네가 해!
      그래도 설거지는 네가 해{1}
      아빠는 오는 내내 웃었다.`,
    de: `
      Papa, der Kühlschrank läuft weg!
      Papa, der Fernseher ist ausgerissen!
      Was?! Ich komme sofort{14}
      Beeil dich, er ist schon im dritten Stock.
      Keine Eile, wenn er Hunger hat, kommt er wieder.
      Weiß deine Mutter davon?
      Ja, sie feuert ihn an.
      Sie reitet ihm auf der Waschmaschine nach.
      Moment ... welcher Tag ist heute?
      Der erste April{2}
      Der zehntausendste, an dem ich dich lieb habe.
      Na warte. Heute spülst du!
      Spülen musst du trotzdem{1}
      Papa hat den ganzen Heimweg gelacht.`,
  },
  steps: [
    [[1001, 1002], [[1003], [1003]], 2, [1, 1], [-1, -1]],
    [[1004, 1005], [[1006], [1006]], 2, [2, 2], [-1, -1]],
    [[1007, 1008], [[1009], [1009]], 2, [3, 3], [-1, -1]],
    [[1010, 1011], [[1012], [1013]], 2, [], [-1, 1014]],
  ],
};
