import type { Talk } from './talk';

/** Granny has arranged it all. */
export const date: Talk = {
  goal: {
    zh: '成功相亲',
    en: 'Win over your blind date',
    tw: '成功相親',
    ja: 'お見合いを成功させよう',
    ko: '소개팅에 성공하기',
    de: 'Gewinn das Herz deines Blind Dates',
  },
  hint: {
    zh: '不吹牛，不抱怨。',
    en: 'No bragging, no complaining.',
    tw: '不吹牛，不抱怨。',
    ja: '自慢しない、文句も言わない。',
    ko: '허풍도 불평도 금물.',
    de: 'Nicht prahlen, nicht klagen.',
  },
  partner: {
    zh: '你女神',
    en: 'Your Date',
    tw: '你女神',
    ja: 'お見合い相手',
    ko: '소개팅 상대',
    de: 'Dein Date',
  },
  faces: ['tx19', 'tx20'],
  opening: [10001],
  first: 10001,
  script: {
    zh: `
      你好，介绍人说你很特别？
      介绍人是我奶奶，她说谁都特别。
      特别准时，也特别能吃。
      奶奶真可爱{2}她还说什么了？
      能吃是福{1}那你平时开什么车？
      她说你笑起来像春天。
      她说让我多吃菜。
      替我谢谢奶奶{1}对了，你平时开什么车？
      跑车，给你看照片。
      dlg_10010.png
      自行车，铃铛很响。
      这车后面怎么有发条？
      ads_10013
      环保又健康，我喜欢{7}我烤的饼干你收到了吗？
      收到了，太好吃了，一块都没剩。
      收到了，正好用来顶门。
      真的吗{3}那我再烤一盆！你等我回消息很久了吧？
      那你和门慢慢聊。
      三个小时，手机充了两次电。
      没有，我也刚拿起手机。
      那你再等等吧。
      你真体贴。那……周日见？{8}
      介绍人说：下一位。
      奶奶已经在挑桌布了。`,
    en: `
      Hello! I hear you are something special?
      That was my granny. She says so of everybody.
      Always on time, and always hungry.
      How sweet{2}What else did she say?
      I like people who eat{1}And what do you drive?
      That your smile is like spring.
      That I should eat my greens.
      Thank her for me{1}By the way, what do you drive?
      A sports car. Here's a photo.
      dlg_10010.png
      A bicycle. With a very loud bell.
      Why is there a key to wind it up?
      ads_10013
      Green and healthy, I like that{7}Did you get my biscuits?
      Yes, delicious! Not a crumb is left.
      Yes, they hold my door open.
      Really?{3}I'll bake more! Did you wait long for my reply?
      Then have a nice chat with your door.
      Three hours. I charged my phone twice.
      No, I only just picked up my phone.
      Then wait a little longer.
      You're kind. So... Sunday?{8}
      Granny says: next, please.
      Granny is choosing tablecloths already.`,
    tw: `
      你好，介紹人說你很特別？
      介紹人是我奶奶，她說誰都特別。
      特別準時，也特別能吃。
      奶奶真可愛{2}她還說什麼了？
      能吃是福{1}那你平時開什麼車？
      她說你笑起來像春天。
      她說讓我多吃菜。
      替我謝謝奶奶{1}對了，你平時開什麼車？
      跑車，給你看照片。
      dlg_10010.png
      腳踏車，鈴鐺很響。
      這車後面怎麼有發條？
      ads_10013
      環保又健康，我喜歡{7}我烤的餅乾你收到了嗎？
      收到了，太好吃了，一塊都沒剩。
      收到了，正好用來頂門。
      真的嗎{3}那我再烤一盆！你等我回訊息很久了吧？
      那你和門慢慢聊。
      三個小時，手機充了兩次電。
      沒有，我也剛拿起手機。
      那你再等等吧。
      你真體貼。那……週日見？{8}
      介紹人說：下一位。
      奶奶已經在挑桌布了。`,
    ja: `
      はじめまして。とても特別な人だとか？
      祖母の紹介ですね。みんなにそう言うんです。
      特別に時間に正確で、特別に食べます。
      かわいいおばあさま{2}ほかには何て？
      よく食べる人、好きです{1}車は何に乗ってますか？
      笑顔が春みたいだって。
      野菜を食べなさいって。
      お礼を伝えてね{1}ところで、車は何に乗ってますか？
      スポーツカーです。写真をどうぞ。
      dlg_10010.png
      自転車です。ベルが自慢です。
      どうして後ろにゼンマイが？
      ads_10013
      エコで健康的ですね{7}私のクッキー、届きました？
      はい、おいしくて一枚も残ってません。
      はい、ドアを押さえるのに便利です。
      本当？{3}また焼きますね！返事、ずいぶん待ちました？
      ではドアとごゆっくり。
      三時間です。二回充電しました。
      いいえ、今スマホを見たところです。
      では、もう少しお待ちください。
      やさしいんですね。じゃあ…日曜日に？{8}
      祖母いわく「はい、次の方」
      祖母はもうテーブルクロスを選んでいる。`,
    ko: `
      안녕하세요, 아주 특별한 분이라면서요?
      저희 할머니가 그러셨죠? 다들 특별하다고 하세요.
      특별히 시간을 잘 지키고, 특별히 잘 먹습니다.
      할머니 귀여우시다{2}또 뭐라고 하셨어요?
      잘 먹는 사람 좋아요{1}차는 뭐 타세요?
      웃는 얼굴이 봄 같으시대요.
      저보고 채소 많이 먹으래요.
      고맙다고 전해 주세요{1}참, 차는 뭐 타세요?
      스포츠카요. 사진 보세요.
      dlg_10010.png
      자전거요. 종소리가 아주 커요.
      차 뒤에 왜 태엽이 있어요?
      ads_10013
      친환경에 건강까지, 좋네요{7}제가 구운 과자 받으셨어요?
      네, 너무 맛있어서 하나도 안 남았어요.
      네, 문 받치는 데 딱 좋아요.
      정말요?{3}또 구울게요! 답장 오래 기다리셨죠?
      그럼 문이랑 천천히 얘기하세요.
      세 시간요. 충전을 두 번 했어요.
      아뇨, 저도 방금 휴대폰 봤어요.
      그럼 조금 더 기다리세요.
      다정하시네요. 그럼… 일요일에 볼까요?{8}
      할머니 말씀. 다음 분.
      할머니는 벌써 식탁보를 고르신다.`,
    de: `
      Hallo! Sie sollen etwas ganz Besonderes sein?
      Das war meine Oma. Das sagt sie von allen.
      Besonders pünktlich, und besonders hungrig.
      Wie süß{2}Was sagt sie noch?
      Wer gut isst, gefällt mir{1}Und was fahren Sie?
      Dass Ihr Lächeln wie der Frühling ist.
      Dass ich mehr Gemüse essen soll.
      Danken Sie ihr von mir{1}Übrigens, was fahren Sie?
      Einen Sportwagen. Hier ist ein Foto.
      dlg_10010.png
      Fahrrad. Mit sehr lauter Klingel.
      Warum kann man den aufziehen?
      ads_10013
      Grün und gesund, das mag ich{7}Kamen meine Kekse an?
      Ja, köstlich! Kein Krümel ist übrig.
      Ja, sie halten mir die Tür auf.
      Wirklich?{3}Ich backe neue! Haben Sie lange auf mich gewartet?
      Dann plaudern Sie schön mit der Tür.
      Drei Stunden. Ich musste zweimal laden.
      Nein, ich sehe auch gerade erst aufs Telefon.
      Dann warten Sie noch ein bisschen.
      Sie sind lieb. Also ... Sonntag?{8}
      Oma sagt: Der Nächste, bitte.
      Oma sucht schon Tischdecken aus.`,
  },
  steps: [
    [[10002, 10003], [[10004], [10005]], 2, [1, 2], [-1, -1]],
    [[10006, 10007], [[10008], [10008]], 2, [2, 2], [-1, -1]],
    [[10009, 10011], [[10012], [10014]], 1, [-1, 3], [10023, -1]],
    [[10015, 10016], [[10017], [10018]], 0, [4, -1], [10023, -1]],
    [[10019, 10020], [[10021], [10022]], 1, [], [10023, 10024]],
  ],
  more: { 10009: [10010] },
};
