/*
 * Holds the question, the win line and the hint for the hug, each in the same six languages. The
 * hint names the second stage: the arms count only after both children have come.
 */
import type { LevelWords } from '../../language/text';

/**
 * Checked against LevelWords, yet keeps its own exact type.
 */
export default {
  prompt: {
    zh: '实现老王的梦想。',
    en: "Make Grandpa Wang's dream come true.",
    tw: '實現老王的夢想。',
    ja: 'ワンおじいさんの夢をかなえて。',
    ko: '왕 할아버지의 꿈을 이뤄 줘.',
    de: 'Erfüll Opa Wang seinen Traum.',
  },
  win: {
    zh: '抱得太紧，零花钱都掉出来了。',
    en: 'He hugged them so hard that pocket money fell out.',
    tw: '抱得太緊，零用錢都掉出來了。',
    ja: 'ぎゅっとしたら、おこづかいが出てきた。',
    ko: '꼭 안으니 용돈이 나왔다.',
    de: 'So fest gedrückt, dass Taschengeld herausfiel.',
  },
  hint: {
    zh: '他们站过来以后，还差他的两只手。',
    en: 'Once they stand beside him, only his arms are missing.',
    tw: '他們站過來以後，還差他的兩隻手。',
    ja: '二人がそばに来たら、あとは両腕。',
    ko: '둘이 곁에 오면 이제 두 팔이 남았어.',
    de: 'Wenn sie neben ihm stehen, fehlen nur noch seine Arme.',
  },
} satisfies LevelWords;
