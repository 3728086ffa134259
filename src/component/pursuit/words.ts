/** What every hunt for the mouse asks and hints. */
export default {
  prompt: {
    zh: '抓老鼠。',
    en: 'Catch the mouse.',
    tw: '抓老鼠。',
    ja: 'ネズミをつかまえて。',
    ko: '쥐를 잡아 줘.',
    de: 'Fang die Maus.',
  },
  hint: {
    zh: '别追着它跑，把它逼到三角形那边。',
    en: "Don't run after it. Drive it towards the triangle.",
    tw: '別追著牠跑，把牠逼到三角形那邊。',
    ja: '追いかけるだけではだめ。三角形のほうへ追い込もう。',
    ko: '뒤만 쫓지 말고 삼각형 쪽으로 몰아 봐.',
    de: 'Nicht hinterherrennen. Treib sie zum Dreieck.',
  },
};
