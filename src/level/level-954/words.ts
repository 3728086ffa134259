/*
 * Holds the toy's prompt, win and hint texts in six languages. The prompt states the rule that the
 * level computes: the height of the touch sets the volume. The hint suggests a slide, which sounds
 * key after key.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '越高，越响亮',
    en: 'The higher, the louder',
    tw: '越高，越響亮',
    ja: '上にいくほど大きな音',
    ko: '높을수록 크게',
    de: 'Je höher, desto lauter',
  },
  win: {
    zh: '邻居也听见了。',
    en: 'The neighbours heard it, too.',
    tw: '鄰居也聽見了。',
    ja: 'お隣にも聞こえた。',
    ko: '이웃도 들었다.',
    de: 'Die Nachbarn haben es auch gehört.',
  },
  hint: {
    zh: '手指从一边滑到另一边。',
    en: 'Slide from one side to the other.',
    tw: '手指從一邊滑到另一邊。',
    ja: '端から端まで指をすべらせて。',
    ko: '한쪽 끝에서 다른 쪽 끝까지 쓸어 봐.',
    de: 'Streich von einer Seite zur anderen.',
  },
} satisfies LevelWords;
