/*
 * Request, winning line and hint for the banners, in six languages. The Chinese winning line
 * consists of the eight characters in the order in which they hang, so it has to change together
 * with the list in the prefab.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '把写好的字拼成春联。',
    en: 'Put your characters on the New Year banners.',
    tw: '把寫好的字拼成春聯。',
    ja: '書いた字で、お正月の飾りを作ろう。',
    ko: '쓴 글자로 새해 장식을 만들어 줘.',
    de: 'Setz deine Zeichen auf die Neujahrsbanner.',
  },
  win: {
    zh: '岁安家好，意和财旺。',
    en: 'May the year be calm and your purse full.',
    tw: '歲安家好，意和財旺。',
    ja: 'よい一年になりますように。',
    ko: '평안하고 넉넉한 한 해 되기를.',
    de: 'Ein ruhiges Jahr und ein voller Beutel.',
  },
  hint: {
    zh: '看看红纸上的印子。',
    en: 'Look for the traces on the red paper.',
    tw: '看看紅紙上的印子。',
    ja: '赤い紙にうっすら跡がある。',
    ko: '붉은 종이에 자국이 있어.',
    de: 'Auf dem roten Papier sind Spuren.',
  },
} satisfies LevelWords;
