/*
 * Gives the level its question, winning line and hint in six languages. The hints keep to saying
 * that the audience isn't the trouble, and some add that the stage is; none says that the artist
 * must be tapped twice.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '如何让他们兴奋起来。',
    en: 'How do you get them going?',
    tw: '如何讓他們興奮起來。',
    ja: 'どうすれば盛り上がる？',
    ko: '어떻게 하면 관객이 신날까?',
    de: 'Wie kommen sie in Stimmung?',
  },
  win: {
    zh: '他每个周末都这样，邻居可以作证。',
    en: 'He does this every weekend. Ask his neighbours.',
    tw: '他每個週末都這樣，鄰居可以作證。',
    ja: '毎週末こうです。ご近所が証人。',
    ko: '주말마다 이런다. 이웃들이 증인이다.',
    de: 'So ist er jedes Wochenende. Frag die Nachbarn.',
  },
  hint: {
    zh: '观众没问题，问题在台上。',
    en: 'Nothing is wrong with the audience.',
    tw: '觀眾沒問題，問題在台上。',
    ja: '客席は悪くない。問題は舞台の上。',
    ko: '관객은 문제없어. 문제는 무대 위야.',
    de: 'Am Publikum liegt es nicht.',
  },
} satisfies LevelWords;
