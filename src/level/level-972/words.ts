/*
 * Keeps the shared jigsaw words except for the win line, which comes after the spread and so
 * prevails.
 */
import jigsawWords from '../../component/jigsaw/words';
import type { LevelWords } from '../../language/text';

export default {
  ...jigsawWords,
  win: {
    zh: '狐狸说它没躲。',
    en: "The fox says it wasn't hiding.",
    tw: '狐狸說牠沒躲。',
    ja: 'キツネは隠れていないと言う。',
    ko: '여우는 안 숨었대.',
    de: 'Der Fuchs sagt, er hat sich nicht versteckt.',
  },
} satisfies LevelWords;
