/*
 * Holds the texts of level 413 in six languages: the task, the line for a win and the hint. The
 * prefab passes them to level().
 */
import type { LevelWords } from '../../language/text';

/**
 * satisfies checks the shape against LevelWords, yet the export keeps its own narrower type.
 */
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
    zh: '左右滑动，让盘子待在掉下来的东西正下方。掉到地上的可不能要。',
    en: 'Slide the plate under whatever falls. Nobody eats off the floor.',
    tw: '左右滑動，讓盤子待在掉下來的東西正下方。掉到地上的可不能要。',
    ja: '左右になぞって、落ちてくる物の真下に皿を動かそう。床に落ちたものは出せません。',
    ko: '좌우로 밀어서 떨어지는 것 바로 아래에 접시를 둬. 바닥에 떨어진 건 못 써.',
    de: 'Schieb den Teller unter alles, was fällt. Vom Boden isst hier keiner.',
  },
} satisfies LevelWords;
