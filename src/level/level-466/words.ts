/*
 * Holds the question, the line after winning and the hint, each in the same six languages. The
 * satisfies clause has the compiler check them against LevelWords, so a text of the wrong shape is
 * found before the game runs.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '谁是吸血鬼？',
    en: 'Who is the vampire?',
    tw: '誰是吸血鬼？',
    ja: '吸血鬼はだれ？',
    ko: '누가 흡혈귀일까?',
    de: 'Wer ist der Vampir?',
  },
  win: {
    zh: '她才三百岁，还是个孩子。',
    en: 'She is only three hundred. Just a child.',
    tw: '她才三百歲，還是個孩子。',
    ja: 'まだ三百歳。ほんの子ども。',
    ko: '겨우 삼백 살. 아직 어린애다.',
    de: 'Sie ist erst dreihundert. Fast noch ein Kind.',
  },
  hint: {
    zh: '盖子下面的东西，有人最怕闻。打开看看。',
    en: "Somebody here can't stand what is under that cover. Lift it.",
    tw: '蓋子下面的東西，有人最怕聞。打開看看。',
    ja: 'ふたの下のものが苦手な人がいる。開けてみよう。',
    ko: '뚜껑 밑의 냄새를 질색하는 이가 있어. 열어 봐.',
    de: 'Einer hier hasst, was unter der Haube ist. Heb sie hoch.',
  },
} satisfies LevelWords;
