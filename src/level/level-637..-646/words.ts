/*
 * Gives a level its prompt, its hint and its line for a win, in six languages. The prompt is the
 * same for all, and the line for a win is looked up by id. The hint is put together from the
 * level's winning swipes in routes, which choose the first half, and from the id, which chooses
 * one of two endings. A change of a winning route therefore changes the hint as well, and needs a
 * matching entry in ways.
 */
import type { LanguageCode, LevelWords, Text } from '../../language/text';
import { routes } from './routes';

/**
 * One object that all levels share, so a change to it shows in each of them.
 */
const prompt = { zh: '给我砍！', en: 'Charge!', tw: '給我砍！', ja: 'かかれ！', ko: '돌격!', de: 'Attacke!' };
/** Which roads win, fork by fork. Each text ends with a pause, so that lines do. */
const ways: Record<string, Text> = {
  L: {
    zh: '第一个路口往左滑，',
    en: 'Swipe left at the first fork, ',
    tw: '第一個路口往左滑，',
    ja: '最初の分かれ道は左にスワイプ。',
    ko: '첫 갈림길에서는 왼쪽으로 밀어. ',
    de: 'Wisch an der ersten Gabelung nach links, ',
  },
  R: {
    zh: '第一个路口往右滑，',
    en: 'Swipe right at the first fork, ',
    tw: '第一個路口往右滑，',
    ja: '最初の分かれ道は右にスワイプ。',
    ko: '첫 갈림길에서는 오른쪽으로 밀어. ',
    de: 'Wisch an der ersten Gabelung nach rechts, ',
  },
  LR: {
    zh: '第一个路口往左滑，再往右，',
    en: 'Swipe left at the first fork, then right, ',
    tw: '第一個路口往左滑，再往右，',
    ja: '最初の分かれ道は左にスワイプ。次は右。',
    ko: '첫 갈림길에서는 왼쪽으로 밀어. 다음은 오른쪽. ',
    de: 'Wisch an der ersten Gabelung nach links, dann nach rechts, ',
  },
  RL: {
    zh: '第一个路口往右滑，再往左，',
    en: 'Swipe right at the first fork, then left, ',
    tw: '第一個路口往右滑，再往左，',
    ja: '最初の分かれ道は右にスワイプ。次は左。',
    ko: '첫 갈림길에서는 오른쪽으로 밀어. 다음은 왼쪽. ',
    de: 'Wisch an der ersten Gabelung nach rechts, dann nach links, ',
  },
  LL: {
    zh: '两个路口都往左滑，',
    en: 'Swipe left at both forks, ',
    tw: '兩個路口都往左滑，',
    ja: '分かれ道は二つとも左にスワイプ。',
    ko: '갈림길 두 곳 모두 왼쪽으로 밀어. ',
    de: 'Wisch an beiden Gabelungen nach links, ',
  },
  RLL: {
    zh: '第一个路口往右滑，后两个都往左，',
    en: 'Swipe right at the first fork, then left twice, ',
    tw: '第一個路口往右滑，後兩個都往左，',
    ja: '最初の分かれ道は右にスワイプ。あとは左、左。',
    ko: '첫 갈림길에서는 오른쪽으로 밀어. 다음 둘은 왼쪽. ',
    de: 'Wisch an der ersten Gabelung nach rechts, dann zweimal nach links, ',
  },
  RRR: {
    zh: '三个路口都往右滑，',
    en: 'Swipe right at all three forks, ',
    tw: '三個路口都往右滑，',
    ja: '分かれ道は三つとも右にスワイプ。',
    ko: '갈림길 세 곳 모두 오른쪽으로 밀어. ',
    de: 'Wisch an allen drei Gabelungen nach rechts, ',
  },
};

/** Who buys one in the next level, too, reads something new. */
const endings: readonly Text[] = [
  {
    zh: '路上的人都会加入你。',
    en: 'and whoever stands there joins you.',
    tw: '路上的人都會加入你。',
    ja: '道にいる兵は仲間になる。',
    ko: '길 위의 병사는 네 편이 돼.',
    de: 'und wer dort steht, kommt mit.',
  },
  {
    zh: '剩下的人随后就到。',
    en: 'and the rest will catch up.',
    tw: '剩下的人隨後就到。',
    ja: '残りの兵もあとから来る。',
    ko: '나머지도 곧 따라와.',
    de: 'und der Rest kommt nach.',
  },
];

