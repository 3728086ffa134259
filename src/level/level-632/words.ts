/*
 * Holds prompt, win line and hint of the balloon level in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The win line counts four, one and none. It fits only as long as the prefab has four balloons and
 * ENOUGH is 3, which leaves one for the landing.
 */
export default {
  prompt: {
    zh: '救救被气球带走的孩子。',
    en: 'Get the child down safely.',
    tw: '救救被氣球帶走的孩子。',
    ja: '風船に運ばれた子を助けて。',
    ko: '풍선에 매달린 아이를 구해 줘.',
    de: 'Hol das Kind heil herunter.',
  },
  win: {
    zh: '四只是起飞，一只是降落，零只是麻烦。',
    en: 'Four for take-off, one for landing. None for trouble.',
    tw: '四顆是起飛，一顆是降落，零顆是麻煩。',
    ja: '四つで離陸、一つで着陸、ゼロなら事件。',
    ko: '넷이면 이륙, 하나면 착륙, 없으면 큰일.',
    de: 'Vier zum Starten, einer zum Landen. Keiner wäre dumm.',
  },
  hint: {
    zh: '太多飞走，太少摔下。刚刚好就好。',
    en: 'Too many go up. None go down too fast.',
    tw: '太多飛走，太少摔下。剛剛好就好。',
    ja: '多いと飛ぶ。なければ落ちる。ちょうどいい数は？',
    ko: '많으면 날아가고 없으면 떨어져. 딱 좋은 수는?',
    de: 'Viele steigen. Keine fallen. Dazwischen schwebt man.',
  },
} satisfies LevelWords;
