import type { Talk } from './talk';

/** Her birthday party is hidden all over the flat. */
export const wife: Talk = {
  goal: {
    zh: '不要露出马脚',
    en: "Don't spoil her surprise",
    tw: '不要露出馬腳',
    ja: 'サプライズを隠し通せ',
    ko: '깜짝 파티 들키지 않기',
    de: 'Verrate die Überraschung nicht',
  },
  hint: {
    zh: '生日、蛋糕、客人，一个字都别提。',
    en: 'Not a word about birthdays, cakes or guests.',
    tw: '生日、蛋糕、客人，一個字都別提。',
    ja: '誕生日もケーキもお客も、ひと言も出さないこと。',
    ko: '생일, 케이크, 손님 얘기는 한마디도 하지 마.',
    de: 'Kein Wort von Geburtstag, Kuchen oder Gästen.',
  },
  partner: { zh: '老婆', en: 'Wife', tw: '老婆', ja: '妻', ko: '아내', de: 'Ehefrau' },
  faces: ['tx17', 'tx18'],
  opening: [9001, 9002],
  first: 9001,
  script: {
    zh: `
      老公，沙发边上这是什么？
      dlg_9001.png
      楼下小朋友的气球，从窗户飘进来的。
      别看！是你生日会用的！
      哦，那窗户怎么关着？
      生日会？{18}
      因为蛋糕怕吹风。
      我刚关的，外面凉，你别感冒了。
      还有蛋糕？{18}
      真体贴{1}那你妈怎么在衣柜里？
      她在帮你找那件红毛衣。
      因为厨房里已经站不下了。
      妈真好{15}那我出去买点菜。
      厨房里……还有谁？
      惊喜提前结束了。
      门一开，全家喊：生日快乐！`,
    en: `
      Darling, what is this next to the sofa?
      dlg_9001.png
      The neighbours' balloon. It came in through the window.
      Don't look! It's for your birthday party!
      Oh? But the window is shut.
      Birthday party?{18}
      Draughts are bad for the cake.
      I just shut it, so that you don't catch a cold.
      There's a cake?{18}
      How thoughtful{1}And why is your mum in the wardrobe?
      She is looking for your red pullover.
      Because the kitchen is full.
      She's a dear{15}I'll pop out to the shops.
      Full... of whom?
      The surprise ended early.
      The door opened, and everybody cheered.`,
    tw: `
      老公，沙發邊上這是什麼？
      dlg_9001.png
      樓下小朋友的氣球，從窗戶飄進來的。
      別看！是你生日會用的！
      哦，那窗戶怎麼關著？
      生日會？{18}
      因為蛋糕怕吹風。
      我剛關的，外面涼，你別感冒了。
      還有蛋糕？{18}
      真體貼{1}那你媽怎麼在衣櫃裡？
      她在幫你找那件紅毛衣。
      因為廚房裡已經站不下了。
      媽真好{15}那我出去買點菜。
      廚房裡……還有誰？
      驚喜提前結束了。
      門一開，全家喊：生日快樂！`,
    ja: `
      あなた、ソファの横のこれは何？
      dlg_9001.png
      近所の子の風船。窓から入ってきたんだ。
      見ちゃだめ！誕生日会のだから！
      そう？窓は閉まってるけど。
      誕生日会？{18}
      ケーキに風はよくないからね。
      さっき閉めたんだ。きみがかぜをひかないように。
      ケーキもあるの？{18}
      やさしいのね{1}お義母さんがクローゼットにいるのは？
      きみの赤いセーターを探してくれてる。
      台所がもう満員だから。
      いいお義母さん{15}ちょっと買い物に行くね。
      満員って…だれで？
      サプライズは早めに終わった。
      ドアが開いて、みんなで「おめでとう！」`,
    ko: `
      여보, 소파 옆에 이게 뭐야?
      dlg_9001.png
      이웃집 꼬마 풍선이야. 창문으로 들어왔어.
      보지 마! 당신 생일 파티에 쓸 거야!
      그래? 창문은 닫혀 있는데.
      생일 파티?{18}
      케이크에 바람이 들면 안 되니까.
      방금 닫았어. 당신 감기 걸릴까 봐.
      케이크도 있어?{18}
      다정하네{1}그런데 어머님은 왜 옷장에 계셔?
      당신 빨간 스웨터를 찾아 주시는 거야.
      부엌이 꽉 차서.
      어머님 최고{15}나 장 좀 보고 올게.
      부엌에… 또 누가 있어?
      깜짝 파티가 일찍 끝났다.
      문이 열리고 모두 외쳤다. 생일 축하해!`,
    de: `
      Schatz, was ist das neben dem Sofa?
      dlg_9001.png
      Ein Ballon der Nachbarskinder. Kam durchs Fenster.
      Nicht gucken! Der ist für deine Feier!
      So? Das Fenster ist aber zu.
      Was für eine Feier?{18}
      Zugluft schadet der Torte.
      Eben zugemacht, damit du dich nicht erkältest.
      Es gibt Torte?{18}
      Wie lieb{1}Und warum steht deine Mutter im Schrank?
      Sie sucht deinen roten Pullover.
      Weil die Küche schon voll ist.
      Die Gute{15}Ich geh kurz einkaufen.
      Voll ... mit wem?
      Die Überraschung war früher dran.
      Die Tür ging auf, und alle riefen: Alles Gute!`,
  },
  steps: [
    [[9003, 9004], [[9005], [9006]], 0, [1, -1], [9015, -1]],
    [[9007, 9008], [[9009], [9010]], 1, [-1, 2], [9015, -1]],
    [[9011, 9012], [[9013], [9014]], 0, [], [9015, 9016]],
  ],
};
