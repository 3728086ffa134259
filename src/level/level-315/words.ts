/*
 * Holds the texts of the present level in six languages and takes its hint from the line-matching
 * component.
 */
import lineMatchingWords from '../../component/line-matching/words';
import type { LevelWords } from '../../language/text';

/**
 * The hole praised in the win line ends the dog's chain, after the bone.
 */
export default {
  prompt: {
    zh: '送谁什么？会变出什么？',
    en: 'Who gets which present, and what comes of it?',
    tw: '送誰什麼？會變出什麼？',
    ja: 'だれに何をあげる？すると何ができる？',
    ko: '누가 뭘 받고, 그다음엔 뭐가 될까?',
    de: 'Wer bekommt was, und was wird daraus?',
  },
  win: {
    zh: '最有用的礼物是那个洞。',
    en: 'The hole was the nicest present of all.',
    tw: '最有用的禮物是那個洞。',
    ja: 'いちばんの贈り物は、あの穴。',
    ko: '제일 좋은 선물은 그 구멍이래.',
    de: 'Am schönsten ist das Loch geworden.',
  },
  hint: lineMatchingWords.rows,
} satisfies LevelWords;
