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
    zh: '左右滑动去接。掉到地上的可不能要。',
    en: 'Slide left and right. Nobody eats off the floor.',
    tw: '左右滑動去接。掉到地上的可不能要。',
    ja: '左右になぞろう。床に落ちたものは出せません。',
    ko: '좌우로 밀어 봐. 바닥에 떨어진 건 못 써.',
    de: 'Wisch nach links und rechts. Vom Boden isst hier keiner.',
  },
} satisfies LevelWords;
