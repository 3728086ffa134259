/*
 * Gives the orange level its prompt, winning line and hint in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * tw is worded for itself and not merely converted from zh: the fruit is 柳橙 there and 橙子 in zh.
 */
export default {
  prompt: {
    zh: '找到橙子。',
    en: 'Find the orange.',
    tw: '找到柳橙。',
    ja: 'オレンジを探そう。',
    ko: '오렌지를 찾아 줘.',
    de: 'Finde die Orange.',
  },
  win: {
    zh: '橙色的很多，橙子只有一个。',
    en: 'Many things are orange. Only one is an orange.',
    tw: '橙色的很多，柳橙只有一個。',
    ja: 'オレンジ色はいろいろ。オレンジはひとつ。',
    ko: '주황색은 많아도 오렌지는 하나뿐.',
    de: 'Orange ist hier vieles. Eine Orange nur eine.',
  },
  hint: {
    zh: '全挪开，再点它。',
    en: 'Tidy up. Then tap.',
    tw: '全挪開，再點它。',
    ja: '全部どかして、オレンジをタップ。',
    ko: '다 치우고 탭해.',
    de: 'Aufräumen. Dann tippen.',
  },
} satisfies LevelWords;
