/*
 * Holds the prompt, the win line and the hint for the jigsaw of the mouse, each in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The win line tells what the end picture shows, the cat on the finished jigsaw, and the hint
 * points to the knobs because the pieces begin in one place.
 */
export default {
  prompt: {
    zh: '完成以下拼图。',
    en: 'Finish the jigsaw.',
    tw: '完成以下拼圖。',
    ja: 'パズルを完成させよう。',
    ko: '퍼즐을 완성해.',
    de: 'Vollende das Puzzle.',
  },
  win: {
    zh: '拼图一完成，猫就来了。老规矩。',
    en: 'No jigsaw is finished until the cat is on it.',
    tw: '拼圖一完成，貓就來了。老規矩。',
    ja: '完成したパズルには、必ず猫が乗る。',
    ko: '퍼즐은 고양이가 올라와야 비로소 완성이다.',
    de: 'Ein Puzzle ist erst fertig, wenn die Katze darauf steht.',
  },
  hint: {
    zh: '看形状：每块只配一个缺口。',
    en: 'Look at its knobs: each piece fits one hole only.',
    tw: '看形狀：每塊只配一個缺口。',
    ja: '形を見て。合う穴は一つだけ。',
    ko: '모양을 잘 봐. 맞는 구멍은 하나뿐.',
    de: 'Achte auf die Form: Jedes Teil passt nur in eine Lücke.',
  },
} satisfies LevelWords;
