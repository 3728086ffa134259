/*
 * Supplies the prompt, the winning line and the hint of the portrait level, each in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint sends the player to the postcard, which the prefab passes as tipNode, so replacing that
 * picture means rewriting the hint in all six languages.
 */
export default {
  prompt: {
    zh: '有人在画上乱涂，擦掉它。',
    en: 'Somebody has scribbled on this portrait. Rub it off.',
    tw: '有人在畫上亂塗，擦掉它。',
    ja: '名画に落書きが！消してあげて。',
    ko: '누가 명화에 낙서를 했어. 지워 줘.',
    de: 'Jemand hat den Grafen bekritzelt. Reib es weg.',
  },
  win: {
    zh: '胡子是真的，品味也是。',
    en: 'The moustache is genuine. So is the beret, sadly.',
    tw: '鬍子是真的，品味也是。',
    ja: 'ひげは本物。ベレー帽も、残念ながら。',
    ko: '수염은 진짜다. 베레모도, 아쉽게도.',
    de: 'Der Schnurrbart ist echt. Das Barett leider auch.',
  },
  hint: {
    zh: '看看旁边的明信片，原画长什么样。',
    en: 'The postcard shows how he really looked.',
    tw: '看看旁邊的明信片，原畫長什麼樣。',
    ja: '本当の姿は絵はがきにある。',
    ko: '엽서에 원래 모습이 있어.',
    de: 'Die Postkarte zeigt, wie er wirklich aussah.',
  },
} satisfies LevelWords;
