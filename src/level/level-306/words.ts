/*
 * Holds the texts of the common feature level in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint gives away the two ends of the teeth chain, shark and comb, while the win line names
 * the three features in the order of the columns.
 */
export default {
  prompt: {
    zh: '它们有什么共同点？',
    en: 'What do they have in common?',
    tw: '它們有什麼共同點？',
    ja: 'みんなが持っているものは？',
    ko: '공통으로 가진 게 뭘까?',
    de: 'Was haben sie gemeinsam?',
  },
  win: {
    zh: '牙齿、轮子和翅膀，都别掉了。',
    en: "Teeth, wheels and wings. Don't lose any.",
    tw: '牙齒、輪子和翅膀，都別掉了。',
    ja: '歯と車輪と羽。なくさないでね。',
    ko: '이빨, 바퀴, 날개. 잃어버리지 마.',
    de: 'Zähne, Räder und Flügel. Nichts verlieren!',
  },
  hint: {
    zh: '鲨鱼笑的时候，梳子也在笑。',
    en: 'When the shark grins, the comb grins back.',
    tw: '鯊魚笑的時候，梳子也在笑。',
    ja: 'サメが笑うと、くしも笑う。',
    ko: '상어가 웃으면 빗도 웃어.',
    de: 'Wenn der Hai grinst, grinst der Kamm zurück.',
  },
} satisfies LevelWords;
