import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '如何狮口脱险？',
    en: 'How do they get past the lion?',
    tw: '如何獅口脫險？',
    ja: 'ライオンの口から逃げるには？',
    ko: '사자 입을 어떻게 피할까?',
    de: 'Wie kommen sie am Löwen vorbei?',
  },
  win: {
    zh: '狮子改吃素了。',
    en: 'The lion orders a salad.',
    tw: '獅子改吃素了。',
    ja: 'ライオンはサラダを注文した。',
    ko: '사자는 샐러드를 시켰다.',
    de: 'Der Löwe bestellt sich einen Salat.',
  },
  hint: {
    zh: '一画完他们就跑，先给他们搭座桥。',
    en: 'They run as soon as you have drawn. Make it a bridge.',
    tw: '一畫完他們就跑，先給他們搭座橋。',
    ja: '線を引くと走り出す。まずは橋だ。',
    ko: '선을 그리면 바로 달려. 다리를 놓아 줘.',
    de: 'Sobald du gezeichnet hast, rennen sie los. Zeichne eine Brücke.',
  },
} satisfies LevelWords;
