/*
 * Holds the task, the winning line, the hint and five short answers in six languages. The prefab
 * builds a speech bubble from each answer, for the things that the light may fall on. The monkey's
 * answer serves two spots, its shape and the hiding place.
 */
import type { LevelWords } from '../../language/text';

/**
 * The prefab reads the answers by key, as in words.moon.zh. Since satisfies keeps the exact type,
 * a key renamed here alone fails the type check there.
 */
export default {
  prompt: {
    zh: '找出香蕉在哪！',
    en: 'Where is the banana?',
    tw: '找出香蕉在哪！',
    ja: 'バナナはどこだ！',
    ko: '바나나를 찾아 줘!',
    de: 'Finde die Banane!',
  },
  win: {
    zh: '猴子管这叫代为保管。',
    en: 'The monkey calls it a safe deposit.',
    tw: '猴子管這叫代為保管。',
    ja: 'サル「お預かりしています」',
    ko: '원숭이: 보관해 드린 건데요.',
    de: 'Der Affe nennt es Verwahrung.',
  },
  hint: {
    zh: '弯弯的不一定是香蕉。谁最爱吃香蕉？',
    en: "Bent doesn't mean banana. Who loves them most?",
    tw: '彎彎的不一定是香蕉。誰最愛吃香蕉？',
    ja: '曲がっていてもバナナとは限らない。いちばん好きなのはだれ？',
    ko: '휘었다고 다 바나나는 아니야. 누가 제일 좋아할까?',
    de: 'Nicht alles Krumme ist eine Banane. Wer mag sie am liebsten?',
  },
  moon: {
    zh: '谢谢，我是月亮。',
    en: "Thanks, I'm the moon.",
    tw: '謝謝，我是月亮。',
    ja: 'どうも、月です。',
    ko: '고맙지만, 난 달이야.',
    de: 'Danke, ich bin der Mond.',
  },
  croissant: {
    zh: '我有黄油味！',
    en: 'I smell of butter!',
    tw: '我有奶油味！',
    ja: 'バターの香りでしょ！',
    ko: '나 버터 향 나잖아!',
    de: 'Ich rieche nach Butter!',
  },
  receiver: {
    zh: '您打错了。',
    en: 'Wrong number.',
    tw: '您打錯了。',
    ja: '番号違いです。',
    ko: '잘못 거셨어요.',
    de: 'Falsch verbunden.',
  },
  pepper: {
    zh: '你咬一口试试。',
    en: 'Go on, take a bite.',
    tw: '你咬一口試試。',
    ja: 'かじってみれば？',
    ko: '한입 물어 보시든가.',
    de: 'Beiß ruhig mal rein.',
  },
  // With its mouth full.
  monkey: {
    zh: '唔唔唔……',
    en: 'Mmm-mmf?',
    tw: '唔唔唔……',
    ja: 'もぐもぐ…',
    ko: '우물우물…',
    de: 'Mmm-mpf?',
  },
} satisfies LevelWords;
