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
    zh: '蝴蝶说：终于不用装石头了。',
    en: '"At last. I was tired of playing stone."',
    tw: '蝴蝶說：終於不用裝石頭了。',
    ja: '「もう石のふりをしなくていい」',
    ko: '"이제 돌인 척 안 해도 돼."',
    de: '„Endlich. Ich war es leid, Stein zu spielen."',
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
