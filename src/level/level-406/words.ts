/*
 * Gives this level its win line and hint in six languages and borrows the prompt from the kiss
 * component, so a change to that prompt shows here too.
 */
import kissWords from '../../component/kiss/words';
import type { LevelWords } from '../../language/text';

/**
 * A text that LevelWords doesn't allow fails at compile time, because of `satisfies` below.
 */
export default {
  prompt: kissWords.prompt,
  win: {
    zh: '火箭的一小吻，月亮的一大步。',
    en: 'One small kiss for a rocket. She is over the moon.',
    tw: '火箭的一小吻，月亮的一大步。',
    ja: '小さなキスに、月が赤くなった。',
    ko: '작은 뽀뽀 한 번에 달이 붉어졌다.',
    de: 'Ein kleiner Kuss für eine Rakete. Der Mond wird rot.',
  },
  hint: {
    zh: '火箭没有刹车，全靠你。',
    en: 'Rockets have no brakes. They have you.',
    tw: '火箭沒有煞車，全靠你。',
    ja: 'ロケットにブレーキはない。頼りはきみだけ。',
    ko: '로켓엔 브레이크가 없어. 믿을 건 너뿐.',
    de: 'Raketen haben keine Bremse. Aber dich.',
  },
} satisfies LevelWords;
