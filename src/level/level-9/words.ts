/*
 * The words of the drawing level in six languages. The question only asks for the drawing to be
 * completed; it is the hint that tells the player to look through the frame.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '完成下面的画作。',
    en: 'Complete the drawing.',
    tw: '完成下面的畫作。',
    ja: '下の絵を完成させよう。',
    ko: '아래 그림을 완성해.',
    de: 'Vervollständige die Zeichnung.',
  },
  win: {
    zh: '本来只是想遛个狗。',
    en: 'She only wanted to walk the dog.',
    tw: '本來只是想遛個狗。',
    ja: 'ちょっと犬の散歩のつもりだったのに。',
    ko: '그냥 개 산책만 하려던 건데.',
    de: 'Sie wollte doch nur mit dem Hund raus.',
  },
  hint: {
    zh: '线的那头是什么？透过框子看看。',
    en: 'What is at the end of the string? Look through the frame.',
    tw: '線的那頭是什麼？透過框子看看。',
    ja: 'ひもの先には何がある？枠からのぞいてみて。',
    ko: '줄 끝에는 뭐가 있을까? 액자로 들여다봐.',
    de: 'Was hängt am Ende der Schnur? Schau durch den Rahmen.',
  },
} satisfies LevelWords;
