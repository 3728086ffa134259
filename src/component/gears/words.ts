/** What every machine asks. */
export default {
  prompt: {
    zh: '让它运转。',
    en: 'Make it run.',
    tw: '讓它運轉。',
    ja: '動かして。',
    ko: '톱니바퀴를 돌려 줘.',
    de: 'Bring es zum Laufen.',
  },
};
