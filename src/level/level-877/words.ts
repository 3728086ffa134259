/*
 * Takes the `twice` hint instead of `row`, since this parcel sets `clickTwice`. The two belong
 * together: drop one and the other misleads the player.
 */
import bubbleWrapWords from '../../component/bubble-wrap/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: bubbleWrapWords.prompt,
  win: {
    zh: '仙人掌：我一个都没碰。',
    en: "The cactus swears it didn't touch a single one.",
    tw: '仙人掌：我一個都沒碰。',
    ja: 'サボテン「ぼくは一つもさわってない」',
    ko: '선인장: 난 하나도 안 건드렸어.',
    de: 'Der Kaktus schwört, dass er keine angerührt hat.',
  },
  hint: bubbleWrapWords.twice,
} satisfies LevelWords;
