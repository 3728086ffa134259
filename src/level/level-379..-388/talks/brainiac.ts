import type { Talk } from './talk';

/** Riddles about characters; who reads other letters gets riddles of the own language. */
export const brainiac: Talk = {
  goal: {
    zh: '猜字谜',
    en: 'Solve the riddles',
    tw: '猜字謎',
    ja: 'なぞなぞを解こう',
    ko: '수수께끼 풀기',
    de: 'Löse die Rätsel',
  },
  hint: {
    zh: '把字拼起来：杰、奈、吉。别打退堂鼓。',
    en: 'The comb, the towel, the bottle. And no chickening out.',
    tw: '把字拼起來：杰、奈、吉。別打退堂鼓。',
    ja: 'フライパン、メガネ、おふろ。そして、弱気にならないこと。',
    ko: '빗, 수건, 병. 그리고 못 한다는 말은 하지 마.',
    de: 'Der Kamm, das Handtuch, die Flasche. Und nicht kneifen.',
  },
  partner: { zh: '学霸', en: 'Brainiac', tw: '學霸', ja: '優等生', ko: '전교 1등', de: 'Schlaukopf' },
  faces: ['tx7', 'tx6'],
  opening: [4002],
  first: 4001,
  script: {
    zh: `
      猜字谜
      要不要测一下你的智商
      来吧，谁怕谁
      第一题：木头下面四点火。猜一个字。
      杰
      点
      不错嘛{7}第二题：大字当头，示字在后。猜一个字。
      你把题目点着了。
      奈
      答
      厉害！最后一题：士字底下张开口。猜一个字。
      答非所问，说的就是你。
      仕
      吉
      口呢？被你吃了吗？
      天哪，我封你为字谜大师{17}
      不要了吧，我智商不行
      别谦虚，就三道小题，真不来？
      行吧，来吧
      还是不要了，我真不行
      好吧，那我去找别人聊了。
      哎呀，失策了！
      从今天起，请叫我字谜大师。`,
    en: `
      Solve the riddles
      Shall we see how clever you are?
      Bring it on
      First: what has teeth but never bites?
      A comb
      A crocodile
      Not bad{7}Second: what gets wetter the more it dries?
      Please never comb a crocodile.
      A towel
      A fish
      Impressive! Last one: what has a neck but no head?
      Please never dry a fish.
      A giraffe
      A bottle
      Have another look at that giraffe.
      I hereby name you Master of Riddles{17}
      Better not, I'm not that clever
      Don't be shy. Three little ones?
      Fine, go on
      No, really, I can't
      All right, I'll ask somebody else.
      Oops, wrong move!
      From now on, call me Master of Riddles.`,
    tw: `
      猜字謎
      要不要測一下你的智商
      來吧，誰怕誰
      第一題：木頭下面四點火。猜一個字。
      杰
      點
      不錯嘛{7}第二題：大字當頭，示字在後。猜一個字。
      你把題目點著了。
      奈
      答
      厲害！最後一題：士字底下張開口。猜一個字。
      答非所問，說的就是你。
      仕
      吉
      口呢？被你吃了嗎？
      天哪，我封你為字謎大師{17}
      不要了吧，我智商不行
      別謙虛，就三道小題，真不來？
      行吧，來吧
      還是不要了，我真不行
      好吧，那我去找別人聊了。
      哎呀，失策了！
      從今天起，請叫我字謎大師。`,
    ja: `
      なぞなぞを解こう
      どれくらい頭がいいか、試してみる？
      望むところだ
      第一問。パンはパンでも食べられないパンは？
      フライパン
      メロンパン
      やるね{7}第二問。かけてもかけても走らないものは？
      メロンパンはおいしいよ。
      メガネ
      うま
      すごい！最後の問題。上は大水、下は大火事、なあに？
      うまは走るよ。
      ふんすい
      おふろ
      ふんすいは燃えないよ。
      あなたを「なぞなぞ名人」に任命します{17}
      やめとく、頭に自信がないから
      そう言わずに。三問だけだよ？
      わかった、やるよ
      やっぱり無理です
      じゃあ、ほかの人に聞いてみるね。
      しまった、失敗！
      今日から「なぞなぞ名人」と呼んで。`,
    ko: `
      수수께끼 풀기
      네가 얼마나 똑똑한지 볼까?
      좋아, 덤벼
      첫 번째. 이는 있는데 물지 못하는 것은?
      빗
      악어
      제법인데{7}두 번째. 말릴수록 젖는 것은?
      악어 머리는 빗지 마.
      수건
      물고기
      대단해! 마지막. 목은 있는데 머리가 없는 것은?
      물고기는 말리지 마.
      기린
      병
      기린을 다시 한번 봐.
      너를 수수께끼 대장으로 임명한다{17}
      됐어, 나 머리 나빠
      겸손하긴. 딱 세 문제인데?
      그래, 해 보자
      아냐, 진짜 못 해
      알았어, 다른 사람한테 물어볼게.
      아차, 실수!
      오늘부터 수수께끼 대장이라고 불러.`,
    de: `
      Löse die Rätsel
      Wollen wir sehen, wie schlau du bist?
      Nur her damit
      Erstens: Was hat Zähne und beißt nie?
      Ein Kamm
      Ein Krokodil
      Nicht schlecht{7}Zweitens: Was wird nass, wenn es trocknet?
      Kämm bitte nie ein Krokodil.
      Ein Handtuch
      Ein Fisch
      Stark! Und zuletzt: Was hat einen Hals und keinen Kopf?
      Trockne bitte nie einen Fisch.
      Eine Giraffe
      Eine Flasche
      Sieh dir die Giraffe noch mal an.
      Hiermit ernenne ich dich zum Rätselmeister{17}
      Lieber nicht, so schlau bin ich nicht
      Nur keine Scheu. Drei kleine?
      Na gut, los
      Nein, wirklich nicht
      Schön, dann frage ich jemand anderen.
      Hoppla, danebengegriffen!
      Ab heute heiße ich Rätselmeister.`,
  },
  steps: [
    [[4003, 4017], [[4004], [4018]], 2, [1, 4], [-1, -1]],
    [[4005, 4006], [[4007], [4008]], 0, [2, -1], [4022, -1]],
    [[4009, 4010], [[4011], [4012]], 0, [3, -1], [4022, -1]],
    [[4013, 4014], [[4015], [4016]], 1, [], [4022, 4023]],
    [[4019, 4020], [[4004], [4021]], 0, [1, -1], [4022, 4023]],
  ],
};
