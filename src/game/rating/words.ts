/*
 * Gives the rating page its prompt and a sentence in three parts, so that the middle one gets a
 * label of its own for the cover to hide.
 */
import type { Text } from '../../language/text';

export default {
  prompt: {
    zh: '说句心里话：',
    en: 'What do you really think?',
    tw: '說句心裡話：',
    ja: '本音をどうぞ。',
    ko: '솔직히 말해 주세요.',
    de: 'Mal ehrlich:',
  },
  // With its middle covered, the sentence turns round.
  first: {
    zh: '这个游戏',
    en: 'This game is',
    tw: '這個遊戲',
    ja: 'このゲームは',
    ko: '이 게임은',
    de: 'Dieses Spiel ist',
  },
  middle: { zh: '不', en: 'not', tw: '不', ja: '少し', ko: '안', de: 'nicht' },
  last: { zh: '好玩', en: 'fun', tw: '好玩', ja: '面白い', ko: '재미있다', de: 'lustig' },
} satisfies Record<string, Text>;
