import type { LevelWords } from '../../language/text';

/** What a search with one glass asks and hints. */
export const friskingWords: Pick<LevelWords, 'prompt' | 'hint'> = {
  prompt: {
    zh: '搜她的身，找到武器。',
    en: 'Search her. What is she armed with?',
    tw: '搜她的身，找到武器。',
    ja: '持ち物検査！武器を見つけて。',
    ko: '몸수색! 무기를 찾아 줘.',
    de: 'Durchsuch sie! Womit ist sie bewaffnet?',
  },
  hint: {
    zh: '用放大镜照一照，在东西上松手。',
    en: 'Look through the glass, and let go over what you find.',
    tw: '用放大鏡照一照，在東西上鬆手。',
    ja: '虫めがねでのぞいて、見つけたら手をはなそう。',
    ko: '돋보기로 비추다 찾으면 손을 놓아.',
    de: 'Schau durch die Lupe und lass über dem Fund los.',
  },
};
