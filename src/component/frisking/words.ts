const prompt = {
  zh: '搜她的身，找到武器。',
  en: 'Search her. What is she armed with?',
  tw: '搜她的身，找到武器。',
  ja: '持ち物検査！武器を見つけて。',
  ko: '몸수색! 무기를 찾아 줘.',
  de: 'Durchsuch sie! Womit ist sie bewaffnet?',
};

/** What a search with one glass asks and hints, and one with two. */
export default {
  oneGlass: {
    prompt,
    hint: {
      zh: '用放大镜照一照，在东西上松手。',
      en: 'Look through the glass, and let go over what you find.',
      tw: '用放大鏡照一照，在東西上鬆手。',
      ja: '虫めがねでのぞいて、見つけたら手をはなそう。',
      ko: '돋보기로 비추다 찾으면 손을 놓아.',
      de: 'Schau durch die Lupe und lass über dem Fund los.',
    },
  },
  twoGlasses: {
    prompt,
    hint: {
      zh: '太长的东西，要两个放大镜一起照。',
      en: 'What is too long for one glass needs both.',
      tw: '太長的東西，要兩個放大鏡一起照。',
      ja: '長すぎる物は、虫めがね二つでのぞこう。',
      ko: '너무 긴 물건은 돋보기 두 개로 함께 비춰.',
      de: 'Was zu lang für eine Lupe ist, braucht beide.',
    },
  },
};
