import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '开饭了，一只苍蝇也别剩。',
    en: 'Dinner time! Leave no fly behind.',
    tw: '開飯了，一隻蒼蠅也別剩。',
    ja: 'ごはんだ！ハエを一匹も残すな。',
    ko: '식사 시간! 파리를 한 마리도 남기지 마.',
    de: 'Essenszeit! Keine Fliege bleibt übrig.',
  },
  win: {
    zh: '五只下肚，青蛙给池塘打五星。',
    en: 'Five flies. The frog gives this pond five stars.',
    tw: '五隻下肚，青蛙給池塘打五星。',
    ja: '五匹完食。カエルの評価は星五つ。',
    ko: '다섯 마리 완식. 개구리의 별점은 다섯 개.',
    de: 'Fünf Fliegen. Der Frosch gibt dem Teich fünf Sterne.',
  },
  hint: {
    zh: '舌头指向哪里，就会伸到哪里。',
    en: 'The tongue goes where it points.',
    tw: '舌頭指向哪裡，就會伸到哪裡。',
    ja: '舌は、向いているほうへ伸びる。',
    ko: '혀는 가리키는 쪽으로 뻗는다.',
    de: 'Die Zunge schießt dorthin, wohin sie zeigt.',
  },
} satisfies LevelWords;
