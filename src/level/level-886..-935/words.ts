/*
 * Puts together the words of a level in the dot-joining series. The question is the same
 * throughout, while the line for a win and the hint are taken in turn from two lists, by the same
 * index that picks the board. The lists have different lengths, so the pairs change from level to
 * level.
 */
import type { LevelWords } from '../../language/text';

/**
 * One object serves all the levels and is handed out by reference, so a change to it would show in
 * each of them.
 */
const prompt = {
  zh: '把相同颜色的点连在一起。',
  en: 'Join the dots of the same colour.',
  tw: '把相同顏色的點連在一起。',
  ja: '同じ色の点をつなごう。',
  ko: '같은 색 점끼리 이어 줘.',
  de: 'Verbinde, was die gleiche Farbe hat.',
};

/** Some lines take turns. */
const wins: readonly LevelWords['win'][] = [
  {
    zh: '全体起床，一格不剩。',
    en: 'Everybody is up, and not a square is left.',
    tw: '全體起床，一格不剩。',
    ja: 'みんな起きた。マスも残っていない。',
    ko: '모두 일어났고, 빈칸은 없다.',
    de: 'Alle sind wach, und kein Feld ist frei.',
  },
  {
    zh: '一条线也没有打结。',
    en: 'Not a single knot.',
    tw: '一條線也沒有打結。',
    ja: 'からまった線は一本もなし。',
    ko: '꼬인 줄은 하나도 없다.',
    de: 'Kein einziger Knoten.',
  },
  {
    zh: '他们说：终于接通了！',
    en: 'Finally, a good connection.',
    tw: '他們說：終於接通了！',
    ja: 'やっとつながった！',
    ko: '드디어 연결됐다!',
    de: 'Endlich eine gute Verbindung.',
  },
  {
    zh: '电工想要你的签名。',
    en: 'An electrician would like your autograph.',
    tw: '水電師傅想要你的簽名。',
    ja: '電気屋さんがサインをほしがっている。',
    ko: '전기 기사님이 사인을 부탁한다.',
    de: 'Ein Elektriker möchte ein Autogramm.',
  },
  {
    zh: '排得比早高峰还整齐。',
    en: 'If only rush hour worked like this.',
    tw: '排得比尖峰時間還整齊。',
    ja: '朝のラッシュもこうならいいのに。',
    ko: '출근길도 이랬으면.',
    de: 'So müsste der Berufsverkehr laufen.',
  },
];

/** The first boards are small enough to tell the rule; the later ones have a trick for each. */
const hints: readonly LevelWords['hint'][] = [
  {
    zh: '每一格都要走到，一格也不能空。',
    en: 'Every square has to be crossed. None may stay empty.',
    tw: '每一格都要走到，一格也不能空。',
    ja: 'すべてのマスを通ろう。空きはなし。',
    ko: '모든 칸을 지나야 해. 빈칸은 안 돼.',
    de: 'Jedes Feld gehört dazu, keines bleibt leer.',
  },
  {
    zh: '先连靠边的，再连中间的。',
    en: 'Begin along the edge, and leave the middle for later.',
    tw: '先連靠邊的，再連中間的。',
    ja: '端からつないで、真ん中はあとで。',
    ko: '가장자리부터 잇고 가운데는 나중에.',
    de: 'Fang am Rand an, die Mitte kommt später.',
  },
  {
    zh: '角落只有一条路能进能出。',
    en: 'There is only one way through a corner.',
    tw: '角落只有一條路能進能出。',
    ja: '角を通る道は一つだけ。',
    ko: '모서리를 지나는 길은 하나뿐.',
    de: 'Durch eine Ecke führt nur ein Weg.',
  },
];

/**
 * Five lines for a win and three hints meet in 15 different pairs before the first pair comes
 * back. A line added to either list shifts which words later levels get.
 */
export default (id: string): LevelWords => {
  // The same reckoning as for the boards: "-886" is 0. It has to stay in step with them.
  const index = -id - 886;
  // The remainder keeps both picks inside their lists: index 7 gets win 2, the connection, and
  // hint 1, the edge.
  return { prompt, win: wins[index % wins.length], hint: hints[index % hints.length] };
};
