/*
 * Holds the prompt, win line and hint in six languages. The closing satisfies checks the object
 * against LevelWords when compiling, yet keeps the object's own narrower type.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '三个连成一线',
    en: 'Three in a row',
    tw: '三個連成一線',
    ja: '三つ並べたら勝ち',
    ko: '세 개를 한 줄로',
    de: 'Drei in einer Reihe',
  },
  win: {
    zh: '再来一局就睡。',
    en: 'One more game, then bed.',
    tw: '再來一局就睡。',
    ja: 'もう一回だけやって寝よう。',
    ko: '한 판만 더 하고 자자.',
    de: 'Noch eine Runde, dann ins Bett.',
  },
  hint: {
    zh: '占中间，盯住四个角。',
    en: 'Take the middle and mind the corners.',
    tw: '佔中間，盯住四個角。',
    ja: '真ん中を取って、角に注意。',
    ko: '가운데를 잡고 모서리를 살펴.',
    de: 'Nimm die Mitte und achte auf die Ecken.',
  },
} satisfies LevelWords;
