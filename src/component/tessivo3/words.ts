export default {
  /** The right thing, but not all of it. */
  almost: {
    zh: '就是它！一笔全擦掉。',
    en: "That's it! Now all of it, in one stroke.",
    tw: '就是它！一筆全擦掉。',
    ja: 'それだ！ひと筆で全部消して。',
    ko: '바로 그거야! 한 번에 다 지워 줘.',
    de: 'Genau! Aber ganz, und ohne abzusetzen.',
  },
};
