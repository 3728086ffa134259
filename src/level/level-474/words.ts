import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '帮工人清洁外墙。',
    en: 'Help him clean the wall.',
    tw: '幫工人清潔外牆。',
    ja: '壁の掃除を手伝って。',
    ko: '외벽 청소를 도와줘.',
    de: 'Hilf ihm, die Wand zu putzen.',
  },
  win: {
    zh: '原来墙上住着一条鲸鱼。',
    en: "So that's where the whale lives.",
    tw: '原來牆上住著一條鯨魚。',
    ja: '壁にクジラがいたなんて。',
    ko: '벽에 고래가 살고 있었네.',
    de: 'Hier wohnt also der Wal.',
  },
  hint: {
    zh: '用手指擦，擦遍每个角落。',
    en: 'Rub with your finger, into every corner.',
    tw: '用手指擦，擦遍每個角落。',
    ja: '指でこすって、すみずみまで。',
    ko: '손가락으로 구석구석 문질러.',
    de: 'Reib mit dem Finger, bis in jede Ecke.',
  },
} satisfies LevelWords;
