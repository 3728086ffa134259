/*
 * Words for the light grid in six languages; the hint suggests drawing with a finger, which works
 * because a moving touch toggles each new cell it enters.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '点亮格子，听听看',
    en: 'Light some up and listen',
    tw: '點亮格子，聽聽看',
    ja: 'マスを光らせて聞いてみて',
    ko: '칸을 켜고 들어 봐',
    de: 'Mach Licht und hör zu',
  },
  win: {
    zh: '这首歌是你写的。',
    en: 'You wrote that one.',
    tw: '這首歌是你寫的。',
    ja: 'この曲はきみの作品だ。',
    ko: '이 노래는 네가 썼어.',
    de: 'Das Lied ist von dir.',
  },
  hint: {
    zh: '用手指画一幅画，它会唱出来。',
    en: 'Draw a picture with your finger, and it will sing.',
    tw: '用手指畫一幅畫，它會唱出來。',
    ja: '指で絵を描くと、歌になる。',
    ko: '손가락으로 그림을 그리면 노래가 돼.',
    de: 'Mal etwas mit dem Finger, und es singt.',
  },
} satisfies LevelWords;
