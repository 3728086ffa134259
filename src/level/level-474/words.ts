/*
 * Holds the prompt, the win line and the hint for cleaning the wall, each in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The win line needs the whale of the mural. The hint asks for every corner, though the rules are
 * content with a little over 0.8.
 */
export default {
  prompt: {
    zh: '帮工人清洁外墙。',
    en: 'Help him clean the wall.',
    tw: '幫工人清潔外牆。',
    ja: '壁の掃除を手伝って。',
    ko: '외벽 청소를 도와줘.',
    de: 'Hilf ihm, die Wand zu putzen.',
  },
  win: {
    zh: '鲸鱼：谁把灯打开了？',
    en: 'The whale asks who turned on the light.',
    tw: '鯨魚：誰把燈打開了？',
    ja: 'クジラ「電気つけたの、だれ？」',
    ko: '고래: 누가 불 켰어?',
    de: 'Der Wal fragt, wer das Licht angemacht hat.',
  },
  hint: {
    zh: '用手指擦，擦遍每个角落。',
    en: 'Rub with your finger, into every corner.',
    tw: '用手指擦，擦遍每個角落。',
    ja: '指でこすって、すみずみまで。',
    ko: '손가락으로 구석구석 문질러.',
    de: 'Reib mit dem Finger, bis in jede Ecke.',
  },
} satisfies LevelWords;
