import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '为什么不该和她吵架？',
    en: "Why shouldn't he argue with her?",
    tw: '為什麼不該和她吵架？',
    ja: 'なぜ彼女とケンカしてはいけない？',
    ko: '왜 여자 친구와 다투면 안 될까?',
    de: 'Warum sollte er nicht mit ihr streiten?',
  },
  win: {
    zh: '谁吵醒的，谁负责哄睡。',
    en: 'Whoever wakes it puts it back to bed.',
    tw: '誰吵醒的，誰負責哄睡。',
    ja: '起こした人が、寝かしつける決まり。',
    ko: '깨운 사람이 다시 재우기.',
    de: 'Wer es weckt, bringt es wieder ins Bett.',
  },
  hint: {
    zh: '袋子里怎么有呼噜声？等他们说完，拉开看看。',
    en: 'Who is snoring in there? Let them finish, then unzip.',
    tw: '袋子裡怎麼有呼嚕聲？等他們說完，拉開看看。',
    ja: '袋の中でだれかがいびき？言い終わったら、開けてみよう。',
    ko: '주머니에서 웬 코 고는 소리? 말이 끝나면 지퍼를 열어 봐.',
    de: 'Wer schnarcht denn da? Lass sie ausreden, dann zieh den Reißverschluss auf.',
  },
  reproach: {
    zh: '你根本不懂 我的感受！',
    en: "You just don't get me!",
    tw: '你根本不懂 我的感受！',
    ja: '私の気持ち、全然わかってない！',
    ko: '넌 내 마음을 하나도 몰라!',
    de: 'Du verstehst mich einfach nicht!',
  },
  answer: {
    zh: '明明是你 无理取闹！',
    en: "You're the one making a fuss!",
    tw: '明明是你 無理取鬧！',
    ja: '騒いでるのはきみのほうだろ！',
    ko: '괜히 화내는 건 너잖아!',
    de: 'Du machst doch hier das Theater!',
  },
  apology: {
    zh: '老婆我错了,你别生气',
    en: "Sorry, darling. Don't be cross.",
    tw: '老婆我錯了,你別生氣',
    ja: 'ごめん、ぼくが悪かった。',
    ko: '여보, 내가 잘못했어.',
    de: 'Tut mir leid, Schatz. Sei nicht böse.',
  },
} satisfies LevelWords;
