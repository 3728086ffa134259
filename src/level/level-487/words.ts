/*
 * Holds the level's texts in six languages, with two month names besides the usual prompt, win and
 * hint. The calendar sheets print those names, so they are needed while the scene is built.
 * "satisfies" checks the shape but keeps the extra keys visible to the prefab.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '太累了，不想工作。',
    en: "I'm too tired to work.",
    tw: '太累了，不想工作。',
    ja: '疲れた。もう働きたくない。',
    ko: '너무 피곤해. 일하기 싫어.',
    de: 'Ich bin zu müde zum Arbeiten.',
  },
  win: {
    zh: '日子是撕出来的。',
    en: 'Time flies if you help a little.',
    tw: '日子是撕出來的。',
    ja: '時の流れは自分で作る。',
    ko: '시간은 뜯는 만큼 간다.',
    de: 'Die Zeit vergeht, wenn man nachhilft.',
  },
  hint: {
    zh: '五月一日就不用上班了。',
    en: 'Nobody works on the first of May.',
    tw: '五月一日就不用上班了。',
    ja: '五月になれば連休だよ。',
    ko: '5월 1일은 쉬는 날이야.',
    de: 'Am ersten Mai hat jeder frei.',
  },
  april: {
    zh: '四月',
    en: 'April',
    tw: '四月',
    ja: '四月',
    ko: '4월',
    de: 'April',
  },
  may: {
    zh: '五月',
    en: 'May',
    tw: '五月',
    ja: '五月',
    ko: '5월',
    de: 'Mai',
  },
} satisfies LevelWords;
