/*
 * Gives the tadpole level its prompt, winning line and hint in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The winning line gives away that the tadpole passed for a note, so it must not be used before
 * the end. satisfies checks the table but keeps its exact type.
 */
export default {
  prompt: {
    zh: '找到蝌蚪。',
    en: 'Find the tadpole.',
    tw: '找到蝌蚪。',
    ja: 'オタマジャクシを探そう。',
    ko: '올챙이를 찾아 줘.',
    de: 'Finde die Kaulquappe.',
  },
  win: {
    zh: '难怪这个音总跑调。',
    en: 'So that was the wrong note.',
    tw: '難怪這個音總走音。',
    ja: 'どうりで音が外れるわけだ。',
    ko: '어쩐지 한 음이 자꾸 튀더라.',
    de: 'Darum klang dieser Ton immer so schief.',
  },
  hint: {
    zh: '黑脑袋，细尾巴，五线谱上全是。',
    en: 'A black head and a thin tail: the page is full of them.',
    tw: '黑腦袋，細尾巴，五線譜上全是。',
    ja: '黒い頭に細いしっぽ。楽譜の上にたくさん。',
    ko: '까만 머리에 가는 꼬리. 악보에 잔뜩 있네.',
    de: 'Schwarzer Kopf, dünner Schwanz: Das Blatt ist voll davon.',
  },
} satisfies LevelWords;
