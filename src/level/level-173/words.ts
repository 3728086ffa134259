/*
 * Holds the level's texts in six languages, among them the goose's remark, which prefab.ts puts
 * into a speech bubble.
 */
import type { LevelWords } from '../../language/text';

/**
 * Checked against LevelWords without losing its own type, so words.shower.zh can be read directly.
 */
export default {
  prompt: {
    zh: '他该如何反击！',
    en: 'How can he strike back?',
    tw: '他該如何反擊！',
    ja: 'どうやって反撃する？',
    ko: '어떻게 반격할까!',
    de: 'Wie schlägt er zurück?',
  },
  win: {
    zh: '惊喜，要插电。',
    en: 'Some surprises need power.',
    tw: '驚喜，要插電。',
    ja: 'サプライズには電気がいる。',
    ko: '깜짝 선물은 전기가 필요해.',
    de: 'Manche Überraschung braucht Strom.',
  },
  hint: {
    zh: '盒子上的线通到哪儿？',
    en: 'Where does the cable on the box lead?',
    tw: '盒子上的線通到哪裡？',
    ja: '箱のコードはどこへ行く？',
    ko: '상자의 전선은 어디로 갈까?',
    de: 'Wohin führt das Kabel am Karton?',
  },
  /** The goose, to a water pistol. */
  shower: {
    zh: '洗个澡，真舒服！',
    en: 'A shower! Lovely!',
    tw: '洗個澡，真舒服！',
    ja: 'シャワーだ、最高！',
    ko: '샤워다! 시원해!',
    de: 'Eine Dusche! Herrlich!',
  },
} satisfies LevelWords;
