import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '杀死小强。',
    en: 'Swat the cockroaches.',
    tw: '打扁小強。',
    ja: 'ゴキブリをやっつけろ。',
    ko: '바퀴벌레를 잡아 줘.',
    de: 'Triff die Kakerlaken.',
  },
  win: {
    zh: '地板成了名画，二十万起拍。',
    en: 'The floor is now modern art. Bids start at a million.',
    tw: '地板成了名畫，二十萬起標。',
    ja: '床が名画に。オークションは百万から。',
    ko: '바닥이 명화가 됐다. 경매가는 백만부터.',
    de: 'Der Boden ist jetzt Kunst. Gebote ab einer Million.',
  },
  hint: {
    zh: '二十秒，十五只。扎堆的时候下手最划算。',
    en: 'Fifteen in twenty seconds. Strike where they crowd.',
    tw: '二十秒，十五隻。擠成一堆時下手最划算。',
    ja: '20秒で15匹。集まったところをねらおう。',
    ko: '20초에 열다섯 마리. 몰려 있을 때 치는 게 이득.',
    de: 'Fünfzehn in zwanzig Sekunden. Schlag zu, wo sie sich drängen.',
  },
  title: {
    zh: '《最后的晚餐》',
    en: '"The Last Snack"',
    tw: '《最後的晚餐》',
    ja: '「最後の晩餐」',
    ko: '"최후의 간식"',
    de: '„Der letzte Imbiss“',
  },
} satisfies LevelWords;
