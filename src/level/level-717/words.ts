/*
 * Holds the question, the winning line and the hint of the snowman level in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint relies on the ears that stick out of the snow in the scene; change both together.
 */
export default {
  prompt: {
    zh: '谁偷了雪人的鼻子？',
    en: "Who stole the snowman's nose?",
    tw: '誰偷了雪人的鼻子？',
    ja: '雪だるまの鼻をとったのはだれ？',
    ko: '눈사람 코를 누가 훔쳤을까?',
    de: 'Wer hat dem Schneemann die Nase geklaut?',
  },
  win: {
    zh: '它只咬了一小口，雪人说没关系。',
    en: "Only one small bite. The snowman says it's fine.",
    tw: '牠只咬了一小口，雪人說沒關係。',
    ja: 'ひと口かじっただけ。雪だるまは許した。',
    ko: '딱 한 입 먹었다. 눈사람은 괜찮단다.',
    de: 'Nur ein kleiner Bissen. Der Schneemann verzeiht.',
  },
  hint: {
    zh: '雪堆怎么长耳朵了？',
    en: 'A heap of snow with ears?',
    tw: '雪堆怎麼長耳朵了？',
    ja: '雪の山に、耳？',
    ko: '눈 더미에 귀가 있네?',
    de: 'Ein Schneehaufen mit Ohren?',
  },
} satisfies LevelWords;
