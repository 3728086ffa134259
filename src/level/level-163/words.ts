/*
 * Holds task, win line and hint in six languages; the hint leads away from the holes, where only
 * the hot dog turns up.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '打中地鼠。',
    en: 'Whack the mole.',
    tw: '打中地鼠。',
    ja: 'モグラをたたけ。',
    ko: '두더지를 잡아 봐.',
    de: 'Triff den Maulwurf.',
  },
  win: {
    zh: '热狗：我只是路过。',
    en: 'The hot dog was just passing by.',
    tw: '熱狗：我只是路過。',
    ja: 'ホットドッグは通りすがり。',
    ko: '핫도그는 그냥 지나가던 길이었다.',
    de: 'Der Hotdog kam nur zufällig vorbei.',
  },
  hint: {
    zh: '谁说地鼠一定在洞里？',
    en: 'Who says moles stay in their holes?',
    tw: '誰說地鼠一定在洞裡？',
    ja: 'モグラは穴の中とは限らない。',
    ko: '두더지가 꼭 굴속에 있을까?',
    de: 'Wer sagt, dass er im Loch steckt?',
  },
} satisfies LevelWords;
