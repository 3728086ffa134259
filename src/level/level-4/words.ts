/*
 * Holds the question, winning line and hint for the level with the dreaming dog, in six languages
 * checked against LevelWords. The hint names the one gesture needed: wiping the mist off the
 * dream.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '狗狗会做什么梦？',
    en: 'What is the dog dreaming of?',
    tw: '狗狗會做什麼夢？',
    ja: '犬はどんな夢を見ている？',
    ko: '강아지는 무슨 꿈을 꿀까?',
    de: 'Wovon träumt der Hund?',
  },
  win: {
    zh: '别叫醒国王陛下。',
    en: 'Do not wake His Majesty.',
    tw: '別叫醒國王陛下。',
    ja: '陛下を起こさないように。',
    ko: '폐하를 깨우지 마시오.',
    de: 'Bitte nicht wecken. Seine Majestät speist.',
  },
  hint: {
    zh: '梦里雾蒙蒙的，擦一擦。',
    en: 'The dream is all misty. Wipe it clear.',
    tw: '夢裡霧濛濛的，擦一擦。',
    ja: '夢にもやがかかっている。ふいてみよう。',
    ko: '꿈에 안개가 꼈어. 닦아 봐.',
    de: 'Der Traum ist ganz neblig. Wisch ihn frei.',
  },
} satisfies LevelWords;
