/*
 * Holds the level's texts in six languages, among them what each of the three suspects says. The
 * scene passes those three lines to the speech bubbles, while question, win line and hint follow
 * the common shape.
 */
import type { LevelWords } from '../../language/text';

/**
 * The added Record lets the table carry keys beyond LevelWords, and `satisfies` still keeps their
 * exact type, so `words.saysA.zh` is known to be a string.
 */
export default {
  prompt: {
    zh: '谁是外星人？',
    en: 'Who is the alien?',
    tw: '誰是外星人？',
    ja: '宇宙人はだれ？',
    ko: '누가 외계인일까?',
    de: 'Wer ist der Außerirdische?',
  },
  win: {
    zh: '护照上写着：地球，应该吧。',
    en: 'His passport says: Earth, probably.',
    tw: '護照上寫著：地球，應該吧。',
    ja: 'パスポートには「地球、たぶん」。',
    ko: '여권에 이렇게 쓰여 있다. "지구, 아마도."',
    de: 'Im Pass steht: Erde, vermutlich.',
  },
  hint: {
    zh: '那副眼镜和胡子是假的，底下是谁？',
    en: 'That moustache is false. What is under it?',
    tw: '那副眼鏡和鬍子是假的，底下是誰？',
    ja: 'そのひげ、つけひげだ。下には何が？',
    ko: '저 콧수염, 가짜야. 밑엔 뭐가 있을까?',
    de: 'Der Schnurrbart ist falsch. Was steckt darunter?',
  },
  saysA: {
    zh: '我从小镇来。',
    en: "I'm from the village.",
    tw: '我從小鎮來。',
    ja: '村から来ました。',
    ko: '난 시골에서 왔어.',
    de: 'Ich komme vom Dorf.',
  },
  saysB: {
    zh: '汪！',
    en: 'Woof!',
    tw: '汪！',
    ja: 'ワン！',
    ko: '멍!',
    de: 'Wuff!',
  },
  saysC: {
    zh: '我也是地球人。',
    en: 'I too am a human of Earth.',
    tw: '我也是地球人。',
    ja: 'ワレワレハ、地球人ダ。',
    ko: '나도 지구 사람이다.',
    de: 'Auch ich bin ein Erdenmensch.',
  },
} satisfies LevelWords & Record<string, unknown>;
