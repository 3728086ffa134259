/*
 * Holds the task, the winning line and the hint in six languages, under the same codes in all
 * three entries. The hint names the three missing pieces but gives a direction just for the head,
 * which is the moon in the sky.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '帮忙堆好两个雪人！',
    en: 'Finish the two snow people!',
    tw: '幫忙堆好兩個雪人！',
    ja: '雪だるまを2人、完成させて！',
    ko: '눈사람 둘을 완성해 줘!',
    de: 'Bau die zwei Schneeleute fertig!',
  },
  win: {
    zh: '今晚没有月亮，它交到朋友了。',
    en: 'No moon tonight. It has made friends.',
    tw: '今晚沒有月亮，它交到朋友了。',
    ja: '今夜は月が出ない。友だちができたから。',
    ko: '오늘 밤엔 달이 없다. 친구가 생겼거든.',
    de: 'Heute kein Mond. Er hat Freunde gefunden.',
  },
  hint: {
    zh: '少一个头、一个鼻子、一顶帽子。圆圆的头，抬头就有。',
    en: 'A head, a nose and a hat are missing. Look up for the head.',
    tw: '少一個頭、一個鼻子、一頂帽子。圓圓的頭，抬頭就有。',
    ja: '頭と鼻と帽子が足りない。丸い頭なら、空を見上げて。',
    ko: '머리, 코, 모자가 없어. 둥근 머리는 하늘을 봐.',
    de: 'Es fehlen Kopf, Nase und Hut. Den Kopf findest du weiter oben.',
  },
} satisfies LevelWords;
