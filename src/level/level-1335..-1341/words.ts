/*
 * Gives each of seven levels the shared pursuit texts with a win line of its own. The lines are
 * found by position, not by key, so their order has to follow the ids from -1335 down to -1341, as
 * the scenes in `hunts` do. Inserting one in the middle would shift all the later ones.
 */
import pursuitWords from '../../component/pursuit/words';
import type { LevelWords } from '../../language/text';

/** What is said after each catch. */
const wins: readonly LevelWords['win'][] = [
  {
    zh: '抓到了！现在换老鼠追。',
    en: "Tag! Now it's the mouse's turn.",
    tw: '抓到了！現在換老鼠追。',
    ja: 'タッチ！次はネズミが鬼。',
    ko: '잡았다! 이제 쥐가 술래.',
    de: 'Hab dich! Jetzt fängt die Maus.',
  },
  {
    zh: '老鼠申请到沙发底下再战。',
    en: 'The mouse wants a rematch under the sofa.',
    tw: '老鼠申請到沙發底下再戰。',
    ja: 'ネズミはソファの下で再戦希望。',
    ko: '쥐가 소파 밑에서 재경기를 신청했다.',
    de: 'Die Maus will Revanche, und zwar unterm Sofa.',
  },
  {
    zh: '追了半天，原来想加好友。',
    en: 'All that running for a friend request.',
    tw: '追了半天，原來想加好友。',
    ja: '追いかけた用件は、友だち申請。',
    ko: '한참 쫓아온 이유: 친구 신청.',
    de: 'So viel Rennerei für eine Freundschaftsanfrage.',
  },
  {
    zh: '湿了四只爪子，多了一个朋友。',
    en: 'Four wet paws, one new friend.',
    tw: '濕了四隻爪子，多了一個朋友。',
    ja: '足はぬれたけど、友だちができた。',
    ko: '젖은 발 넷, 새 친구 하나.',
    de: 'Vier nasse Pfoten, ein neuer Freund.',
  },
  {
    zh: '两位的耳朵里都是干草。',
    en: 'Both have hay in their ears.',
    tw: '兩位的耳朵裡都是乾草。',
    ja: 'どちらも耳の中がわらだらけ。',
    ko: '둘 다 귀에 지푸라기가 가득.',
    de: 'Beide haben Heu in den Ohren.',
  },
  {
    zh: '跑了半天，谁也不冷了。',
    en: 'Nobody is cold any more.',
    tw: '跑了半天，誰也不冷了。',
    ja: '走り回って、もう寒くない。',
    ko: '한참 뛰었더니 아무도 안 춥다.',
    de: 'Jetzt friert keiner mehr.',
  },
  {
    zh: '一小步，一大口奶酪。',
    en: 'One small step for a cat. One giant cheese for both.',
    tw: '一小步，一大口起司。',
    ja: '小さな一歩と、大きなチーズ。',
    ko: '작은 한 걸음, 커다란 치즈.',
    de: 'Ein kleiner Schritt für die Katze, ein großer Käse für beide.',
  },
];

/**
 * The minus turns the id into a number: '-1337' gives 1337 - 1335 = 2, the third line. `win` comes
 * after the spread so that it replaces any `win` among the shared words.
 */
export default (id: string): LevelWords => ({ ...pursuitWords, win: wins[-id - 1335] });
