/*
 * Holds the texts of the level in six languages, with the sentence on the blind split into three
 * lines. The prefab prints one, two and three from top to bottom.
 */
import type { LevelWords } from '../../language/text';

/**
 * In each language three has to be the part that says to pull: it alone can be read before the
 * blind moves, and the hint points to it. A line has 430 by 76 to fit into.
 */
export default {
  prompt: {
    zh: '你能读出这句话吗？',
    en: 'Can you read this sentence?',
    tw: '你能讀出這句話嗎？',
    ja: 'この文、読める？',
    ko: '이 문장을 읽을 수 있어?',
    de: 'Kannst du diesen Satz lesen?',
  },
  win: {
    zh: '读完了，也天黑了。晚安！',
    en: "Well read. And now it's dark. Good night!",
    tw: '讀完了，也天黑了。晚安！',
    ja: '読めたら、真っ暗。おやすみ！',
    ko: '다 읽었더니 깜깜해졌다. 잘 자!',
    de: 'Gut gelesen. Und dunkel ist es auch. Gute Nacht!',
  },
  hint: {
    zh: '后半句已经把办法告诉你了。',
    en: 'The end of the sentence says how.',
    tw: '後半句已經把辦法告訴你了。',
    ja: '文の終わりに答えが書いてある。',
    ko: '문장 끝에 방법이 적혀 있어.',
    de: 'Wie es geht, steht am Ende des Satzes.',
  },
  one: {
    zh: '想睡个好觉，',
    en: 'To sleep well,',
    tw: '想睡個好覺，',
    ja: 'よく寝たければ、',
    ko: '푹 자고 싶다면',
    de: 'Wer gut schlafen will,',
  },
  two: {
    zh: '就请把我',
    en: 'please remember:',
    tw: '就請把我',
    ja: 'どうかわたしを',
    ko: '부디 나를',
    de: 'merkt sich bitte:',
  },
  three: {
    zh: '拉下来。',
    en: 'pull me down.',
    tw: '拉下來。',
    ja: '下ろして。',
    ko: '내려 줘.',
    de: 'Zieh mich runter.',
  },
} satisfies LevelWords;
