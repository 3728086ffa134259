/*
 * Supplies the question, the closing line and the hint in six languages; satisfies has the
 * compiler check the shape against LevelWords, and the hint tells that one push does not open the
 * door.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '谁在修车？',
    en: 'Who is mending the car?',
    tw: '誰在修車？',
    ja: '車を直しているのはだれ？',
    ko: '누가 차를 고치고 있을까?',
    de: 'Wer repariert da das Auto?',
  },
  win: {
    zh: '他修车，她递扳手。',
    en: 'He mends, she hands him the spanners.',
    tw: '他修車，她遞扳手。',
    ja: '彼が直し、彼女がスパナを渡す。',
    ko: '한 사람은 고치고, 한 사람은 스패너를 건네고.',
    de: 'Er schraubt, sie reicht die Schlüssel.',
  },
  hint: {
    zh: '门很重，多推几下。',
    en: 'A heavy door. Push it more than once.',
    tw: '門很重，多推幾下。',
    ja: '重いドアだ。何度も押し上げて。',
    ko: '문이 무거워. 여러 번 밀어 올려.',
    de: 'Ein schweres Tor. Schieb öfter.',
  },
} satisfies LevelWords;
