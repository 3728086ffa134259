import type { Talk } from './talk';

/** He has something to say and begins with the weather. */
export const star: Talk = {
  goal: {
    zh: '成功表白',
    en: 'Tell her that you like her',
    tw: '成功告白',
    ja: '告白を成功させよう',
    ko: '고백에 성공하기',
    de: 'Sag ihr, dass du sie magst',
  },
  hint: {
    zh: '玩笑开过了，就说真心话。',
    en: 'One joke is fine. Then say what you really feel.',
    tw: '玩笑開過了，就說真心話。',
    ja: '冗談は最初だけ。あとは本当の気持ちを。',
    ko: '농담은 처음에만. 그다음엔 진심을 말해.',
    de: 'Ein Scherz ist erlaubt. Dann sag, was du wirklich fühlst.',
  },
  partner: { zh: '女神', en: 'Dream Girl', tw: '女神', ja: 'あこがれの人', ko: '첫사랑', de: 'Traumfrau' },
  faces: ['tx5', 'tx4'],
  first: 3001,
  script: {
    zh: `
      成功表白
      空白
      在吗？今晚的月亮很圆。
      在吗？你的猫又上树了。
      圆吗？我这边在下雨。
      啊？它不是在我腿上吗？
      雨也是好雨，像在敲小鼓。
      那你带伞了吗？我给你送。
      你今天怎么像个诗人{2}
      你人真好，可是我在家呀。
      那是我看错了，满脑子都是你家猫……和你。
      那树上的是我，快来救我。
      突然说什么呢{10}
      我帮你叫消防员了，再见。
      诗是抄来的。
      诗只有一句：我喜欢你。
      那把原作者介绍给我吧。
      我也喜欢你，等这句话很久了{8}
      那我送碗热汤，顺便说一声喜欢你。
      那跑腿费记得转我。
      转了，不用再来了。
      没什么，手滑。
      说我喜欢你，猫可以作证。
      哦，那早点睡。
      猫点头了，那我也点头{3}
      她说去睡了，一睡就是三天。
      猫说：早该这样了。`,
    en: `
      Tell her that you like her
      Blank
      Hi! What a full moon tonight.
      Hi! Your cat is up the tree again.
      Full? It is raining over here.
      What? She is on my lap.
      Nice rain, though. Like little drums.
      Do you need an umbrella? I'll bring one.
      Since when are you a poet?{2}
      You're sweet, but I'm at home.
      My mistake. I keep thinking of your cat... and you.
      Then it's me up here. Help!
      Where does that come from?{10}
      I called the fire brigade. Bye.
      I copied that line.
      My poem has one line: I like you.
      Then introduce me to the author.
      I like you, too. What took you so long?{8}
      Then I'll bring soup, and say that I like you.
      Then you owe me the bus fare.
      Paid. No need to come again.
      Nothing. My thumb slipped.
      I like you. The cat is my witness.
      Oh. Good night, then.
      The cat nods, and so do I{3}
      She went to bed. For three days.
      The cat has known for weeks.`,
    tw: `
      成功告白
      空白
      在嗎？今晚的月亮很圓。
      在嗎？你的貓又上樹了。
      圓嗎？我這邊在下雨。
      啊？牠不是在我腿上嗎？
      雨也是好雨，像在敲小鼓。
      那你帶傘了嗎？我給你送。
      你今天怎麼像個詩人{2}
      你人真好，可是我在家呀。
      那是我看錯了，滿腦子都是你家貓……和你。
      那樹上的是我，快來救我。
      突然說什麼呢{10}
      我幫你叫消防員了，再見。
      詩是抄來的。
      詩只有一句：我喜歡你。
      那把原作者介紹給我吧。
      我也喜歡你，等這句話很久了{8}
      那我送碗熱湯，順便說一聲喜歡你。
      那跑腿費記得轉我。
      轉了，不用再來了。
      沒什麼，手滑。
      說我喜歡你，貓可以作證。
      哦，那早點睡。
      貓點頭了，那我也點頭{3}
      她說去睡了，一睡就是三天。
      貓說：早該這樣了。`,
    ja: `
      告白を成功させよう
      くうはく
      ねえ、今夜は満月だよ。
      ねえ、きみの猫がまた木の上にいるよ。
      満月？こっちは雨だけど。
      え？私のひざの上にいるよ。
      いい雨だね。小さな太鼓みたい。
      傘ある？届けるよ。
      今日は詩人みたいだね{2}
      やさしいね。でも家にいるの。
      見まちがいだ。きみの猫と…きみのことばかり考えてて。
      じゃあ木の上にいるのはぼくだ。助けて。
      急にどうしたの{10}
      消防署に電話しておいたね。さよなら。
      その詩、どこかで写したんだ。
      詩は一行だけ。きみが好き。
      じゃあ作者を紹介して。
      私も好き。ずっと待ってたよ{8}
      じゃあスープを届けて、好きって言うね。
      じゃあ配達代をお願い。
      払ったよ。もう来なくていいからね。
      なんでもない、指がすべった。
      きみが好き。証人は猫。
      そう。おやすみ。
      猫がうなずいたから、私も{3}
      彼女は寝ると言って、三日たった。
      猫「やっとか」`,
    ko: `
      고백에 성공하기
      빈칸
      안녕? 오늘 보름달이 떴어.
      안녕? 네 고양이 또 나무에 올라갔어.
      보름달? 여긴 비 오는데.
      응? 지금 내 무릎 위에 있는데.
      비도 좋네. 작은북 치는 소리 같아.
      우산 있어? 갖다줄게.
      오늘따라 시인 같네{2}
      착하다. 그런데 나 집이야.
      잘못 봤나 봐. 네 고양이랑… 네 생각만 하다가.
      그럼 나무 위에 있는 건 나야. 살려 줘.
      갑자기 무슨 소리야{10}
      소방서에 전화해 뒀어. 안녕.
      그 시는 베낀 거야.
      시는 한 줄이야. 너를 좋아해.
      그럼 원작자를 소개해 줘.
      나도 좋아해. 오래 기다렸어{8}
      그럼 따뜻한 국을 들고 가서 좋아한다고 말할게.
      그럼 배달비 좀 보내 줘.
      보냈어. 이제 안 와도 돼.
      아무것도 아냐, 손이 미끄러졌어.
      너를 좋아해. 고양이가 증인이야.
      아, 그럼 잘 자.
      고양이가 끄덕이네. 나도 끄덕{3}
      그녀는 자러 간다더니 사흘째 잔다.
      고양이: 진작 그럴 것이지.`,
    de: `
      Sag ihr, dass du sie magst
      Leer
      Hallo! Heute ist Vollmond.
      Hallo! Deine Katze sitzt wieder im Baum.
      Vollmond? Hier regnet es.
      Was? Sie liegt auf meinem Schoß.
      Schöner Regen. Wie kleine Trommeln.
      Brauchst du einen Schirm? Ich bring dir einen.
      Seit wann bist du Dichter?{2}
      Lieb von dir, aber ich bin daheim.
      Verguckt. Ich denke nur an deine Katze ... und an dich.
      Dann bin ich das im Baum. Hilfe!
      Wie kommst du denn darauf?{10}
      Die Feuerwehr ist unterwegs. Tschüss.
      Das habe ich abgeschrieben.
      Mein Gedicht hat eine Zeile: Ich mag dich.
      Dann stell mir den Dichter vor.
      Ich dich auch. Das hat gedauert{8}
      Dann bringe ich dir Suppe und sage: Ich mag dich.
      Dann schuldest du mir das Busgeld.
      Bezahlt. Du musst nicht wiederkommen.
      Nichts. Vertippt.
      Ich mag dich. Die Katze ist Zeugin.
      Ach so. Gute Nacht.
      Die Katze nickt, und ich auch{3}
      Sie ging schlafen. Drei Tage lang.
      Die Katze weiß es seit Wochen.`,
  },
  steps: [
    [[3003, 3004], [[3005], [3006]], 2, [1, 2], [-1, -1]],
    [[3007, 3008], [[3009], [3010]], 2, [3, 4], [-1, -1]],
    [[3011, 3012], [[3013], [3014]], 0, [5, -1], [3026, -1]],
    [[3015, 3016], [[3017], [3018]], 1, [], [3026, 3027]],
    [[3019, 3020], [[3018], [3021]], 0, [], [3026, 3027]],
    [[3022, 3023], [[3024], [3025]], 1, [], [3026, 3027]],
  ],
};
