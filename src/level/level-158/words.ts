/*
 * Holds the prompt, win line and hint of this level in six languages. No text is spoken in the
 * scene, so the prefab passes the whole object on to level and reads none of it itself.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '为什么他会感到紧张？',
    en: 'Why is he so nervous?',
    tw: '為什麼他會感到緊張？',
    ja: 'なぜそわそわしているの？',
    ko: '왜 이렇게 안절부절못할까?',
    de: 'Warum ist er so nervös?',
  },
  win: {
    zh: '零分，也算是个整数。',
    en: 'Zero is a round number, too.',
    tw: '零分，也算是個整數。',
    ja: '0点。まるはもらえた。',
    ko: '빵점. 동그라미는 받았네.',
    de: 'Null Punkte sind auch eine runde Sache.',
  },
  hint: {
    zh: '他为什么坐得离抱枕这么近？',
    en: 'What is he sitting so close to?',
    tw: '他為什麼坐得離抱枕這麼近？',
    ja: 'どうしてクッションのそばを離れないの？',
    ko: '왜 쿠션 옆을 안 떠날까?',
    de: 'Warum weicht er dem Kissen nicht von der Seite?',
  },
} satisfies LevelWords;
