/*
 * Holds the prompt, win and hint of level 196, each in the same six languages. The hint gives away
 * that the sky itself can be moved, which nothing in the prompt tells; the win is spoken by the
 * stone.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '拆散这对看流星雨的情侣。',
    en: 'Come between the two stargazers.',
    tw: '拆散這對看流星雨的情侶。',
    ja: '流星群を見る二人の間に割りこめ。',
    ko: '유성우를 보는 두 사람을 떼어 놔.',
    de: 'Bring die zwei Sterngucker auseinander.',
  },
  win: {
    zh: '石头：这儿没人坐吧？',
    en: 'Rock: Is this seat taken?',
    tw: '石頭：這裡沒人坐吧？',
    ja: '石「ここ、空いてます？」',
    ko: '돌: 여기 자리 있나요?',
    de: 'Stein: Ist hier noch frei?',
  },
  hint: {
    zh: '那颗流星差一点就到了，帮天空挪一挪。',
    en: 'That meteor is a little off. Could the sky move over?',
    tw: '那顆流星差一點就到了，幫天空挪一挪。',
    ja: 'あの流れ星、ちょっとずれている。空ごと動かそう。',
    ko: '저 유성이 살짝 빗나갔네. 하늘을 옮겨 볼까?',
    de: 'Der Meteor liegt leicht daneben. Rück mal den Himmel.',
  },
} satisfies LevelWords;
