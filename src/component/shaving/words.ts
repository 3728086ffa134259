/** What everybody with hair on their legs asks. */
export default {
  prompt: {
    zh: '帮她剃掉腿上的毛发。',
    en: 'Help her shave her legs.',
    tw: '幫她剃掉腿上的毛髮。',
    ja: '脚の毛をそってあげよう。',
    ko: '다리털을 밀어 줘.',
    de: 'Rasier ihr die Beine.',
  },
};
