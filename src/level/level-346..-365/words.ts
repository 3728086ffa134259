/*
 * Gives each calf level its texts: the id, from -346 to -365, picks one entry of a table, which
 * holds the win line and the name of a danger, and that name picks one of five hints. The prompt
 * and the help line are the same for all twenty levels. The table carries no ids, so its order
 * alone ties a win line to its level, and it has to run in step with the list in scenes.ts, which
 * is indexed by the same sum. A scene put in the middle without an entry here would shift the
 * lines after it by one level.
 */
import type { LevelWords } from '../../language/text';

/**
 * The same object is handed out for all twenty levels, as are the help line and the hints, so a
 * caller that changed a text in place would change it for other levels too. It has no type of its
 * own here: its languages are checked against LevelWords only where the default export puts the
 * parts together.
 */
const prompt = {
  zh: '救救小牛！',
  en: 'Save the calf!',
  tw: '救救小牛！',
  ja: '子牛を助けて！',
  ko: '송아지를 구해 줘!',
  de: 'Rette das Kälbchen!',
};

/** What stands on the card until the first line is there. */
const help = {
  zh: '画条线保护它',
  en: 'Draw a line to shield it',
  tw: '畫條線保護牠',
  ja: '線を引いて守ろう',
  ko: '선을 그어 지켜 줘',
  de: 'Zieh eine Linie!',
};

/** By what the calf is afraid of. */
const hints = {
  above: {
    zh: '从天上掉下来的，屋顶挡得住。屋顶也得站得稳。',
    en: 'A roof helps against what falls. And a roof needs something to stand on.',
    tw: '從天上掉下來的，屋頂擋得住。屋頂也得站得穩。',
    ja: '上から来るものには屋根。屋根には支えもいるよ。',
    ko: '떨어지는 건 지붕이 막아 줘. 지붕엔 받칠 게 필요하고.',
    de: 'Gegen alles von oben hilft ein Dach. Und ein Dach muss auf etwas stehen.',
  },
  rolling: {
    zh: '圆的东西会滚。看看它要走哪条路。',
    en: 'Round things roll. Look where this one has to pass.',
    tw: '圓的東西會滾。看看它要走哪條路。',
    ja: '丸いものは転がる。どこを通るか見てみよう。',
    ko: '둥근 건 굴러가지. 어디로 지나갈지 봐.',
    de: 'Rundes rollt. Schau, wo es vorbeimuss.',
  },
  cannon: {
    zh: '炮只会直来直去。立着的线要有个底座才不倒。',
    en: 'A cannon knows only one direction. A wall with a foot stays up.',
    tw: '砲只會直來直去。立著的線要有個底座才不倒。',
    ja: '大砲はまっすぐしか撃てない。壁は足をつけると倒れない。',
    ko: '대포는 한 방향밖에 몰라. 벽에 발을 달면 안 넘어져.',
    de: 'Eine Kanone kennt nur eine Richtung. Eine Wand mit Fuß bleibt stehen.',
  },
  monster: {
    zh: '龙会飞遍整片天。火球落地后还会滚。',
    en: 'The dragon crosses the whole sky. And fireballs roll on when they land.',
    tw: '龍會飛遍整片天。火球落地後還會滾。',
    ja: '竜は空を端から端まで飛ぶ。火の玉は落ちてからも転がる。',
    ko: '용은 하늘을 끝까지 가로질러. 불덩이는 떨어진 뒤에도 굴러가고.',
    de: 'Der Drache fliegt über den ganzen Himmel. Und Feuerbälle rollen weiter.',
  },
  beam: {
    zh: '木板中间有个螺丝，会转。想办法别让它转，或者绕开它。',
    en: 'The plank turns round its bolt. Unless something keeps it from turning.',
    tw: '木板中間有個螺絲，會轉。想辦法別讓它轉，或者繞開它。',
    ja: '板は真ん中のボルトで回る。回らないようにするか、避けて通そう。',
    ko: '널빤지는 가운데 볼트를 따라 돌아. 못 돌게 하면 되지.',
    de: 'Das Brett dreht sich um den Bolzen. Es sei denn, etwas hindert es daran.',
  },
} satisfies Record<string, LevelWords['hint']>;

