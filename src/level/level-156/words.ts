/*
 * Holds the texts of the level in six languages. Besides task, win and hint there is `gently`,
 * which the statue says once the hammer has rested on his hand for 0.6 seconds. The hint rules out
 * the hammer and points to the hand.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '完成伟大作品。',
    en: 'Finish the masterpiece.',
    tw: '完成偉大作品。',
    ja: '傑作を完成させよう。',
    ko: '걸작을 완성해.',
    de: 'Vollende das Meisterwerk.',
  },
  win: {
    zh: '他等这个赞等了一千年。',
    en: 'A thousand years he waited to show that thumb.',
    tw: '他等這個讚等了一千年。',
    ja: '千年待って、やっと「いいね」。',
    ko: '천 년을 기다린 엄지 척.',
    de: 'Tausend Jahre hat er auf diesen Daumen gewartet.',
  },
  hint: {
    zh: '锤子下手太重，他的手还没做完。',
    en: "The hammer is too coarse. And his hand isn't done yet.",
    tw: '錘子下手太重，他的手還沒做完。',
    ja: 'ハンマーは荒すぎる。手がまだ途中だ。',
    ko: '망치는 너무 거칠어. 손이 아직 덜 됐어.',
    de: 'Der Hammer ist zu grob. Und die Hand ist noch nicht fertig.',
  },
  /** The statue, to a hammer. */
  gently: { zh: '轻点！', en: 'Gently!', tw: '輕點！', ja: 'やさしく！', ko: '살살!', de: 'Sachte!' },
} satisfies LevelWords;
