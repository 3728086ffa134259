/*
 * Holds the level's sentences in six languages, and the caption of the copy button besides. The
 * prefab reads `copy.zh` directly, so that key has to exist, whereas prompt, win and hint are
 * passed on with the whole object.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '做一个热狗。',
    en: 'Make a hot dog.',
    tw: '做一個熱狗。',
    ja: 'ホットドッグを作って。',
    ko: '핫도그를 만들어 줘.',
    de: 'Mach einen Hotdog.',
  },
  win: {
    zh: '复印机从此闻起来很香。',
    en: 'The copier has smelled good ever since.',
    tw: '影印機從此聞起來很香。',
    ja: 'それ以来、コピー機はいいにおい。',
    ko: '그날부터 복사기에서 좋은 냄새가 난다.',
    de: 'Seitdem duftet der Kopierer.',
  },
  hint: {
    zh: '面包只有一半。',
    en: 'There is only half a bun.',
    tw: '麵包只有一半。',
    ja: 'パンが半分しかない。',
    ko: '빵이 반쪽뿐이야.',
    de: 'Es gibt nur ein halbes Brötchen.',
  },
  copy: {
    zh: '复制',
    en: 'Copy',
    tw: '複製',
    ja: 'コピー',
    ko: '복사',
    de: 'Kopieren',
  },
} satisfies LevelWords;
