/*
 * Gives the level its texts in six languages, with the prompt borrowed from the gears component.
 * The hint's advice to begin at one end suits the straight row in train.ts.
 */
import gearsWords from '../../component/gears/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: gearsWords.prompt,
  win: {
    zh: '谁说猪不会飞？',
    en: "Who said pigs can't fly?",
    tw: '誰說豬不會飛？',
    ja: '「豚は飛べない」と言ったのはだれ？',
    ko: '누가 돼지는 못 난다고 했나?',
    de: 'Wer sagt, dass Schweine nicht fliegen?',
  },
  hint: {
    zh: '从一头量起：第一个空位差多少，就放多大的齿轮。',
    en: 'Begin at one end. The gap tells the size of the gear.',
    tw: '從一頭量起：第一個空位差多少，就放多大的齒輪。',
    ja: '端から順に。すき間の幅で、歯車の大きさがわかる。',
    ko: '한쪽 끝부터. 틈이 톱니바퀴의 크기를 알려 줘.',
    de: 'Fang an einem Ende an. Die Lücke verrät die Größe.',
  },
} satisfies LevelWords;
