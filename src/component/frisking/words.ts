/**
 * Holds the question and hints of the frisking levels in six languages. Both variants share one
 * prompt object, so an edit there changes both, while each has its own hint. The one-glass texts
 * also stand in friskingWords.ts, which doesn't read them from here.
 */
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
      zh: '照到东西就松手。太长的，把两个放大镜叠着一点照。',
      en: 'Let go of a glass over what you find. What is too long needs both, overlapping.',
      tw: '照到東西就鬆手。太長的，把兩個放大鏡疊著一點照。',
      ja: '見つけたら、その上で手をはなそう。長すぎる物は、虫めがねを二つ重ねて。',
      ko: '찾으면 그 위에서 손을 놓아. 너무 긴 건 돋보기 둘을 겹쳐서.',
      de: 'Lass die Lupe über dem Fund los. Was zu lang ist, braucht beide, überlappend.',
    },
  },
};
