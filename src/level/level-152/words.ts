/*
 * Gives the level its texts in six languages, with the prompt borrowed from the gears component.
 * The hint promises one gear left over, so it depends on the loose gears listed in train.ts.
 */
import gearsWords from '../../component/gears/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: gearsWords.prompt,
  win: {
    zh: '开机第一件事：请假。',
    en: 'The first thing it did was ask for a holiday.',
    tw: '開機第一件事：請假。',
    ja: '起動して最初にしたこと：休暇の申請。',
    ko: '켜지자마자 휴가부터 냈다.',
    de: 'Als Erstes hat er Urlaub beantragt.',
  },
  hint: {
    zh: '多出来的齿轮用不上。小的放在最窄的空里。',
    en: "One gear is left over. Small ones go where it's narrow.",
    tw: '多出來的齒輪用不上。小的放在最窄的空裡。',
    ja: '歯車は一つ余る。いちばん狭い所には小さいのを。',
    ko: '하나는 남아. 작은 것은 좁은 곳에.',
    de: 'Ein Zahnrad bleibt übrig. Die kleinen gehören dorthin, wo es eng ist.',
  },
} satisfies LevelWords;
