/*
 * Puts together the texts of one level from its id: a shared prompt, a win line of its own and one
 * of two hints. Both hints tell of four tools and a picture at the end, which is the order of
 * steps the prefab sets up, so a change there has to be made here in all six languages.
 */
import parlourWords from '../../component/beauty-parlour/words';
import type { LevelWords } from '../../language/text';

/** Who buys one in the next level, too, reads something new. */
const hints: readonly LevelWords['hint'][] = [
  {
    zh: '用四样工具，一样一样把虚线里涂满，最后挑个图案。',
    en: 'Four tools: fill the dashes with one after the other. Then pick a picture.',
    tw: '用四樣工具，一樣一樣把虛線裡塗滿，最後挑個圖案。',
    ja: '四つの道具で、順に点線の中を塗ろう。最後に絵を選んで。',
    ko: '도구 네 개로 차례차례 점선 안을 채우고, 마지막에 그림을 골라.',
    de: 'Vier Werkzeuge: Füll damit nacheinander, was die Striche zeigen. Dann such ein Bild aus.',
  },
  {
    zh: '下一样工具还没来？虚线里还有空的地方。四样都涂满，再挑个图案。',
    en: 'No new tool yet? There is still a bare patch within the dashes. After the fourth, pick a picture.',
    tw: '下一樣工具還沒來？虛線裡還有空的地方。四樣都塗滿，再挑個圖案。',
    ja: '次の道具が来ない？点線の中に、塗り残しがある。四つすんだら、絵を選ぼう。',
    ko: '다음 도구가 안 와? 점선 안에 빈 곳이 남았어. 네 개를 다 쓰면 그림을 골라.',
    de: 'Kein neues Werkzeug? Dann ist zwischen den Strichen noch etwas frei. Nach dem vierten wähl ein Bild.',
  },
];

/**
 * The keys are the ids of the customers in the prefab. For an id that is missing here the win is
 * undefined, without a word from the compiler.
 */
const wins: Record<string, LevelWords['win']> = {
  '-296': {
    zh: '派对还没开始，她已经赢了。',
    en: 'The party starts when she walks in.',
    tw: '派對還沒開始，她已經贏了。',
    ja: 'パーティーは、彼女が来てから始まる。',
    ko: '파티는 그녀가 도착해야 시작된다.',
    de: 'Die Party beginnt, wenn sie kommt.',
  },
  '-297': {
    zh: '出门小心蜜蜂。',
    en: 'Now she only has to mind the bees.',
    tw: '出門小心蜜蜂。',
    ja: 'あとはハチに気をつけるだけ。',
    ko: '이제 벌만 조심하면 된다.',
    de: 'Jetzt muss sie nur noch auf Bienen achten.',
  },
  '-298': {
    zh: '今晚她打算一直不洗脸。',
    en: 'She is never washing her face again.',
    tw: '今晚她打算一直不洗臉。',
    ja: 'もう顔は洗わないそうです。',
    ko: '이제 세수는 안 하겠다고 한다.',
    de: 'Sie wäscht sich nie wieder das Gesicht.',
  },
};

/**
 * The minus makes a number of the string before the remainder is taken: 296 and 298 leave 0, the
 * first hint, and 297 leaves 1, the second.
 */
export default (id: string): LevelWords => ({
  prompt: parlourWords.makeUp,
  win: wins[id],
  hint: hints[-id % hints.length],
});
