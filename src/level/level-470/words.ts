/*
 * Holds the prompt, the win line and the hint of the jigsaw with the cat, each in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The lines are not literal translations: the Chinese hint speaks of the piece lying face down,
 * the English one of what the cat pushes out. Change each language by its own sense.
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
    zh: '上班拼图，被老板抓了个正着。',
    en: 'Doing jigsaws at work? Somebody noticed.',
    tw: '上班拼圖，被老闆抓了個正著。',
    ja: '仕事中のパズル、上司にばれた。',
    ko: '근무 중에 퍼즐 하다 사장님께 딱 걸렸다.',
    de: 'Puzzeln bei der Arbeit? Das blieb nicht unbemerkt.',
  },
  hint: {
    zh: '把背面朝上的那块拖到缺口上。',
    en: 'Whatever the cat pushes out goes back into its hole.',
    tw: '把背面朝上的那塊拖到缺口上。',
    ja: '猫が落としたピースを、穴に戻そう。',
    ko: '고양이가 밀어낸 조각을 제자리에 돌려놔.',
    de: 'Was die Katze hinausschiebt, kommt zurück in die Lücke.',
  },
} satisfies LevelWords;
