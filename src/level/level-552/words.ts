/*
 * Holds the texts of this level in six languages. `claim` fills both speech bubbles, so it must
 * suit the man as well as the lady; the prompt asks the question, and the hint sends the player
 * from the hat to the sketches.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '他们俩谁是画家？',
    en: 'Which of them is the painter?',
    tw: '他們倆誰是畫家？',
    ja: '画家はどっち？',
    ko: '둘 중 누가 화가일까?',
    de: 'Wer von beiden malt?',
  },
  win: {
    zh: '戴贝雷帽的那位，只负责不动。',
    en: 'The one in the beret just holds still for a living.',
    tw: '戴貝雷帽的那位，只負責不動。',
    ja: 'ベレー帽の人は、動かない係だった。',
    ko: '베레모 쓴 사람은 가만히 있는 게 직업이다.',
    de: 'Der mit der Baskenmütze hält nur still. Beruflich.',
  },
  hint: {
    zh: '帽子谁都能戴。看看作品吧。',
    en: 'Anyone can wear a hat. Look at the work.',
    tw: '帽子誰都能戴。看看作品吧。',
    ja: '帽子はだれでもかぶれる。作品を見よう。',
    ko: '모자는 누구나 쓸 수 있어. 작품을 봐.',
    de: 'Eine Mütze trägt jeder. Sieh dir die Werke an.',
  },
  claim: {
    zh: '当然是我！',
    en: 'Me, of course!',
    tw: '當然是我！',
    ja: 'もちろん私！',
    ko: '당연히 나지!',
    de: 'Ich natürlich!',
  },
} satisfies LevelWords;
