import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '为图画填色。',
    en: 'Bring the colours back.',
    tw: '為圖畫填色。',
    ja: '絵に色をぬって。',
    ko: '그림에 색을 칠해 줘.',
    de: 'Bring die Farben zurück.',
  },
  win: {
    zh: '他把每种颜色都念了一遍。',
    en: 'He says the name of every colour. Twice.',
    tw: '他把每種顏色都唸了一遍。',
    ja: '色の名前をぜんぶ、二回ずつ言った。',
    ko: '색깔 이름을 전부 두 번씩 말했다.',
    de: 'Er sagt jede Farbe auf. Zweimal.',
  },
  hint: {
    zh: '没有颜色的地方还缺一块板。',
    en: 'Every square wants a board. None may stay grey.',
    tw: '沒有顏色的地方還缺一塊板。',
    ja: '灰色のマスが残らないように。',
    ko: '회색 칸이 남지 않게 해.',
    de: 'Kein Feld darf grau bleiben.',
  },
} satisfies LevelWords;