/** What each calf has to say afterwards, in the order of the levels. */
const wins: readonly (readonly [danger: keyof typeof hints, win: LevelWords['win']])[] = [
  [
    'above',
    {
      zh: '小牛想知道这房子多少钱一个月。',
      en: 'The calf asks what the rent is.',
      tw: '小牛想知道這房子一個月多少錢。',
      ja: '子牛が家賃を聞いている。',
      ko: '송아지가 월세가 얼마냐고 묻는다.',
      de: 'Das Kälbchen fragt nach der Miete.',
    },
  ],
  [
    'rolling',
    {
      zh: '炸弹也累了，坐下歇会儿。',
      en: 'The bomb needed a sit-down anyway.',
      tw: '炸彈也累了，坐下歇會兒。',
      ja: '爆弾もちょっと座りたかったらしい。',
      ko: '폭탄도 좀 앉고 싶었나 보다.',
      de: 'Die Bombe wollte sich ohnehin mal setzen.',
    },
  ],
  [
    'above',
    {
      zh: '楼上邻居搬家，动静有点大。',
      en: 'The upstairs neighbours are moving in.',
      tw: '樓上鄰居搬家，動靜有點大。',
      ja: '上の階の引っ越しがうるさい。',
      ko: '윗집이 이사 오나 보다. 쿵쿵.',
      de: 'Oben ziehen neue Nachbarn ein.',
    },
  ],
  [
    'rolling',
    {
      zh: '石头说：再来一次！',
      en: 'The boulder wants another go on the slide.',
      tw: '石頭說：再來一次！',
      ja: '岩「もう一回すべりたい」',
      ko: '바위가 미끄럼틀을 또 타겠단다.',
      de: 'Der Felsen möchte noch mal rutschen.',
    },
  ],
  [
    'cannon',
    {
      zh: '防晒霜带了，头盔没带。',
      en: 'The calf had packed sun cream, but no helmet.',
      tw: '防曬乳帶了，頭盔沒帶。',
      ja: '日焼け止めはある。ヘルメットはない。',
      ko: '선크림은 챙겼다. 헬멧은 안 챙겼다.',
      de: 'Sonnencreme hatte es dabei. Einen Helm nicht.',
    },
  ],
  [
    'cannon',
    {
      zh: '对面邻居想聊天，方式不太对。',
      en: 'There are nicer ways to say hello.',
      tw: '對面鄰居想聊天，方式不太對。',
      ja: 'あいさつなら、ほかに方法がある。',
      ko: '인사하는 방법이 그것뿐이니.',
      de: 'Man kann auch einfach winken.',
    },
  ],
  [
    'rolling',
    {
      zh: '门关好了。今晚不见客。',
      en: 'Door shut. No visitors tonight.',
      tw: '門關好了。今晚不見客。',
      ja: '戸締まりよし。今夜は面会謝絶。',
      ko: '문단속 끝. 오늘 밤 손님 사절.',
      de: 'Tür zu. Heute kein Besuch mehr.',
    },
  ],
  [
    'rolling',
    {
      zh: '两块石头终于见面了。',
      en: 'Two stones meet at last. How romantic.',
      tw: '兩塊石頭終於見面了。',
      ja: '二つの石が、ついに出会った。',
      ko: '두 돌이 드디어 만났다. 낭만적이야.',
      de: 'Zwei Steine finden zueinander. Wie romantisch.',
    },
  ],
  [
    'cannon',
    {
      zh: '小牛：打雪仗不是这么打的。',
      en: 'That is not how snowball fights work.',
      tw: '小牛：打雪仗不是這麼打的。',
      ja: '子牛「雪合戦ってこうじゃない」',
      ko: '눈싸움은 그렇게 하는 게 아니란다.',
      de: 'So geht keine Schneeballschlacht.',
    },
  ],
  [
    'cannon',
    {
      zh: '两门炮互相怪对方没瞄准。',
      en: 'Each cannon blames the other.',
      tw: '兩門砲互相怪對方沒瞄準。',
      ja: '大砲どうし、相手のせいにしている。',
      ko: '대포 둘이 서로 네 탓이라고 한다.',
      de: 'Jede Kanone gibt der anderen die Schuld.',
    },
  ],
  [
    'beam',
    {
      zh: '跷跷板今天停止营业。',
      en: 'The seesaw is closed for today.',
      tw: '蹺蹺板今天停止營業。',
      ja: 'シーソーは本日休業。',
      ko: '시소는 오늘 휴업.',
      de: 'Die Wippe hat heute geschlossen.',
    },
  ],
  [
    'monster',
    {
      zh: '天气预报只说有小雨。',
      en: 'The forecast said light rain.',
      tw: '天氣預報只說有小雨。',
      ja: '予報は小雨だったのに。',
      ko: '일기예보엔 가랑비라더니.',
      de: 'Angesagt war leichter Regen.',
    },
  ],
  [
    'above',
    {
      zh: '山顶风景好，就是有点砸头。',
      en: 'Lovely view. Mind your head.',
      tw: '山頂風景好，就是有點砸頭。',
      ja: '眺めは最高。頭上注意。',
      ko: '경치는 좋은데 머리 조심.',
      de: 'Schöne Aussicht. Kopf einziehen.',
    },
  ],
  [
    'monster',
    {
      zh: '小牛许了十六个愿。',
      en: 'Sixteen shooting stars, sixteen wishes.',
      tw: '小牛許了十六個願。',
      ja: '流れ星が十六個。願いごとも十六個。',
      ko: '별똥별 열여섯 개, 소원도 열여섯 개.',
      de: 'Sechzehn Sternschnuppen, sechzehn Wünsche.',
    },
  ],
  [
    'rolling',
    {
      zh: '左边右边都有快递，一件没签收。',
      en: 'Two parcels, both refused.',
      tw: '左邊右邊都有快遞，一件沒簽收。',
      ja: '荷物が二つ。どちらも受け取り拒否。',
      ko: '택배 두 개, 모두 수취 거부.',
      de: 'Zwei Pakete. Annahme verweigert.',
    },
  ],
  [
    'cannon',
    {
      zh: '小牛堆雪人的计划改到明天。',
      en: 'The snowman will have to wait until tomorrow.',
      tw: '小牛堆雪人的計畫改到明天。',
      ja: '雪だるまは明日にしよう。',
      ko: '눈사람은 내일 만들기로.',
      de: 'Der Schneemann wird auf morgen verschoben.',
    },
  ],
  [
    'monster',
    {
      zh: '小牛问龙有没有烤玉米。',
      en: 'The calf wonders if the dragon does popcorn.',
      tw: '小牛問龍有沒有烤玉米。',
      ja: '子牛「ポップコーンもできますか」',
      ko: '송아지가 용에게 팝콘도 되냐고 묻는다.',
      de: 'Ob der Drache auch Popcorn kann?',
    },
  ],
  [
    'monster',
    {
      zh: '暖气装好了，还是免费的。',
      en: 'Free heating, right through the ceiling.',
      tw: '暖氣裝好了，還是免費的。',
      ja: '天井暖房、無料でした。',
      ko: '천장 난방이 공짜로 생겼다.',
      de: 'Deckenheizung, ganz umsonst.',
    },
  ],
  [
    'monster',
    {
      zh: '月亮上的第一头牛，一步也没退。',
      en: 'The dragon is out of fuel.',
      tw: '月亮上的第一頭牛，一步也沒退。',
      ja: 'ドラゴンは燃料切れ。',
      ko: '용은 기름이 떨어졌다.',
      de: 'Dem Drachen ist der Sprit ausgegangen.',
    },
  ],
  [
    'beam',
    {
      zh: '小牛毕业了，专业是躲东西。',
      en: 'The calf now has a degree in ducking.',
      tw: '小牛畢業了，主修躲東西。',
      ja: '子牛、よけ方の学位を取得。',
      ko: '송아지가 피하기 학과를 졸업했다.',
      de: 'Das Kälbchen hat jetzt ein Diplom im Ducken.',
    },
  ],
];

/**
 * The id is a string that starts with a minus, and the unary minus makes it a positive number:
 * '-346' gives 346 - 346 = 0, '-356' gives 10 and '-365' gives 19, the last entry. The prefab.ts
 * beside it passes the same id it uses for the scene, so both land on the same index. Each call
 * builds a new outer object round the shared texts.
 */
export default (id: string) => {
  // An id outside the range finds no entry, and taking undefined apart throws a TypeError here
  // instead of giving empty texts: '-366' gives index 20, one past the end, and '346' without its
  // minus gives -692. The danger is typed as a key of hints, so a misspelt one fails to compile,
  // while a wrong one that exists just shows the wrong hint.
  const [danger, win] = wins[-id - 346];
  // The danger is written by hand and not worked out from the scene, which matters where a scene
  // holds more than one. Level -350 has a cannon and a stone from above, and its entry at index 4
  // says cannon, so the player reads about walls and not about roofs. Level -365 has rolling
  // stones and a plank, and index 19 says beam. When a scene's threat changes, its entry has to
  // change with it.
  return { prompt, win, hint: hints[danger], help } satisfies LevelWords;
};
