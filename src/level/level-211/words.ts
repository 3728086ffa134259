/*
 * Holds the task, the line after winning and the hint for level 211, each in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint leans on the picture: granny and grandpa on the verges must look at ease. Where to go
 * is told in the win line, not here.
 */
export default {
  prompt: {
    zh: '躲避牛的冲击。',
    en: 'Dodge the bulls.',
    tw: '躲避牛的衝擊。',
    ja: '突進する牛をよけよう。',
    ko: '돌진하는 소를 피해 봐.',
    de: 'Weich den Stieren aus.',
  },
  win: {
    zh: '牛只走马路，人可以走人行道。',
    en: "Bulls keep to the road. People needn't.",
    tw: '牛只走馬路，人可以走人行道。',
    ja: '牛は車道、人は歩道。',
    ko: '소는 차도로, 사람은 인도로.',
    de: 'Stiere bleiben auf der Straße. Menschen müssen nicht.',
  },
  hint: {
    zh: '路边的人为什么一点也不怕？',
    en: 'Why are the people at the roadside so calm?',
    tw: '路邊的人為什麼一點也不怕？',
    ja: '道ばたの人たちは、なぜ平気なんだろう？',
    ko: '길가의 사람들은 왜 저렇게 느긋할까?',
    de: 'Warum sind die Leute am Straßenrand so entspannt?',
  },
} satisfies LevelWords;
