/*
 * Gives the level its prompt, win and hint texts, plus a line for a spot left unwiped, each in the
 * same six languages. The satisfies check compares the shape with LevelWords at compile time but
 * keeps the object's own exact type.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '外面是谁？',
    en: 'Who is out there?',
    tw: '外面是誰？',
    ja: '外にいるのはだれ？',
    ko: '밖에 누구지?',
    de: 'Wer ist da draußen?',
  },
  win: {
    zh: '擦完又起雾了。',
    en: 'And it mists up again.',
    tw: '擦完又起霧了。',
    ja: 'ふいても、またくもる。',
    ko: '닦으면 또 뿌예진다.',
    de: 'Und schon ist sie wieder beschlagen.',
  },
  hint: {
    zh: '用手指擦玻璃。',
    en: 'Wipe the glass with a finger.',
    tw: '用手指擦玻璃。',
    ja: '指でガラスをふいて。',
    ko: '손가락으로 유리를 닦아 봐.',
    de: 'Wisch mit dem Finger über die Scheibe.',
  },
  missed: {
    zh: '漏了一块！',
    en: 'You missed a spot!',
    tw: '漏了一塊！',
    ja: 'ふき残し！',
    ko: '한 군데 빠졌어!',
    de: 'Da ist noch was!',
  },
} satisfies LevelWords;
