/*
 * Gives the level its task, its winning line and its hint, each in the same six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint has to fit the rules: the balloon rises because its gravity scale is negative, and it
 * wins by touching the boy.
 */
export default {
  prompt: {
    zh: '抓住气球！',
    en: 'Catch the balloon!',
    tw: '抓住氣球！',
    ja: '風船をつかまえて！',
    ko: '풍선을 잡아!',
    de: 'Fang den Ballon!',
  },
  win: {
    zh: '气球也会走滑梯，只不过是往上滑。',
    en: 'Balloons like slides too. Upside down.',
    tw: '氣球也會溜滑梯，只不過是往上溜。',
    ja: '風船だってすべり台が好き。上向きのね。',
    ko: '풍선도 미끄럼틀을 좋아해. 거꾸로지만.',
    de: 'Auch Ballons mögen Rutschen. Verkehrt herum.',
  },
  hint: {
    zh: '气球往上飞，滑梯就要画在它上面，往他那边越来越高。',
    en: 'It flies up, so its slide belongs above it, rising towards the boy.',
    tw: '氣球往上飛，滑梯就要畫在它上面，往他那邊越來越高。',
    ja: '上に飛ぶものの道は、その上に。男の子の方へ高くしよう。',
    ko: '위로 날아가니까 길도 위에 그려야지. 아이 쪽으로 점점 높게.',
    de: 'Er fliegt nach oben, also gehört die Rutsche über ihn. Zum Jungen hin steigt sie an.',
  },
} satisfies LevelWords;
