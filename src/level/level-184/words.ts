/*
 * Holds the words of one level in six languages: the prompt, the winning line, the hint and a text
 * called `sign`. `satisfies` checks the table against `LevelWords` and still keeps its exact keys,
 * so `sign` stays known to whoever imports it.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '狮子想要什么？',
    en: 'What does the lion want?',
    tw: '獅子想要什麼？',
    ja: 'ライオンが欲しいものは？',
    ko: '사자가 원하는 것은?',
    de: 'Was möchte der Löwe?',
  },
  win: {
    zh: '肉可以打包，笼子就不用了。',
    en: "He'll take the steak to go.",
    tw: '肉可以打包，籠子就不用了。',
    ja: 'お肉は持ち帰りでお願いします。',
    ko: '고기는 포장해 주세요.',
    de: 'Das Steak nimmt er gern mit.',
  },
  hint: {
    zh: '再好的礼物，隔着门也没意思。',
    en: 'What good is a present behind a gate?',
    tw: '再好的禮物，隔著門也沒意思。',
    ja: '門の向こうでは、どんな贈り物もうれしくない。',
    ko: '문 너머에선 어떤 선물도 소용없어.',
    de: 'Was nützt ein Geschenk hinter Gittern?',
  },
  sign: {
    zh: '请勿投喂',
    en: 'Do not feed',
    tw: '請勿餵食',
    ja: 'エサ禁止',
    ko: '먹이 금지',
    de: 'Nicht füttern',
  },
} satisfies LevelWords;
