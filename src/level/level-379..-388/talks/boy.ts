import type { Talk } from './talk';

/** A hero of the television has to prove that he is one. */
export const boy: Talk = {
  goal: {
    zh: '让小明相信你是电视里的土豆侠',
    en: 'Convince Ming that you are Captain Potato',
    tw: '讓小明相信你是電視裡的馬鈴薯俠',
    ja: 'ミンくんに「ポテト仮面」だと信じさせよう',
    ko: '밍이가 너를 감자맨이라고 믿게 하기',
    de: "Überzeug Ming, dass du Käpt'n Kartoffel bist",
  },
  hint: {
    zh: '小孩要看证据，越神气越好。',
    en: 'Kids want proof. The flashier, the better.',
    tw: '小孩要看證據，越神氣越好。',
    ja: '子どもは証拠が見たい。派手なほどいい。',
    ko: '아이들은 증거를 원해. 멋질수록 좋아.',
    de: 'Kinder wollen Beweise. Je toller, desto besser.',
  },
  partner: { zh: '小明', en: 'Ming', tw: '小明', ja: 'ミンくん', ko: '밍이', de: 'Ming' },
  faces: ['tx13', 'tx14'],
  first: 7001,
  script: {
    zh: `
      你好小明，我是电视里的土豆侠。
      嘘！别告诉别人，我是土豆侠。
      我不信！土豆侠怎么会发消息？
      英雄也要有手机，不然怎么接求救电话？
      今天坏蛋放假，我也闲着。
      那你证明给我看！
      不用证明，大人从不骗人。
      看，这是我的自拍！
      dlg_7009.png
      骗人！我要去写作业了。
      哇，披风是真的！那你会飞吗？
      会，不过今天的机票太贵。
      当然，这是刚才在云上拍的。
      dlg_7014.png
      土豆侠！{21}请收我做徒弟！
      小明去看动画片了。
      小明今晚吃了三碗土豆泥。
      下集更精彩。`,
    en: `
      Hello Ming, I'm Captain Potato from TV.
      Psst! Tell nobody, but I'm Captain Potato.
      No way! Captain Potato doesn't text.
      How else would people call for help?
      The villains have a day off. So do I.
      Then prove it!
      No need. Grown-ups never lie.
      Look, here's a selfie!
      dlg_7009.png
      Liar! I'd rather do my homework.
      Wow, a real cape! Can you fly, too?
      Yes, but tickets are so expensive today.
      Sure, I just took this up in the clouds.
      dlg_7014.png
      Captain Potato!{21}Please teach me!
      Ming went to watch cartoons.
      Ming had three bowls of mash tonight.
      More in the next episode.`,
    tw: `
      你好小明，我是電視裡的馬鈴薯俠。
      噓！別告訴別人，我是馬鈴薯俠。
      我不信！馬鈴薯俠怎麼會傳訊息？
      英雄也要有手機，不然怎麼接求救電話？
      今天壞蛋放假，我也閒著。
      那你證明給我看！
      不用證明，大人從不騙人。
      看，這是我的自拍！
      dlg_7009.png
      騙人！我要去寫作業了。
      哇，披風是真的！那你會飛嗎？
      會，不過今天的機票太貴。
      當然，這是剛才在雲上拍的。
      dlg_7014.png
      馬鈴薯俠！{21}請收我做徒弟！
      小明去看動畫片了。
      小明今晚吃了三碗馬鈴薯泥。
      下集更精彩。`,
    ja: `
      やあミンくん、テレビのポテト仮面だよ。
      しーっ！ないしょだけど、ポテト仮面なんだ。
      うそだ！ポテト仮面はメールしないもん。
      電話がないと、助けを呼べないだろう？
      今日は悪者が休みだから、ひまなんだ。
      じゃあ、しょうこを見せて！
      いらないよ。大人はうそをつかない。
      ほら、自撮りだよ！
      dlg_7009.png
      うそつき！宿題するからね。
      わあ、本物のマントだ！飛べるの？
      飛べるけど、今日は航空券が高くてね。
      もちろん。さっき雲の上で撮ったよ。
      dlg_7014.png
      ポテト仮面だ！{21}弟子にしてください！
      ミンくんはアニメを見に行った。
      ミンくんは今夜、マッシュポテトを三杯食べた。
      次回もお楽しみに。`,
    ko: `
      안녕 밍이, 나는 텔레비전에 나오는 감자맨이야.
      쉿! 비밀인데, 내가 감자맨이야.
      거짓말! 감자맨이 무슨 문자를 해?
      영웅도 전화가 있어야 구조 요청을 받지.
      오늘은 악당들이 쉬는 날이라 한가해.
      그럼 증명해 봐!
      필요 없어. 어른은 거짓말 안 해.
      자, 내 셀카야!
      dlg_7009.png
      거짓말쟁이! 나 숙제할 거야.
      와, 진짜 망토다! 날 수도 있어?
      응, 그런데 오늘은 비행기표가 너무 비싸.
      물론이지. 방금 구름 위에서 찍었어.
      dlg_7014.png
      감자맨이다!{21}제자로 받아 주세요!
      밍이는 만화를 보러 갔다.
      밍이는 오늘 으깬 감자를 세 그릇 먹었다.
      다음 편은 더 재밌다.`,
    de: `
      Hallo Ming, ich bin Käpt'n Kartoffel aus dem Fernsehen.
      Psst! Sag's keinem: Ich bin Käpt'n Kartoffel.
      Glaub ich nicht! Käpt'n Kartoffel schreibt keine Nachrichten.
      Wie sollen mich die Leute sonst um Hilfe rufen?
      Die Schurken haben heute frei. Ich also auch.
      Dann beweis es!
      Nicht nötig. Erwachsene lügen nie.
      Schau, ein Foto von mir!
      dlg_7009.png
      Lügner! Da mach ich lieber Hausaufgaben.
      Wow, ein echter Umhang! Kannst du auch fliegen?
      Ja, aber die Flugkarten sind heute so teuer.
      Klar, das ist von eben, über den Wolken.
      dlg_7014.png
      Käpt'n Kartoffel!{21}Bring mir das bei!
      Ming schaut jetzt Zeichentrick.
      Ming aß heute drei Teller Kartoffelbrei.
      Fortsetzung folgt.`,
  },
  steps: [
    [[7001, 7002], [[7003], [7003]], 2, [1, 1], [-1, -1]],
    [[7004, 7005], [[7006], [7006]], 2, [2, 2], [-1, -1]],
    [[7007, 7008], [[7010], [7011]], 1, [-1, 3], [7016, -1]],
    [[7013, 7012], [[7015], [7010]], 0, [], [7016, 7017]],
  ],
  more: { 7008: [7009], 7013: [7014] },
};
