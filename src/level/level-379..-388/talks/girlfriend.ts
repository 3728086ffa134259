import type { Talk } from './talk';

/** She asks four questions, and each has one answer. */
export const girlfriend: Talk = {
  goal: {
    zh: '生存欲挑战',
    en: 'Survive her questions',
    tw: '生存慾挑戰',
    ja: '彼女の質問を生きのびろ',
    ko: '여자 친구의 질문에서 살아남기',
    de: 'Überleb ihre Fragen',
  },
  hint: {
    zh: '别抖机灵，多说好听的。',
    en: 'Save the jokes. Be charming.',
    tw: '別耍小聰明，多說好聽的。',
    ja: '冗談はなし。うれしくなる言葉を選ぼう。',
    ko: '농담은 넣어 두고 듣기 좋은 말을 해.',
    de: 'Spar dir die Witze. Sei charmant.',
  },
  partner: { zh: '女朋友', en: 'Girlfriend', tw: '女朋友', ja: '彼女', ko: '여자 친구', de: 'Freundin' },
  faces: ['tx3', 'tx2'],
  opening: [2002],
  first: 2001,
  script: {
    zh: `
      生存欲挑战
      我今天有点不一样，你发现了吗？{18}
      发现了，整条街都亮了。
      哦，是灯泡换了吗？
      算你有眼光{1}那我和你妈同时叫你，你先去谁那儿？
      那你去和灯泡过吧！
      我先去吃饭。
      我把两边叫到一起吃饭。
      那你和饭过吧！
      反应挺快嘛{2}我烤的蛋糕好吃吗？
      好吃，可惜只有一个。
      等我喝完这三杯水再说。
      嘻嘻{16}最后一题：我和游戏哪个重要？
      今晚的沙发归你了。
      等我打完这局再回答你。
      什么游戏？我早就删了。
      满分！{3}
      周末陪我逛街八小时哦{8}
      那你和它打一辈子吧。
      求生欲不足，再练练。`,
    en: `
      Survive her questions
      Something about me is different today. Noticed?{18}
      Yes, the whole street got brighter.
      Oh, a new light bulb?
      Good eye{1}Your mum and I both call you. Who comes first?
      Then date the light bulb!
      Dinner comes first.
      I invite you both to dinner.
      Then date your dinner!
      Quick thinking{2}How was my cake?
      Delicious. A pity there was only one.
      Let me finish these three glasses of water.
      Aww{16}Last one: me or your game?
      The sofa is yours tonight.
      I'll tell you after this round.
      What game? I deleted it ages ago.
      Full marks!{3}
      See you on Saturday. Eight hours of shopping{8}
      Then play on. For ever.
      Survival skills: low. Practise.`,
    tw: `
      生存慾挑戰
      我今天有點不一樣，你發現了嗎？{18}
      發現了，整條街都亮了。
      哦，是燈泡換了嗎？
      算你有眼光{1}那我和你媽同時叫你，你先去誰那裡？
      那你去和燈泡過吧！
      我先去吃飯。
      我把兩邊叫到一起吃飯。
      那你和飯過吧！
      反應挺快嘛{2}我烤的蛋糕好吃嗎？
      好吃，可惜只有一個。
      等我喝完這三杯水再說。
      嘻嘻{16}最後一題：我和遊戲哪個重要？
      今晚的沙發歸你了。
      等我打完這局再回答你。
      什麼遊戲？我早就刪了。
      滿分！{3}
      週末陪我逛街八小時哦{8}
      那你和它打一輩子吧。
      求生慾不足，再練練。`,
    ja: `
      彼女の質問を生きのびろ
      今日の私、どこか違うでしょ？{18}
      うん、街じゅうが明るくなった。
      あ、電球かえた？
      見る目あるね{1}お母さんと私が同時に呼んだら、どっちに行く？
      じゃあ電球とつきあえば！
      まずごはんに行く。
      二人ともごはんに招待する。
      じゃあごはんとつきあえば！
      さすが{2}私のケーキ、おいしかった？
      最高。一つしかないのが残念。
      水を三杯飲んでから答えるね。
      えへへ{16}最後の質問。私とゲーム、どっちが大事？
      今夜はソファで寝てね。
      この試合が終わったら答える。
      ゲーム？とっくに消したよ。
      満点！{3}
      週末は八時間お買い物ね{8}
      じゃあ一生遊んでて。
      生存本能が足りない。要練習。`,
    ko: `
      여자 친구의 질문에서 살아남기
      나 오늘 좀 다른데, 알아챘어?{18}
      응, 온 거리가 환해졌어.
      아, 전구 갈았어?
      보는 눈은 있네{1}너희 엄마랑 내가 동시에 부르면 누구한테 먼저 갈 거야?
      그럼 전구랑 사귀어!
      밥부터 먹으러 갈래.
      두 사람 다 밥 먹자고 부를래.
      그럼 밥이랑 사귀어!
      제법인데{2}내가 구운 케이크 맛있었어?
      맛있었어. 하나뿐이라 아쉽다.
      물 세 잔만 마시고 말할게.
      히히{16}마지막 질문. 나야, 게임이야?
      오늘 밤 소파는 네 거야.
      이 판 끝나고 대답할게.
      무슨 게임? 진작에 지웠어.
      만점!{3}
      주말에 여덟 시간 쇼핑하자{8}
      그럼 평생 게임이나 해.
      생존 본능 부족. 더 연습할 것.`,
    de: `
      Überleb ihre Fragen
      Heute ist etwas anders an mir. Merkst du's?{18}
      Ja, die ganze Straße leuchtet.
      Ach, eine neue Glühbirne?
      Gutes Auge{1}Deine Mutter und ich rufen dich. Zu wem gehst du?
      Dann geh doch mit der Glühbirne aus!
      Erst mal zum Essen.
      Ich lade euch beide zum Essen ein.
      Dann geh doch mit dem Essen aus!
      Nicht schlecht{2}Wie war mein Kuchen?
      Köstlich. Schade, dass es nur einer war.
      Moment, erst diese drei Gläser Wasser.
      Hihi{16}Letzte Frage: ich oder dein Spiel?
      Heute Nacht gehört dir das Sofa.
      Sag ich dir nach dieser Runde.
      Welches Spiel? Längst gelöscht.
      Volle Punktzahl!{3}
      Am Samstag gehen wir acht Stunden einkaufen{8}
      Dann spiel weiter. Für immer.
      Überlebensinstinkt: mangelhaft. Bitte üben.`,
  },
  steps: [
    [[2003, 2004], [[2005], [2006]], 0, [1, -1], [2020, -1]],
    [[2007, 2008], [[2009], [2010]], 1, [-1, 2], [2020, -1]],
    [[2011, 2012], [[2013], [2014]], 0, [3, -1], [2020, -1]],
    [[2015, 2016], [[2019], [2017, 2018]], 1, [], [2020, -1]],
  ],
  win: {
    zh: '你活下来了，鞋子没有。',
    en: 'You survived. Your shoes will not.',
    tw: '你活下來了，鞋子沒有。',
    ja: '生きのびた。靴は無理そう。',
    ko: '너는 살아남았다. 신발은 글쎄.',
    de: 'Du hast überlebt. Deine Schuhe eher nicht.',
  },
};
