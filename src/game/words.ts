import type { Text } from '../language/text';

/** What several screens say. */
export default {
  hint: { zh: '提示', en: 'Hint', tw: '提示', ja: 'ヒント', ko: '힌트', de: 'Tipp' },
  skip: { zh: '跳过', en: 'Skip', tw: '跳過', ja: 'スキップ', ko: '건너뛰기', de: 'Überspringen' },
  ok: { zh: '确定', en: 'OK', tw: '確定', ja: 'OK', ko: '확인', de: 'OK' },
  noThanks: {
    zh: '不需要',
    en: 'No, thanks',
    tw: '不需要',
    ja: 'いらない',
    ko: '괜찮아요',
    de: 'Nein',
  },
  free: { zh: '免费', en: 'Free', tw: '免費', ja: '無料', ko: '무료', de: 'Gratis' },
  coins: {
    zh: '脑力币',
    en: 'Coins',
    tw: '腦力幣',
    ja: 'コイン',
    ko: '코인',
    de: 'Münzen',
  },
  coinsAdded: {
    zh: '脑力币+%d',
    en: 'Coins +%d',
    tw: '腦力幣+%d',
    ja: 'コイン+%d',
    ko: '코인 +%d',
    de: 'Münzen +%d',
  },
  stamina: { zh: '体力值', en: 'Energy', tw: '體力值', ja: '体力', ko: '체력', de: 'Energie' },
  staminaAdded: {
    zh: '体力值+%d',
    en: 'Energy +%d',
    tw: '體力值+%d',
    ja: '体力+%d',
    ko: '체력 +%d',
    de: 'Energie +%d',
  },
  videoComes: {
    zh: '视频正在加载中，请稍后',
    en: 'The video is on its way!',
    tw: '影片載入中，請稍候',
    ja: '動画を準備中だよ！',
    ko: '영상을 불러오고 있어요!',
    de: 'Das Video kommt gleich!',
  },
} satisfies Record<string, Text>;
