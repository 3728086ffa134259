import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '找到隐藏物品。',
    en: 'Find the hidden things.',
    tw: '找到隱藏物品。',
    ja: '隠れているものを見つけよう。',
    ko: '숨은 물건을 찾아 줘.',
    de: 'Finde die versteckten Sachen.',
  },
  win: {
    zh: '海边的早餐，藏得真好。',
    en: 'Somebody has brought the whole kitchen.',
    tw: '海邊的早餐，藏得真好。',
    ja: '海辺の朝ごはん、かくれんぼ上手。',
    ko: '바닷가의 아침 식사, 잘도 숨었다.',
    de: 'Da hat jemand die halbe Küche mitgebracht.',
  },
  hint: {
    zh: '太阳、小船、灯塔……真的是吗？',
    en: 'Sun, boat, lighthouse... really?',
    tw: '太陽、小船、燈塔……真的是嗎？',
    ja: '太陽、ボート、灯台…本当にそうかな？',
    ko: '해, 배, 등대…… 정말 그럴까?',
    de: 'Sonne, Boot, Leuchtturm ... wirklich?',
  },
} satisfies LevelWords;
