import type { Talk } from './talk';

/** It is ten o'clock, and a desk is empty. */
export const boss: Talk = {
  goal: {
    zh: '解释',
    en: 'Explain why you are late',
    tw: '解釋',
    ja: '遅刻の言い訳をしよう',
    ko: '늦은 이유 둘러대기',
    de: 'Erklär, warum du zu spät bist',
  },
  hint: {
    zh: '再离谱也行，只要你一直在干活。',
    en: 'Any tall tale will do, as long as you were working in it.',
    tw: '再離譜也行，只要你一直在幹活。',
    ja: 'どんなにとんでもない話でもいい。働いていたことにしよう。',
    ko: '아무리 엉뚱해도 좋아. 계속 일하고 있었다고만 해.',
    de: 'Egal wie abenteuerlich: Hauptsache, du hast dabei gearbeitet.',
  },
  partner: { zh: '老板', en: 'Boss', tw: '老闆', ja: '社長', ko: '사장님', de: 'Chef' },
  faces: ['tx10', 'tx1'],
  opening: [6001],
  first: 6001,
  script: {
    zh: `
      十点了，你人呢？
      老板，我在路上！
      老板，我就坐在您后面。
      路上？你家离公司就五分钟。
      我后面是墙。
      我睡过头了。
      一队小鸭过马路，我在指挥交通。
      那你接着睡，睡到下个月吧。
      鸭子都过去了吗？
      对，我在修墙。
      我就是那面墙。
      难怪今天不漏风了。修好了吗？
      墙不领工资，你也不用领了。
      还没，正靠着它补觉。
      修好了，还给您画了一扇窗。
      墙和你，我只留一个。
      有创意！下午来谈加薪{7}
      都过去了，它们向您问好。
      还差最后一只，它在系鞋带。
      善良的员工，奖金一份{17}
      不急，等它系好你再来{2}
      老板把你的假批成了永久。
      全公司都开始养鸭子了。`,
    en: `
      It's ten o'clock. Where are you?
      On my way, boss!
      Right behind you, boss.
      On your way? You live five minutes from here.
      Behind me is a wall.
      I overslept.
      Ducklings are crossing. I'm directing the traffic.
      Then sleep on. Until next month.
      Did all the ducklings make it?
      Yes, I'm repairing it.
      I am the wall.
      So that's why the draught is gone. All done?
      Walls get no wages. Neither do you.
      Not yet, I'm napping against it.
      Done, and I painted you a window.
      The wall or you. I keep the wall.
      Creative! Let's talk about a rise{7}
      All of them, and they send their regards.
      One is left. He is tying his shoe.
      A kind heart! Here is a bonus{17}
      No hurry. Come when he is done{2}
      Your boss gave you leave. For ever.
      Now the whole office keeps ducks.`,
    tw: `
      十點了，你人呢？
      老闆，我在路上！
      老闆，我就坐在您後面。
      路上？你家離公司就五分鐘。
      我後面是牆。
      我睡過頭了。
      一隊小鴨過馬路，我在指揮交通。
      那你接著睡，睡到下個月吧。
      鴨子都過去了嗎？
      對，我在修牆。
      我就是那面牆。
      難怪今天不漏風了。修好了嗎？
      牆不領薪水，你也不用領了。
      還沒，正靠著它補覺。
      修好了，還給您畫了一扇窗。
      牆和你，我只留一個。
      有創意！下午來談加薪{7}
      都過去了，牠們向您問好。
      還差最後一隻，牠在繫鞋帶。
      善良的員工，獎金一份{17}
      不急，等牠繫好你再來{2}
      老闆把你的假批成了永久。
      全公司都開始養鴨子了。`,
    ja: `
      もう十時だぞ。どこにいる？
      社長、向かっています！
      社長のすぐ後ろに座っています。
      向かってる？家から五分だろう。
      後ろは壁だが。
      寝坊しました。
      カモの親子が道を渡っていて、交通整理中です。
      じゃあ来月まで寝ていなさい。
      カモはみんな渡れたか？
      はい、壁を直しています。
      私がその壁です。
      どうりで風が入らない。直ったか？
      壁に給料は出ない。きみにもだ。
      まだです。もたれて寝ています。
      はい。窓の絵も描いておきました。
      壁ときみ、残すのは壁だ。
      いいセンスだ！昇給の話をしよう{7}
      はい、社長によろしくと言っていました。
      あと一羽です。靴ひもを結んでいます。
      心やさしい社員にボーナスだ{17}
      あわてるな、結び終わってから来い{2}
      社長から休みをもらった。ずっと。
      会社じゅうでカモを飼いはじめた。`,
    ko: `
      벌써 열 시인데, 어디 있나?
      사장님, 가는 중입니다!
      사장님 바로 뒤에 앉아 있습니다.
      가는 중? 집에서 5분 거리잖아.
      내 뒤는 벽인데.
      늦잠을 잤습니다.
      오리 가족이 길을 건너서 교통정리 중입니다.
      그럼 다음 달까지 푹 자게.
      오리들은 다 건넜나?
      네, 벽을 고치고 있습니다.
      제가 그 벽입니다.
      어쩐지 바람이 안 새더라. 다 고쳤나?
      벽은 월급이 없네. 자네도.
      아직요. 기대서 자고 있습니다.
      네, 창문도 하나 그려 드렸습니다.
      벽이랑 자네 중에 벽을 남기겠네.
      창의적이야! 월급 올려 줄 얘기나 하지{7}
      네, 사장님께 안부 전해 달랍니다.
      한 마리 남았습니다. 신발 끈을 묶고 있어요.
      착한 직원에게 보너스를 주지{17}
      천천히 하게. 다 묶으면 오고{2}
      사장님이 휴가를 줬다. 영원히.
      이제 온 회사가 오리를 키운다.`,
    de: `
      Es ist zehn. Wo sind Sie?
      Unterwegs, Chef!
      Direkt hinter Ihnen, Chef.
      Unterwegs? Sie wohnen fünf Minuten von hier.
      Hinter mir ist eine Wand.
      Ich habe verschlafen.
      Hier gehen Entenküken über die Straße. Ich regle den Verkehr.
      Dann schlafen Sie weiter. Bis nächsten Monat.
      Sind alle Küken drüben?
      Ja, die repariere ich gerade.
      Ich bin die Wand.
      Darum zieht es nicht mehr. Schon fertig?
      Wände bekommen kein Gehalt. Sie auch nicht.
      Noch nicht, ich schlafe daran.
      Ja, und ein Fenster habe ich Ihnen draufgemalt.
      Die Wand oder Sie. Ich behalte die Wand.
      Kreativ! Reden wir über Ihr Gehalt{7}
      Alle drüben, und sie lassen grüßen.
      Eins fehlt noch. Es bindet sich den Schuh.
      Ein gutes Herz! Dafür gibt es eine Prämie{17}
      Keine Eile. Kommen Sie, wenn es fertig ist{2}
      Der Chef gibt dir frei. Für immer.
      Jetzt hält das ganze Büro Enten.`,
  },
  steps: [
    [[6002, 6003], [[6004], [6005]], 2, [1, 2], [-1, -1]],
    [[6006, 6007], [[6008], [6009]], 1, [-1, 4], [6022, -1]],
    [[6010, 6011], [[6012], [6013]], 0, [3, -1], [6022, -1]],
    [[6014, 6015], [[6016], [6017]], 1, [], [6022, 6023]],
    [[6018, 6019], [[6020], [6021]], 2, [], [-1, 6023]],
  ],
};
