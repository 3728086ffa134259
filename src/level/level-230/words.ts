/*
 * Request, winning line and hint for the three chests, in six languages. The hint points at the
 * solution, using a key again, and the winning line explains the spare key that appears once the
 * last chest is open.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '打开所有的宝箱。',
    en: 'Open all the treasure chests.',
    tw: '打開所有的寶箱。',
    ja: '宝箱をぜんぶ開けよう。',
    ko: '보물 상자를 모두 열어 줘.',
    de: 'Öffne alle Schatztruhen.',
  },
  win: {
    zh: '第三把钥匙，就锁在最后一个箱子里。',
    en: 'The third key was locked in the last chest.',
    tw: '第三把鑰匙，就鎖在最後一個箱子裡。',
    ja: '三本目の鍵は、最後の箱の中にあった。',
    ko: '세 번째 열쇠는 마지막 상자 안에 들어 있었다.',
    de: 'Der dritte Schlüssel lag in der letzten Truhe.',
  },
  hint: {
    zh: '钥匙又不是一次性的。',
    en: "Keys don't wear out after one lock.",
    tw: '鑰匙又不是一次性的。',
    ja: '鍵は使い捨てじゃない。',
    ko: '열쇠는 일회용이 아니야.',
    de: 'Ein Schlüssel ist kein Einwegartikel.',
  },
} satisfies LevelWords;
