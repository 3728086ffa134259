/*
 * Holds the texts of the lake in six languages, with the swan's remark as "one" and the birds'
 * excuse as "view".
 */
import type { LevelWords } from '../../language/text';

/**
 * The three birds share one excuse, so it doesn't give the right one away. The hint does, through
 * what he hides behind his back, and it also tells that he must be turned, since a tap alone won't
 * do.
 */
export default {
  prompt: {
    zh: '她是谁的女神？',
    en: 'Who adores her?',
    tw: '她是誰的女神？',
    ja: '彼女に夢中なのはだれ？',
    ko: '짝사랑 중인 사람은 누구?',
    de: 'Wer schwärmt für sie?',
  },
  win: {
    zh: '花都藏好了，就是没敢回头。',
    en: "He had the rose. He just didn't dare to turn round.",
    tw: '花都藏好了，就是沒敢回頭。',
    ja: '花はあった。振り向く勇気がなかっただけ。',
    ko: '꽃은 있었는데 돌아볼 용기가 없었다.',
    de: 'Die Rose hatte er. Nur umdrehen wollte er sich nicht.',
  },
  hint: {
    zh: '谁背后藏着东西？帮他转个身。',
    en: 'Who hides something behind his back? Turn him round.',
    tw: '誰背後藏著東西？幫他轉個身。',
    ja: '背中に何か隠してるのはだれ？振り向かせて。',
    ko: '등 뒤에 뭘 숨긴 건 누구? 돌려세워 봐.',
    de: 'Wer versteckt etwas hinter sich? Dreh ihn um.',
  },
  one: {
    zh: '他们中有一个稀罕我',
    en: 'One of them likes me.',
    tw: '他們中有一個稀罕我',
    ja: 'だれかが私に片思い中',
    ko: '저 중 하나는 날 좋아해',
    de: 'Einer von denen mag mich.',
  },
  view: {
    zh: '我在看风景。',
    en: 'Just admiring the view.',
    tw: '我在看風景。',
    ja: '景色を見てる。',
    ko: '난 경치 보는 중이야.',
    de: 'Ich schau nur in die Landschaft.',
  },
} satisfies LevelWords;
