/*
 * Holds the texts of one level: the task, a line for the win, a hint and a title, in six
 * languages. The hint states its numbers, fifteen in twenty seconds, as plain text in six places,
 * so a change of them has to be made in all six.
 */
import type { LevelWords } from '../../language/text';

/**
 * Checked against LevelWords by the compiler, while the export keeps its own exact type.
 */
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
    zh: '直接拍在它们身上。二十秒要拍十五只，扎堆时一下能拍好几只。',
    en: 'Tap right on them: fifteen in twenty seconds. Where they crowd, one blow gets several.',
    tw: '直接拍在牠們身上。二十秒要拍十五隻，擠成一堆時一下能拍好幾隻。',
    ja: '20秒で15匹。真上からたたいて。集まっていれば、まとめてたたける。',
    ko: '바로 위를 내리쳐. 20초에 열다섯 마리니까, 몰려 있을 때 한꺼번에.',
    de: 'Schlag direkt auf sie: fünfzehn in zwanzig Sekunden. Wo sie sich drängen, triffst du mehrere.',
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
