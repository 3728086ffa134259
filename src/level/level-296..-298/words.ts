import parlourWords from '../../component/beauty-parlour/words';
import type { LevelWords } from '../../language/text';

/** Who buys one in the next level, too, reads something new. */
const hints: readonly LevelWords['hint'][] = [
  {
    zh: '四样工具用完，再挑一个图案。',
    en: 'Four tools, and then a picture of your choice.',
    tw: '四樣工具用完，再挑一個圖案。',
    ja: '道具は四つ。最後に好きな絵を選んで。',
    ko: '도구 네 가지를 쓰고, 마지막에 그림을 골라.',
    de: 'Vier Werkzeuge, und dann ein Bild deiner Wahl.',
  },
  {
    zh: '下一样工具还没来？说明还有地方没涂到。',
    en: 'No new tool yet? Then there is still a bare patch.',
    tw: '下一樣工具還沒來？說明還有地方沒塗到。',
    ja: '次の道具が出ない？まだ塗り残しがある。',
    ko: '다음 도구가 안 나와? 덜 칠한 데가 있는 거야.',
    de: 'Kommt kein neues Werkzeug? Dann fehlt noch irgendwo Farbe.',
  },
];

const wins: Record<string, LevelWords['win']> = {
  '-296': {
    zh: '派对还没开始，她已经赢了。',
    en: 'The party starts when she walks in.',
    tw: '派對還沒開始，她已經贏了。',
    ja: 'パーティーは、彼女が来てから始まる。',
    ko: '파티는 그녀가 도착해야 시작된다.',
    de: 'Die Party beginnt, wenn sie kommt.',
  },
  '-297': {
    zh: '出门小心蜜蜂。',
    en: 'Now she only has to mind the bees.',
    tw: '出門小心蜜蜂。',
    ja: 'あとはハチに気をつけるだけ。',
    ko: '이제 벌만 조심하면 된다.',
    de: 'Jetzt muss sie nur noch auf Bienen achten.',
  },
  '-298': {
    zh: '今晚她打算一直不洗脸。',
    en: 'She is never washing her face again.',
    tw: '今晚她打算一直不洗臉。',
    ja: 'もう顔は洗わないそうです。',
    ko: '이제 세수는 안 하겠다고 한다.',
    de: 'Sie wäscht sich nie wieder das Gesicht.',
  },
};

export default (id: string): LevelWords => ({
  prompt: parlourWords.makeUp,
  win: wins[id],
  hint: hints[-id % hints.length],
});
