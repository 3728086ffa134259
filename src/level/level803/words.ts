/*
 * Gives the astronaut level its texts in six languages; the hint only works as long as the prefab
 * shows a dog with a helmet beside a man without one.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '帮助宇航员在太空遨游！',
    en: 'Help the astronaut float through space!',
    tw: '幫助太空人在太空遨遊！',
    ja: '宇宙飛行士を宇宙遊泳させよう！',
    ko: '우주비행사의 우주 유영을 도와줘!',
    de: 'Schick den Astronauten auf Weltraumspaziergang!',
  },
  win: {
    zh: '终于可以喘口气了。',
    en: 'He can breathe easy now.',
    tw: '終於可以喘口氣了。',
    ja: 'やっと息がつけた。',
    ko: '이제야 숨 좀 쉬겠네.',
    de: 'Jetzt kann er endlich aufatmen.',
  },
  hint: {
    zh: '小狗有，他却没有。',
    en: "The dog has one. He doesn't.",
    tw: '小狗有，他卻沒有。',
    ja: '犬にはあるのに、彼にはない。',
    ko: '강아지에겐 있는데 이 사람은 없어.',
    de: 'Der Hund hat einen. Er nicht.',
  },
} satisfies LevelWords;
