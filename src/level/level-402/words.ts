import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '好热啊！帮她降温。',
    en: 'So hot! Cool her down.',
    tw: '好熱啊！幫她降溫。',
    ja: '暑い！冷やしてあげて。',
    ko: '너무 더워! 식혀 줘.',
    de: 'So heiß! Kühl sie ab.',
  },
  shade: {
    zh: '连阴凉处都热！',
    en: 'Even the shade is boiling!',
    tw: '連陰涼處都熱！',
    ja: '日かげでも暑いよ！',
    ko: '그늘도 너무 더워!',
    de: 'Sogar im Schatten koche ich!',
  },
  win: {
    zh: '二十五度，刚刚好。',
    en: 'Twenty-five degrees. Perfect.',
    tw: '二十五度，剛剛好。',
    ja: '二十五度。ちょうどいい。',
    ko: '이십오 도. 딱 좋아.',
    de: 'Fünfundzwanzig Grad. Perfekt.',
  },
  hint: {
    zh: '拿冰块在她脸上擦，热茶就算了。',
    en: 'Rub the ice over her face. Never mind the hot tea.',
    tw: '拿冰塊在她臉上擦，熱茶就算了。',
    ja: '氷で顔をなでてあげよう。熱いお茶はいらない。',
    ko: '얼음으로 얼굴을 문질러 봐. 뜨거운 차는 됐어.',
    de: 'Reib ihr das Eis übers Gesicht. Den heißen Tee lass stehen.',
  },
} satisfies LevelWords;
