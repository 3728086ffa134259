/*
 * Holds the level's prompt, its line after a win and its hint, each in six languages, for
 * prefab.ts to pass on; the hint gives away the solution, a high shot that drops in from above.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '瞄准，射击！',
    en: 'Ready, aim, squirt!',
    tw: '瞄準，射擊！',
    ja: 'ねらって、発射！',
    ko: '조준, 발사!',
    de: 'Zielen und Wasser marsch!',
  },
  win: {
    zh: '没打中鸭子，鸭子很满意。',
    en: 'Missed the duck. The duck is delighted.',
    tw: '沒打中鴨子，鴨子很滿意。',
    ja: 'アヒルには外れた。アヒルは大満足。',
    ko: '오리는 못 맞혔다. 오리는 대만족.',
    de: 'Ente verfehlt. Ente begeistert.',
  },
  hint: {
    zh: '玻璃挡着呢，可它没有盖子。水会往下落。',
    en: 'The glass is in the way, but it has no lid. And water falls.',
    tw: '玻璃擋著呢，可它沒有蓋子。水會往下落。',
    ja: 'ガラスがじゃま。でも、ふたはない。そして水は落ちる。',
    ko: '유리가 막고 있지만 뚜껑은 없어. 그리고 물은 아래로 떨어져.',
    de: 'Das Glas ist im Weg, hat aber keinen Deckel. Und Wasser fällt.',
  },
} satisfies LevelWords;
