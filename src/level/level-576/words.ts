/*
 * Texts of the lost key level in six languages. The hint points to the one who digs but leaves out
 * the bone, which only the winning line names, as the fee.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '她的钥匙不见了，帮帮她。',
    en: 'She has lost her key. Help her.',
    tw: '她的鑰匙不見了，幫幫她。',
    ja: '鍵をなくした彼女を助けて。',
    ko: '열쇠를 잃어버렸대. 도와줘.',
    de: 'Sie hat ihren Schlüssel verloren. Hilf ihr.',
  },
  win: {
    zh: '工钱：一根骨头。',
    en: 'His fee: one bone.',
    tw: '工錢：一根骨頭。',
    ja: 'お代は、骨一本。',
    ko: '수고비는 뼈다귀 하나.',
    de: 'Sein Lohn: ein Knochen.',
  },
  hint: {
    zh: '有人最会刨东西了。',
    en: 'Somebody here loves to dig.',
    tw: '有人最會刨東西了。',
    ja: '掘るのが大好きなのはだれ？',
    ko: '땅 파기 좋아하는 친구가 있지.',
    de: 'Hier gräbt jemand für sein Leben gern.',
  },
} satisfies LevelWords;
