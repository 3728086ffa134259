/*
 * Puts together what a level says in six languages. ordered(id) gives the kind and the number of
 * nuts, and the scene spreads the same result into Level_866, so prompt and rules share one
 * source. The kind picks the counted name, the id picks the win line, and the hints take turns.
 */
import type { LevelWords } from '../../language/text';
import { itemType, type NutKind } from './nuts';
import { ordered } from './orders';

/** The names of the nuts, as they are counted. */
export const nuts: Record<NutKind, LevelWords['prompt']> = {
  [itemType.hetao]: {
    zh: '核桃',
    en: 'walnuts',
    tw: '核桃',
    ja: 'クルミ',
    ko: '호두',
    de: 'Walnüsse',
  },
  [itemType.banli]: {
    zh: '板栗',
    en: 'chestnuts',
    tw: '栗子',
    ja: '栗',
    ko: '밤',
    de: 'Esskastanien',
  },
  [itemType.xiaweiyiguo]: {
    zh: '夏威夷果',
    en: 'macadamias',
    tw: '夏威夷豆',
    ja: 'マカダミア',
    ko: '마카다미아',
    de: 'Macadamias',
  },
};

/** Who buys one in the next level, too, reads something new. */
const hints: readonly LevelWords['hint'][] = [
  {
    zh: '等坚果滚到石头正下方再点。砸空三次，石头就碎了。',
    en: 'Tap when a nut is right under the stone. Miss three times, and the stone breaks.',
    tw: '等堅果滾到石頭正下方再點。砸空三次，石頭就碎了。',
    ja: '実が石の真下に来たらタップ。三回空振りすると石が割れる。',
    ko: '열매가 돌 바로 밑에 왔을 때 탭해. 세 번 헛치면 돌이 깨져.',
    de: 'Tippe, wenn die Nuss genau unter dem Stein ist. Nach drei Fehlschlägen zerbricht er.',
  },
  {
    zh: '别数拍子，间隔都不一样。坚果到了石头正下方再点。',
    en: "Don't count, the gaps differ. Tap when a nut is right under the stone.",
    tw: '別數拍子，間隔都不一樣。堅果到了石頭正下方再點。',
    ja: '間隔はばらばら。数えずに、実が石の真下に来たらタップ。',
    ko: '간격이 제각각이니 박자는 세지 마. 열매가 돌 바로 아래 오면 탭해.',
    de: 'Nicht zählen, die Lücken sind verschieden. Tippe, wenn eine Nuss genau unter dem Stein ist.',
  },
];

/**
 * Some lines name the guest that the scene sets up: the chipmunk in -866, the parrot in -868, the
 * hedgehog in -870. Whoever changes a guest there has to change its line here. A new level id
 * needs an entry of its own.
 */
const wins: Record<string, LevelWords['win']> = {
  '-866': {
    zh: '松鼠全程没动一根手指。',
    en: 'The chipmunk never lifted a finger.',
    tw: '松鼠全程沒動一根手指。',
    ja: 'シマリスは指一本動かしていない。',
    ko: '다람쥐는 손가락 하나 까딱하지 않았다.',
    de: 'Das Streifenhörnchen hat keinen Finger gerührt.',
  },
  '-867': {
    zh: '它说这只是开胃菜。',
    en: 'It says that was the starter.',
    tw: '牠說這只是開胃菜。',
    ja: '「前菜、ごちそうさま」',
    ko: '이건 애피타이저였대.',
    de: 'Das war erst die Vorspeise.',
  },
  '-868': {
    zh: '鹦鹉学会了一个新词：“再来”。',
    en: 'The parrot has learned a new word: "more".',
    tw: '鸚鵡學會了一個新詞：「再來」。',
    ja: 'オウムが新しい言葉を覚えた。「おかわり」。',
    ko: '앵무새가 새 단어를 배웠다. "더 줘."',
    de: 'Der Papagei kann ein neues Wort: „Mehr“.',
  },
  '-869': {
    zh: '石头给工会打了电话。',
    en: 'The stone has called its union.',
    tw: '石頭打電話給工會了。',
    ja: '石が労働組合に電話した。',
    ko: '돌이 노조에 전화했다.',
    de: 'Der Stein hat die Gewerkschaft angerufen.',
  },
  '-870': {
    zh: '刺猬一直以为栗子是它亲戚。',
    en: 'The hedgehog had taken them for relatives.',
    tw: '刺蝟一直以為栗子是牠親戚。',
    ja: 'ハリネズミは栗を親戚だと思っていた。',
    ko: '고슴도치는 밤송이가 친척인 줄 알았다.',
    de: 'Der Igel hielt Kastanien bisher für Verwandte.',
  },
  '-871': {
    zh: '楼下邻居终于可以睡了。',
    en: 'The neighbours downstairs can sleep at last.',
    tw: '樓下鄰居終於可以睡了。',
    ja: '下の階の人も、やっと眠れる。',
    ko: '아랫집도 드디어 잘 수 있다.',
    de: 'Die Nachbarn unten können endlich schlafen.',
  },
};

export default (id: string) => {
  const { type, goalNum } = ordered(id);
  const counted = nuts[type];
  // The Korean sentence is written with 를, which follows a vowel and suits 호두 and 마카다미아. 밤 ends in
  // a consonant and needs 을, so the replacement mends that one pair and leaves the other names
  // alone.
  const prompt = {
    zh: `完成砸${goalNum}个${counted.zh}`,
    en: `Crack ${goalNum} ${counted.en}.`,
    tw: `完成砸${goalNum}個${counted.tw}`,
    ja: `${goalNum}個の${counted.ja}を割ろう。`,
    ko: `${goalNum}개의 ${counted.ko}를 깨자.`.replace('밤를', '밤을'),
    de: `Knack ${goalNum} ${counted.de}.`,
  };
  // The minus turns the id into a positive number before the remainder is taken, so the index is
  // never negative. '-866' gives 866 % 2 = 0 and the first hint, '-867' gives 1 and the second.
  return { prompt, win: wins[id], hint: hints[-id % hints.length], counted } satisfies LevelWords;
};
