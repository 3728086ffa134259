/*
 * Holds the texts of the family in six languages, with two short calls for the bubbles above the
 * first two children.
 */
import type { LevelWords } from '../../language/text';

/**
 * Hint and win line name what is drawn: one special thing on each parent, the father's curls and
 * the mother's mole. They have to change if the pictures do.
 */
export default {
  prompt: {
    zh: '谁是他们的小孩？',
    en: 'Which child is theirs?',
    tw: '誰是他們的小孩？',
    ja: 'ふたりの子どもはだれ？',
    ko: '누가 이 부부의 아이일까?',
    de: 'Welches Kind gehört zu ihnen?',
  },
  win: {
    zh: '头发像爸，痣像妈，脾气像奶奶。',
    en: "Dad's curls, Mum's mole, Granny's temper.",
    tw: '頭髮像爸，痣像媽，脾氣像奶奶。',
    ja: '髪はパパ、ほくろはママ、性格はおばあちゃん。',
    ko: '머리는 아빠, 점은 엄마, 성격은 할머니.',
    de: 'Papas Locken, Mamas Muttermal, Omas Temperament.',
  },
  hint: {
    zh: '爸爸妈妈各有一个特别的地方，圈出来。',
    en: 'Dad has something special. So has Mum. Circle both.',
    tw: '爸爸媽媽各有一個特別的地方，圈出來。',
    ja: 'パパとママの特徴を、それぞれ丸で囲もう。',
    ko: '아빠와 엄마의 특징을 하나씩 동그라미 쳐 봐.',
    de: 'Papa hat etwas Besonderes, Mama auch. Kreise beides ein.',
  },
  mum: { zh: '妈咪！', en: 'Mummy!', tw: '媽咪！', ja: 'ママ！', ko: '엄마!', de: 'Mami!' },
  dad: { zh: '老爸！', en: 'Daddy!', tw: '老爸！', ja: 'パパ！', ko: '아빠!', de: 'Papi!' },
} satisfies LevelWords;
