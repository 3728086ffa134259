/*
 * Holds the question, the winning line and the hint of the werewolf level in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint speaks of ending the day because lowering the sun, not any of the goods, is the
 * solution.
 */
export default {
  prompt: {
    zh: '谁是狼人？',
    en: 'Who is the werewolf?',
    tw: '誰是狼人？',
    ja: '狼男はだれ？',
    ko: '늑대인간은 누구?',
    de: 'Wer ist der Werwolf?',
  },
  win: {
    zh: '难怪他刮胡子这么费刀片。',
    en: 'That explains his razor bill.',
    tw: '難怪他刮鬍子這麼費刀片。',
    ja: 'どうりでカミソリ代がかさむわけだ。',
    ko: '어쩐지 면도기 값이 많이 들더라.',
    de: 'Das erklärt seine Rasiererrechnung.',
  },
  hint: {
    zh: '狼人白天也上班，晚上才露馅。',
    en: 'By day they all look alike. So end the day.',
    tw: '狼人白天也上班，晚上才露餡。',
    ja: '昼間はみんな普通の人。では、昼を終わらせよう。',
    ko: '낮에는 다 똑같아 보여. 그럼 낮을 끝내 봐.',
    de: 'Am Tag sehen alle harmlos aus. Also beende den Tag.',
  },
} satisfies LevelWords;
