/*
 * Holds the level's texts in six languages. The prefab writes some of the zh texts into its labels
 * and also passes the whole table to the level.
 */
import type { LevelWords } from '../../language/text';

/**
 * The satisfies check keeps the keys as written, so the prefab can read words.sign.zh. In odds, zh
 * speaks of the chance of survival and the others of time; a draining bar suits both.
 */
export default {
  prompt: {
    zh: '快救宝宝！',
    en: 'Save the baby, quick!',
    tw: '快救寶寶！',
    ja: 'はやく赤ちゃんを助けて！',
    ko: '빨리 아기를 구해 줘!',
    de: 'Rette das Baby!',
  },
  win: {
    zh: '消防员：没人敲门，我不好意思进。',
    en: "Firefighter: Nobody knocked. I didn't want to be rude.",
    tw: '消防員：沒人敲門，我不好意思進來。',
    ja: '消防士「ノックがないので、入りづらくて」',
    ko: '소방관: 노크가 없어서 실례일까 봐요.',
    de: 'Feuerwehrmann: „Es hat ja keiner geklopft.“',
  },
  hint: {
    zh: '门外的人很有礼貌，还差几声敲门。',
    en: 'Whoever stands outside has very good manners.',
    tw: '門外的人很有禮貌，還差幾聲敲門。',
    ja: 'ドアの外の人は、とても礼儀正しい。',
    ko: '문밖에 있는 사람은 예의가 아주 발라.',
    de: 'Wer da draußen steht, hat sehr gute Manieren.',
  },
  odds: {
    zh: '生存概率',
    en: 'Time left',
    tw: '剩餘時間',
    ja: '残り時間',
    ko: '남은 시간',
    de: 'Zeit',
  },
  sign: {
    zh: '请先敲门',
    en: 'Please knock',
    tw: '請先敲門',
    ja: 'ノックしてね',
    ko: '노크하세요',
    de: 'Bitte klopfen',
  },
  knock: { zh: '咚！', en: 'Knock!', tw: '咚！', ja: 'コン！', ko: '똑!', de: 'Poch!' },
  /** What the extinguisher is. */
  empty: { zh: '空的！', en: 'Empty!', tw: '空的！', ja: '空っぽ！', ko: '비었네!', de: 'Leer!' },
} satisfies LevelWords;
