/*
 * Holds the request, the line for winning and the hint of this level, each in six languages.
 * `satisfies` makes the compiler check the object against `LevelWords` while it keeps its own
 * exact type, so a mismatch shows up here.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '帮海盗找到他的铁钩。',
    en: 'Help the pirate find his hook.',
    tw: '幫海盜找到他的鐵鉤。',
    ja: '海賊のフックを見つけてあげよう。',
    ko: '해적의 갈고리를 찾아 줘.',
    de: 'Hilf dem Piraten, seinen Haken zu finden.',
  },
  win: {
    zh: '问号没了，钩子有了。',
    en: 'One question mark less, one hook more.',
    tw: '問號沒了，鉤子有了。',
    ja: '「？」がひとつ減り、フックがひとつ増えた。',
    ko: '물음표는 사라지고 갈고리가 생겼다.',
    de: 'Ein Fragezeichen weniger, ein Haken mehr.',
  },
  hint: {
    zh: '他脑袋里那个问号，怎么像是铁做的？',
    en: 'That question mark looks suspiciously like iron.',
    tw: '他腦袋裡那個問號，怎麼像是鐵做的？',
    ja: '彼の頭の「？」、なんだか鉄でできている。',
    ko: '머리 위 물음표가 어쩐지 쇠로 되어 있네.',
    de: 'Seine Frage ist auffallend aus Eisen.',
  },
} satisfies LevelWords;
