/*
 * Adds denial to prompt, win and hint: his answer to a tap on him that doesn't find the pistol.
 * prefab.ts reads words.denial.zh for the bubble. The hint rules out the pockets, where the lens
 * shows only other things.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '他把水枪藏在哪里？',
    en: 'Where does he hide his water pistol?',
    tw: '他把水槍藏在哪裡？',
    ja: '水鉄砲をどこに隠した？',
    ko: '물총을 어디에 숨겼을까?',
    de: 'Wo versteckt er die Wasserpistole?',
  },
  denial: {
    zh: '你有证据吗？',
    en: 'Got any proof?',
    tw: '你有證據嗎？',
    ja: '証拠はあるの？',
    ko: '증거 있어?',
    de: 'Beweis es doch!',
  },
  win: {
    zh: '原来他不是在出汗。',
    en: "So that wasn't sweat.",
    tw: '原來他不是在流汗。',
    ja: '汗ではなかった。',
    ko: '땀이 아니었다.',
    de: 'Es war also kein Schweiß.',
  },
  hint: {
    zh: '口袋都是干的。哪里在滴水？',
    en: 'His pockets are dry. Where does it drip?',
    tw: '口袋都是乾的。哪裡在滴水？',
    ja: 'ポケットは乾いている。水が垂れているのは？',
    ko: '주머니는 말라 있어. 물이 떨어지는 곳은?',
    de: 'Die Taschen sind trocken. Wo tropft es denn?',
  },
} satisfies LevelWords;
