/*
 * Holds the texts of the fairy-tale level in six languages; the prefab sets the `end` entry as a
 * label below the story.
 */
import type { LevelWords } from '../../language/text';

/**
 * The win line speaks of the marshmallows that the good ending shows on the lance, so the text and
 * the picture have to change together.
 */
export default {
  prompt: {
    zh: '制造完美的结局。',
    en: 'Make a perfect ending.',
    tw: '製造完美的結局。',
    ja: '完ぺきな結末にしよう。',
    ko: '완벽한 결말을 만들어 줘.',
    de: 'Mach ein perfektes Ende daraus.',
  },
  win: {
    zh: '从此，他们幸福地烤着棉花糖。',
    en: 'And they toasted marshmallows ever after.',
    tw: '從此，他們幸福地烤著棉花糖。',
    ja: 'そしてみんなで、いつまでもマシュマロを焼きました。',
    ko: '그리고 모두 오래오래 마시멜로를 구워 먹었답니다.',
    de: 'Und wenn sie nicht satt sind, rösten sie noch heute.',
  },
  hint: {
    zh: '结局不满意？擦掉重来。',
    en: "Don't like how it ends? Rub it out.",
    tw: '結局不滿意？擦掉重來。',
    ja: '結末が気に入らない？こすって消そう。',
    ko: '결말이 마음에 안 들면 문질러 지워 봐.',
    de: 'Das Ende gefällt dir nicht? Reib es weg.',
  },
  end: { zh: '剧终', en: 'The End', tw: '劇終', ja: 'おしまい', ko: '끝', de: 'Ende' },
} satisfies LevelWords;
