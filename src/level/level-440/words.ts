/*
 * Holds the texts of the cocoon level in six languages. The prompt is the shared one for thread
 * levels, and the hint adds the direction of the pull and that the finger stays down.
 */
import looseThreadWords from '../../component/loose-thread/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: looseThreadWords.prompt,
  win: {
    zh: '睡了三个星期，越睡越美。',
    en: 'Three weeks of beauty sleep. It shows.',
    tw: '睡了三個星期，越睡越美。',
    ja: '三週間寝たら、この美しさ。',
    ko: '3주 동안 잤더니 이렇게 예뻐졌다.',
    de: 'Drei Wochen Schönheitsschlaf. Man sieht es.',
  },
  hint: {
    zh: '线头往下拉，别松手。',
    en: 'Pull the thread down and keep holding.',
    tw: '線頭往下拉，別鬆手。',
    ja: '糸を下に引いて、離さない。',
    ko: '실을 아래로 당기고 놓지 마.',
    de: 'Zieh den Faden nach unten und halte ihn fest.',
  },
} satisfies LevelWords;
