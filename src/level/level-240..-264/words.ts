/*
 * Supplies the words for a run of levels that share one prompt. The default function turns a
 * level's id into an index that starts at 0 and picks a win line and a hint from two lists with
 * it. The lists have five and three entries, so the same pair of win and hint comes back only
 * after fifteen levels.
 */
import type { LevelWords } from '../../language/text';

const prompt = {
  zh: '引导牛收集所有金币。',
  en: 'Lead the cow to every coin.',
  tw: '引導牛收集所有金幣。',
  ja: '牛にコインを全部集めさせて。',
  ko: '소가 동전을 모두 모으게 해 줘.',
  de: 'Führe die Kuh zu allen Münzen.',
};

/** By the places that take turns: pasture, beach, snow, desert, night. */
const wins: readonly LevelWords['win'][] = [
  {
    zh: '牛奶涨价了。',
    en: 'From now on, the milk costs extra.',
    tw: '牛奶漲價了。',
    ja: '牛乳、値上げします。',
    ko: '우윳값이 올랐다.',
    de: 'Ab heute kostet die Milch mehr.',
  },
  {
    zh: '螃蟹一枚也没夹到。',
    en: 'The crab got nothing.',
    tw: '螃蟹一枚也沒夾到。',
    ja: 'カニの取り分はゼロ。',
    ko: '꽃게 몫은 없다.',
    de: 'Die Krabbe ging leer aus.',
  },
  {
    zh: '她准备买一条围巾。',
    en: 'She is saving for a scarf.',
    tw: '她準備買一條圍巾。',
    ja: 'マフラーを買うつもりらしい。',
    ko: '목도리를 살 거라고 한다.',
    de: 'Sie spart auf einen Schal.',
  },
  {
    zh: '沙漠里没有商店，白忙了。',
    en: 'Rich, and not a shop for miles.',
    tw: '沙漠裡沒有商店，白忙了。',
    ja: 'お金持ちになったのに、店がない。',
    ko: '부자가 됐는데 가게가 없다.',
    de: 'Reich, und weit und breit kein Laden.',
  },
  {
    zh: '今晚不数羊，数金币。',
    en: 'Tonight she counts coins, not sheep.',
    tw: '今晚不數羊，數金幣。',
    ja: '今夜は羊ではなくコインを数える。',
    ko: '오늘 밤은 양 대신 동전을 센다.',
    de: 'Heute zählt sie Münzen statt Schafe.',
  },
];

const hints: readonly LevelWords['hint'][] = [
  {
    zh: '从牛开始画，每一格只走一次。',
    en: 'Draw from the cow. Each square once, no more.',
    tw: '從牛開始畫，每一格只走一次。',
    ja: '牛から線を引こう。同じマスは一度だけ。',
    ko: '소에서부터 그려. 한 칸은 한 번만.',
    de: 'Zeichne von der Kuh aus, über jedes Feld nur einmal.',
  },
  {
    zh: '死角留到最后，或者第一个去。',
    en: 'A dead end comes first or last.',
    tw: '死角留到最後，或者第一個去。',
    ja: '行き止まりは最初か最後に。',
    ko: '막다른 칸은 처음이나 마지막에.',
    de: 'Eine Sackgasse kommt zuerst oder zuletzt.',
  },
  {
    zh: '走错了？沿着线往回拖。',
    en: 'Stuck? Pull the line back.',
    tw: '走錯了？沿著線往回拖。',
    ja: '行きづまったら線を戻そう。',
    ko: '막혔으면 선을 되돌려 봐.',
    de: 'Verrannt? Zieh die Linie zurück.',
  },
];

export default (id: string): LevelWords => {
  // The minus turns the id from text into a number and flips its sign: '-240' gives 0, and '-247'
  // gives 7, hence wins[2] and hints[1]. An id such as '-239' would give -1, whose remainder finds
  // no entry, so 240 has to stay the lowest number in the run.
  const index = -id - 240;
  return { prompt, win: wins[index % wins.length], hint: hints[index % hints.length] };
};
