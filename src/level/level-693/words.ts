/*
 * Holds this level's wording in six languages; the hint gives the reason for the task, that a wet
 * jumper is colder than none.
 */
import type { LevelWords } from '../../language/text';

/**
 * The cat is female in English and German. In Chinese the win line calls her fur the jumper she
 * came with.
 */
export default {
  prompt: {
    zh: '一笔擦掉，别让它着凉。',
    en: "Rub it away in one stroke: don't let her catch cold.",
    tw: '一筆擦掉，別讓牠著涼。',
    ja: 'ひと筆で消して。かぜをひかせないで。',
    ko: '한 번에 지워 줘. 감기 걸리지 않게 해 줘.',
    de: 'Ein Wisch, ohne abzusetzen: Sie soll sich nicht erkälten.',
  },
  win: {
    zh: '自带的毛衣最暖和。',
    en: 'Her own fur is the warmest, anyway.',
    tw: '自帶的毛衣最暖和。',
    ja: '自前の毛皮がいちばん。',
    ko: '타고난 털옷이 최고야.',
    de: 'Ihr eigener Pelz ist sowieso der wärmste.',
  },
  hint: {
    zh: '湿衣服比不穿还冷。',
    en: 'A wet jumper is worse than none.',
    tw: '濕衣服比不穿還冷。',
    ja: 'ぬれた服は、着ないより寒い。',
    ko: '젖은 옷은 안 입느니만 못해.',
    de: 'Ein nasser Pullover ist schlimmer als keiner.',
  },
} satisfies LevelWords;
