import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '做一个汉堡包。',
    en: 'Make a burger.',
    tw: '做一個漢堡。',
    ja: 'ハンバーガーを作って。',
    ko: '햄버거를 만들어 줘.',
    de: 'Mach einen Burger.',
  },
  win: {
    zh: '食材空运，当天送达。',
    en: 'All ingredients came by air.',
    tw: '食材空運，當天送達。',
    ja: '食材はすべて空輸です。',
    ko: '모든 재료는 항공 직송입니다.',
    de: 'Alle Zutaten kamen per Luftfracht.',
  },
  hint: {
    zh: '哪根手指都行，左右滑动。掉到地上的可不能要。',
    en: 'Slide anywhere to make the cook run. What lands on the floor is not served.',
    tw: '哪根手指都行，左右滑動。掉到地上的可不能要。',
    ja: '画面を左右になぞるとコックが走る。床に落ちたらやり直し。',
    ko: '화면을 좌우로 밀면 요리사가 달려. 바닥에 떨어진 건 못 써.',
    de: 'Wisch irgendwo, und der Koch rennt. Was am Boden liegt, wird nicht serviert.',
  },
} satisfies LevelWords;
