/*
 * Holds the texts of the level in six languages, among them the name and age printed on the card.
 */
import type { LevelWords } from '../../language/text';

/**
 * With satisfies the shape is checked while the object keeps its own type, so the prefab can read
 * name and age as plain properties.
 */
export default {
  prompt: {
    zh: '他/她该进男厕还是女厕？',
    en: "Ladies' or gents'?",
    tw: '他/她該進男廁還是女廁？',
    ja: '男性用？それとも女性用？',
    ko: '남자 화장실? 여자 화장실?',
    de: 'Damen oder Herren?',
  },
  win: {
    zh: '纸，她自带了。',
    en: 'She has brought her own paper.',
    tw: '紙，她自己帶了。',
    ja: '紙は持参。',
    ko: '휴지는 직접 챙겨 왔다.',
    de: 'Papier hat sie selbst dabei.',
  },
  hint: {
    zh: '三千年了，证件还挂在脖子上。',
    en: 'Three thousand years, and always with proper papers.',
    tw: '三千年了，證件還掛在脖子上。',
    ja: '三千年たっても、身分証は首にかけている。',
    ko: '삼천 년이 지나도 신분증은 목에 걸고 다녀.',
    de: 'Dreitausend Jahre alt, und der Ausweis hängt am Hals.',
  },
  name: {
    zh: '娜芙女王',
    en: 'Queen Nofru',
    tw: '娜芙女王',
    ja: 'ノフル女王',
    ko: '노프루 여왕',
    de: 'Königin Nofru',
  },
  age: {
    zh: '3291岁',
    en: 'Age 3291',
    tw: '3291歲',
    ja: '3291歳',
    ko: '3291세',
    de: '3291 Jahre',
  },
} satisfies LevelWords;
