/*
 * Holds the question, the closing line and the hint in six languages. The hint sends the player to
 * the legs of the beds, so it only holds as long as the drawings differ there.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '怎么挑一张结实的大床？',
    en: 'How do you find a bed that lasts?',
    tw: '怎麼挑一張結實的大床？',
    ja: 'じょうぶなベッドの選び方は？',
    ko: '튼튼한 침대는 어떻게 고를까?',
    de: 'Wie findet man ein Bett, das hält?',
  },
  win: {
    zh: '试睡员表示满意，并且不打算起来。',
    en: "The tester is happy. The tester won't get up.",
    tw: '試睡員表示滿意，並且不打算起來。',
    ja: '試した本人が気に入って、起きません。',
    ko: '시험 담당이 만족했다. 그리고 안 일어난다.',
    de: 'Der Tester ist zufrieden. Und steht nicht mehr auf.',
  },
  hint: {
    zh: '别看枕头，看床腿。',
    en: 'Forget the pillows. Look at the legs.',
    tw: '別看枕頭，看床腿。',
    ja: '枕ではなく、脚を見て。',
    ko: '베개 말고 다리를 봐.',
    de: 'Nicht die Kissen zählen, sondern die Beine.',
  },
} satisfies LevelWords;
