import type { Talk } from './talk';

/** Saturday evening is free. */
export const lily: Talk = {
  goal: {
    zh: '营造一场浪漫的约会',
    en: 'Plan a romantic evening',
    tw: '營造一場浪漫的約會',
    ja: 'ロマンチックなデートにしよう',
    ko: '낭만적인 데이트 준비하기',
    de: 'Plane einen romantischen Abend',
  },
  hint: {
    zh: '爱情片的主角会怎么说？',
    en: 'What would the hero of a love film say?',
    tw: '愛情片的主角會怎麼說？',
    ja: '恋愛映画の主人公なら何と言う？',
    ko: '로맨스 영화의 주인공이라면 뭐라고 할까?',
    de: 'Was würde der Held in einem Liebesfilm sagen?',
  },
  partner: { zh: '小莉', en: 'Lily', tw: '小莉', ja: 'リリー', ko: '릴리', de: 'Lilli' },
  faces: ['tx15', 'tx16'],
  opening: [8001],
  first: 8001,
  script: {
    zh: `
      周六我有空，你有什么安排吗？
      有，我的安排是睡觉。
      有，带你去海边看日落。
      那祝你好梦。
      哇，好浪漫{3}几点见？
      五点，我四点就去等你。
      五点，我从不迟到。
      那我也早点出门{1}要带什么吗？
      上次你也这么说，我等了两小时。
      带钱包，我忘了我的。
      带上你的笑容，其他的我来。
      那风景你自己看吧。
      嘴真甜{2}晚饭吃什么？
      烛光、烤鱼，还有满天星星。
      泡面，加个蛋算隆重。
      {9}{8}{22}{8}
      那你和蛋一起隆重吧。
      浪漫离家出走了。
      连海鸥都看得脸红了。`,
    en: `
      I'm free on Saturday. Any plans?
      Yes. Sleeping.
      Yes: you, me and a sunset by the sea.
      Sweet dreams, then.
      Wow, how romantic{3}What time?
      Five. I'll be there from four.
      Five. I'm never late.
      Then I'll come early, too{1}Shall I bring anything?
      You said so last time. I waited two hours.
      Your purse. I forgot mine.
      Just your smile. I'll bring the rest.
      Then enjoy the view alone.
      Charmer{2}And what's for dinner?
      Candles, grilled fish and a sky full of stars.
      Instant noodles. With an egg, to be festive.
      {9}{8}{22}{8}
      Then be festive with your egg.
      Romance has left the building.
      Even the seagulls blushed.`,
    tw: `
      週六我有空，你有什麼安排嗎？
      有，我的安排是睡覺。
      有，帶你去海邊看日落。
      那祝你好夢。
      哇，好浪漫{3}幾點見？
      五點，我四點就去等你。
      五點，我從不遲到。
      那我也早點出門{1}要帶什麼嗎？
      上次你也這麼說，我等了兩小時。
      帶錢包，我忘了我的。
      帶上你的笑容，其他的我來。
      那風景你自己看吧。
      嘴真甜{2}晚飯吃什麼？
      燭光、烤魚，還有滿天星星。
      泡麵，加個蛋算隆重。
      {9}{8}{22}{8}
      那你和蛋一起隆重吧。
      浪漫離家出走了。
      連海鷗都看得臉紅了。`,
    ja: `
      土曜日あいてるよ。何か予定ある？
      ある。寝る。
      ある。海で夕日を見よう。
      じゃあ、いい夢を。
      わあ、すてき{3}何時にする？
      五時。四時から待ってるよ。
      五時。遅刻したことないから。
      じゃあ早めに行くね{1}何か持っていく？
      前もそう言って、二時間待ったよ。
      財布。ぼくのは忘れたから。
      笑顔だけでいいよ。あとは任せて。
      景色は一人で見てね。
      口がうまいね{2}晩ごはんは？
      キャンドルと焼き魚と満天の星。
      カップ麺。お祝いに卵つき。
      {9}{8}{22}{8}
      じゃあ卵とお祝いして。
      ロマンスは家出した。
      カモメまで赤くなった。`,
    ko: `
      토요일에 시간 있는데, 무슨 계획 있어?
      있어. 자는 거.
      있어. 바닷가에서 같이 노을 보자.
      그럼 좋은 꿈 꿔.
      와, 낭만적이다{3}몇 시에 볼까?
      다섯 시. 네 시부터 기다릴게.
      다섯 시. 나 절대 안 늦어.
      그럼 나도 일찍 나갈게{1}뭐 가져갈까?
      저번에도 그래 놓고 두 시간 기다렸어.
      지갑. 내 건 깜빡했거든.
      웃는 얼굴만. 나머지는 내가 챙길게.
      그럼 경치는 혼자 봐.
      말도 예쁘게 하네{2}저녁은 뭐 먹어?
      촛불, 생선구이, 그리고 가득한 별.
      컵라면. 특별히 달걀도 넣어서.
      {9}{8}{22}{8}
      그럼 달걀이랑 특별하게 보내.
      낭만이 가출했다.
      갈매기까지 얼굴이 빨개졌다.`,
    de: `
      Am Samstag habe ich Zeit. Hast du was vor?
      Ja. Schlafen.
      Ja: mit dir den Sonnenuntergang am Meer ansehen.
      Dann träum schön.
      Oh, wie romantisch{3}Um wie viel Uhr?
      Um fünf. Ich warte schon ab vier.
      Um fünf. Ich bin nie zu spät.
      Dann komme ich auch früher{1}Soll ich was mitbringen?
      Das hast du letztes Mal auch gesagt. Ich stand zwei Stunden da.
      Deinen Geldbeutel. Meinen vergesse ich.
      Nur dein Lächeln. Den Rest bringe ich.
      Dann genieß die Aussicht allein.
      Schmeichler{2}Und was gibt es zu essen?
      Kerzen, Fisch vom Grill und tausend Sterne.
      Tütensuppe. Mit Ei, zur Feier des Tages.
      {9}{8}{22}{8}
      Dann feiere mit deinem Ei.
      Die Romantik ist ausgezogen.
      Sogar die Möwen wurden rot.`,
  },
  steps: [
    [[8002, 8003], [[8004], [8005]], 1, [-1, 1], [8018, -1]],
    [[8006, 8007], [[8008], [8009]], 0, [2, -1], [8018, -1]],
    [[8010, 8011], [[8012], [8013]], 1, [-1, 3], [8018, -1]],
    [[8014, 8015], [[8016], [8017]], 0, [], [8018, 8019]],
  ],
};
