/** What the sheets ask and hint. */
export default {
  prompt: {
    zh: '连线题。',
    en: 'Join what belongs together.',
    tw: '連線題。',
    ja: '線でつなごう。',
    ko: '어울리는 것끼리 이어 봐.',
    de: 'Verbinde, was zusammengehört.',
  },
  rows: {
    zh: '每排选一张，一笔连到底。',
    en: 'One card from each row, all in one stroke.',
    tw: '每排選一張，一筆連到底。',
    ja: '各段から一枚ずつ、一筆でつなごう。',
    ko: '줄마다 한 장씩, 한 번에 쭉 이어.',
    de: 'Aus jeder Reihe eine Karte, alle in einem Zug.',
  },
  sides: {
    zh: '左边一张，右边一张，用手指连起来。',
    en: 'One on the left, one on the right: join them with a finger.',
    tw: '左邊一張，右邊一張，用手指連起來。',
    ja: '左と右を一枚ずつ、指でつなごう。',
    ko: '왼쪽 하나, 오른쪽 하나를 손가락으로 이어.',
    de: 'Links eins, rechts eins: Verbinde sie mit dem Finger.',
  },
};
