/** What every patient asks. */
export default {
  prompt: {
    zh: '搜索，找到受伤处。',
    en: 'Take a look inside: where does it hurt?',
    tw: '搜索，找到受傷處。',
    ja: 'どこが痛い？さがそう。',
    ko: '어디가 아픈지 찾아 줘.',
    de: 'Such die Stelle, die wehtut.',
  },
};
