/*
 * Holds the question, the line after the win and the hint in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint asks for the edges too, because the spots in the prefab reach close to them and a rub
 * across the middle misses those.
 */
export default {
  prompt: {
    zh: '让这位女士重现光彩。',
    en: 'Make this lady shine again.',
    tw: '讓這位女士重現光彩。',
    ja: 'この婦人に輝きを取りもどして。',
    ko: '이 부인을 다시 빛나게 해 줘.',
    de: 'Bring die Dame wieder zum Strahlen.',
  },
  win: {
    zh: '闷了三百年，她想出来走走。',
    en: 'After three hundred years, she needed a walk.',
    tw: '悶了三百年，她想出來走走。',
    ja: '三百年ぶりの散歩。',
    ko: '300년 만의 산책이다.',
    de: 'Nach dreihundert Jahren muss man mal raus.',
  },
  hint: {
    zh: '灰尘要擦干净，角落也要擦。',
    en: 'Wipe off the dust, the edges too.',
    tw: '灰塵要擦乾淨，角落也要擦。',
    ja: 'ほこりをふいて。すみずみまで。',
    ko: '먼지를 닦아. 구석구석까지.',
    de: 'Wisch den Staub weg, auch am Rand.',
  },
} satisfies LevelWords;
