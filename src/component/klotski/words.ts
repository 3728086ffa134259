/** What the locked-in mouse asks. */
export default {
  prompt: {
    zh: '救出小老鼠。',
    en: 'Free the little mouse.',
    tw: '救出小老鼠。',
    ja: 'こねずみを助けて。',
    ko: '아기 쥐를 구해 줘.',
    de: 'Befreie die kleine Maus.',
  },
};
