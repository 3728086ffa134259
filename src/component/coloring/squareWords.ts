import type { LevelWords } from '../../language/text';

/** What a grey picture asks for. */
export const squareWords: Pick<LevelWords, 'prompt' | 'hint'> = {
  prompt: {
    zh: '为图画填色。',
    en: 'Bring the colours back.',
    tw: '為圖畫填色。',
    ja: '絵に色をぬって。',
    ko: '그림에 색을 칠해 줘.',
    de: 'Bring die Farben zurück.',
  },
  hint: {
    zh: '没有颜色的地方还缺一块板。',
    en: 'Every square wants a board. None may stay grey.',
    tw: '沒有顏色的地方還缺一塊板。',
    ja: '灰色のマスが残らないように。',
    ko: '회색 칸이 남지 않게 해.',
    de: 'Kein Feld darf grau bleiben.',
  },
};
