/*
 * Picks the texts for a hair level by its id. Prompts for most heads and all hints come from the
 * shared hair words, while the win lines are written here for each character. The result is a
 * fresh object around shared texts.
 */
import hairWords from '../../component/hair-transplant/words';
import type { LevelWords } from '../../language/text';

/**
 * Used for '-537' alone; the other levels take the shared prompt for a female head. It names the
 * number 8 in six languages, so it has to change together with the prefab's target.
 */
const his = {
  zh: '帮他种8根头发。',
  en: 'Plant 8 hairs on his head.',
  tw: '幫他種8根頭髮。',
  ja: '髪の毛を8本うえてあげて。',
  ko: '머리카락 8가닥을 심어 줘.',
  de: 'Pflanz ihm 8 Haare ein.',
};

/** What is said of each new head of hair. */
const wins: Record<string, LevelWords['win']> = {
  '-537': {
    zh: '石头终于心软了。',
    en: 'Even a stone goes soft for a good haircut.',
    tw: '石頭終於心軟了。',
    ja: '石だって、おしゃれには弱い。',
    ko: '돌멩이도 멋 앞에선 약해.',
    de: 'Für so eine Frisur wird auch ein Stein weich.',
  },
  '-538': {
    zh: '越洗越少的是她自己。',
    en: 'Careful with washing. She gets smaller.',
    tw: '越洗越少的是她自己。',
    ja: '洗うと本人が小さくなる。',
    ko: '감을수록 본인이 작아져.',
    de: 'Beim Waschen wird nur sie selbst weniger.',
  },
  '-539': {
    zh: '冬眠前要先做头发。',
    en: 'First the hair, then the long sleep.',
    tw: '冬眠前要先做頭髮。',
    ja: '冬眠の前に、まず髪を。',
    ko: '겨울잠 전에 머리부터.',
    de: 'Erst die Haare, dann der Winterschlaf.',
  },
  '-540': {
    zh: '敲一敲，熟了，也烫好了。',
    en: 'A knock says: ripe, and nicely curled.',
    tw: '敲一敲，熟了，也燙好了。',
    ja: 'たたけばわかる。食べごろ、巻きごろ。',
    ko: '두드려 보니 잘 익었고 잘 말렸네.',
    de: 'Klopf, klopf: reif und frisch gelockt.',
  },
  '-541': {
    zh: '水果还是蔬菜？是美女。',
    en: 'Fruit or vegetable? A beauty.',
    tw: '水果還是蔬菜？是美女。',
    ja: '野菜か果物か。いいえ、美人です。',
    ko: '채소냐 과일이냐. 미인이지.',
    de: 'Obst oder Gemüse? Eine Schönheit.',
  },
  '-542': {
    zh: '现在舔毛要多花十分钟。',
    en: 'Licking it clean takes ten minutes longer now.',
    tw: '現在舔毛要多花十分鐘。',
    ja: '毛づくろいが十分長くなった。',
    ko: '이제 털 고르기가 십 분 더 걸려.',
    de: 'Das Putzen dauert jetzt zehn Minuten länger.',
  },
  '-543': {
    zh: '她说：拔我的时候轻一点。',
    en: '"Gently when you pull me," she says.',
    tw: '她說：拔我的時候輕一點。',
    ja: '「抜くときはやさしくね」',
    ko: '"뽑을 땐 살살 부탁해."',
    de: '„Zieht mich bitte vorsichtig raus.“',
  },
  '-544': {
    zh: '今晚是满月，也是满头。',
    en: 'Full moon, full head.',
    tw: '今晚是滿月，也是滿頭。',
    ja: '今夜は満月、髪もふさふさ。',
    ko: '오늘은 보름달, 머리도 가득.',
    de: 'Vollmond mit vollem Haar.',
  },
  '-545': {
    zh: '万圣节不用化妆了。',
    en: 'No costume needed this year.',
    tw: '萬聖節不用化妝了。',
    ja: '今年は仮装いらず。',
    ko: '올해는 분장이 필요 없겠어.',
    de: 'Dieses Jahr braucht sie kein Kostüm.',
  },
  '-546': {
    zh: '水下发型，永远飘逸。',
    en: 'Under water every day is a good hair day.',
    tw: '水下髮型，永遠飄逸。',
    ja: '水の中なら、いつもさらさら。',
    ko: '물속에선 언제나 찰랑찰랑.',
    de: 'Unter Wasser sitzt es immer.',
  },
  '-547': {
    zh: '她只朝着镜子转。',
    en: 'She only turns towards mirrors now.',
    tw: '她只朝著鏡子轉。',
    ja: 'もう鏡のほうしか向かない。',
    ko: '이젠 거울만 바라봐.',
    de: 'Sie dreht sich nur noch nach Spiegeln.',
  },
  '-548': {
    zh: '吹风机绝对不行！',
    en: 'Whatever you do, no hairdryer!',
    tw: '吹風機絕對不行！',
    ja: 'ドライヤーだけはやめて！',
    ko: '드라이어만은 안 돼!',
    de: 'Bloß keinen Föhn!',
  },
};

/**
 * The minus applies before the remainder, so '-537' becomes 537 and the index stays between zero
 * and the last hint. Without it a negative remainder would find nothing. Levels in a row walk
 * through the hints in order and start over at the end; with three hints, 537 would give 0 and 538
 * would give 1. An id without an entry in wins would get an undefined win line.
 */
export default (id: string): LevelWords => ({
  prompt: id === '-537' ? his : hairWords.eightForHer,
  hint: hairWords.hints[-id % hairWords.hints.length],
  win: wins[id],
});
