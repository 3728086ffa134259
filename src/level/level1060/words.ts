/*
 * The texts of level 1060 in six languages: the task, the line for the win and the hint.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint names the gloves because a finger alone does not count, and the zip last because
 * closing is prepared once the baby lies in the cradle.
 */
export default {
  prompt: {
    zh: '帮助茄子生宝宝',
    en: 'Help the aubergine have her baby.',
    tw: '幫助茄子生寶寶',
    ja: 'ナスの出産を手伝って。',
    ko: '가지의 출산을 도와줘.',
    de: 'Hilf der Aubergine, ihr Baby zu bekommen.',
  },
  win: {
    zh: '母子平安，都很紫。',
    en: 'Mother and child are well, and very purple.',
    tw: '母子平安，都很紫。',
    ja: '母子ともに元気な紫色。',
    ko: '엄마도 아기도 건강한 보라색.',
    de: 'Mutter und Kind sind wohlauf und sehr lila.',
  },
  hint: {
    zh: '用刀划开，用手套抱宝宝进摇篮，拉上。',
    en: 'Cut along the line, let the gloves move the baby, then zip up.',
    tw: '用刀劃開，用手套抱寶寶進搖籃，拉上。',
    ja: 'ナイフで切り、手袋で赤ちゃんを移したら、閉じる。',
    ko: '칼로 열고, 장갑으로 아기를 옮긴 뒤 닫아.',
    de: 'Mit dem Messer auf, mit den Handschuhen umbetten, Reißverschluss zu.',
  },
} satisfies LevelWords;