/** Names the roads that win. */
function hintOf(id: string): Text {
  // The minus turns an id such as '-637' into the number 637. 637 % 2 is 1, the second ending, and
  // 638 % 2 is 0, the first, so -637 and -638 read differently though both are won with L. An id
  // without its minus sign would give a negative number, and an odd one would find no ending.
  const [way, ending] = [ways[routes[id].wins], endings[-id % endings.length]];
  // The ending decides which languages the hint has. One that only the way knows is left out, and
  // one that only the ending knows would begin with the word "undefined". Both halves therefore
  // need the same codes. The cast is there because Object.keys returns plain strings.
  const codes = Object.keys(ending) as LanguageCode[];
  // Nothing is put between the halves: the way brings its own comma or full stop, and a space
  // where the language wants one. In -637 this gives "Swipe left at the first fork, and the rest
  // will catch up." If the winning swipes have no entry in ways, this line throws. fromEntries
  // forgets which keys it got, hence the cast.
  return Object.fromEntries(codes.map((code) => [code, way[code] + ending[code]])) as unknown as Text;
}

/**
 * Keyed by any string, so the compiler doesn't notice a level that lacks its entry; its win would
 * just be undefined.
 */
const wins: Record<string, LevelWords['win']> = {
  '-637': {
    zh: '木剑，真疼。',
    en: 'Wooden swords. Real bruises to the ego.',
    tw: '木劍，真疼。',
    ja: '木の剣でも、くやしさは本物。',
    ko: '나무칼인데도 자존심은 아프다.',
    de: 'Holzschwerter, aber echte Ehre.',
  },
  '-638': {
    zh: '对面要求加赛。',
    en: 'The other side demands a rematch.',
    tw: '對面要求加賽。',
    ja: '相手は再試合を求めている。',
    ko: '상대가 재경기를 요구했다.',
    de: 'Die Gegenseite fordert Revanche.',
  },
  '-639': {
    zh: '人多，茶水费也多。',
    en: 'A bigger army needs more sandwiches.',
    tw: '人多，茶水費也多。',
    ja: '仲間が増えると、おやつ代も増える。',
    ko: '군대가 커지면 간식비도 커진다.',
    de: 'Mehr Leute, mehr Butterbrote.',
  },
  '-640': {
    zh: '问路也是一种兵法。',
    en: 'Half of strategy is taking the right turn.',
    tw: '問路也是一種兵法。',
    ja: '道をまちがえないのも兵法。',
    ko: '길 찾기도 병법이다.',
    de: 'Richtig abbiegen ist die halbe Strategie.',
  },
  '-641': {
    zh: '后面的人刚系好鞋带。',
    en: 'The ones at the back had just tied their shoes.',
    tw: '後面的人剛繫好鞋帶。',
    ja: '後ろの兵は、靴ひもを結び終えたところ。',
    ko: '뒤쪽 병사들은 이제 막 신발 끈을 묶었다.',
    de: 'Die Hinteren hatten gerade die Schuhe zu.',
  },
  '-642': {
    zh: '雪地里打仗，最怕冻鼻子。',
    en: 'The coldest battle so far. Noses included.',
    tw: '雪地裡打仗，最怕凍鼻子。',
    ja: 'いちばん冷えたのは鼻。',
    ko: '제일 추운 건 코였다.',
    de: 'Die kälteste Schlacht bisher, vor allem an der Nase.',
  },
  '-643': {
    zh: '条条大路通这里。',
    en: 'All roads lead here.',
    tw: '條條大路通這裡。',
    ja: 'すべての道はここに通ず。',
    ko: '모든 길은 여기로 통한다.',
    de: 'Alle Wege führen hierher.',
  },
  '-644': {
    zh: '他们在排队挨打，很有礼貌。',
    en: 'They queued up for it. Very polite.',
    tw: '他們在排隊挨打，很有禮貌。',
    ja: '順番に並んで負けてくれた。',
    ko: '차례로 줄 서서 졌다. 예의 바르게.',
    de: 'Sie haben sich dafür angestellt. Sehr höflich.',
  },
  '-645': {
    zh: '会加法的将军才是好将军。',
    en: 'A good general can add up.',
    tw: '會加法的將軍才是好將軍。',
    ja: '名将は足し算ができる。',
    ko: '명장은 덧셈을 잘한다.',
    de: 'Gute Generäle können addieren.',
  },
  '-646': {
    zh: '晚饭前打完了。',
    en: 'Over just in time for dinner.',
    tw: '晚飯前打完了。',
    ja: '夕飯に間に合った。',
    ko: '저녁 먹기 전에 끝났다.',
    de: 'Gerade rechtzeitig zum Abendessen.',
  },
};

/**
 * The hint is put together anew on each call, so an id without a route fails here and not when the
 * module loads.
 */
export default (id: string): LevelWords => ({ prompt, hint: hintOf(id), win: wins[id] });
