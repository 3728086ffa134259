/*
 * Holds the level's texts in six languages; the prefab puts the Chinese `fire` and `bullets` on
 * the button and the bullet panel.
 */
import type { LevelWords } from '../../language/text';

/**
 * `satisfies` checks the shape against `LevelWords` but keeps the exact keys, so a misspelt
 * `words.fire` fails to compile.
 */
export default {
  prompt: {
    zh: '只剩一发子弹了，怎么办？',
    en: 'Five monsters, one shot left.',
    tw: '只剩一發子彈了，怎麼辦？',
    ja: '弾は残り1発。どうする？',
    ko: '남은 건 딱 한 발. 어쩌지?',
    de: 'Fünf Monster, nur noch ein Schuss.',
  },
  win: {
    zh: '一发，五个。今晚都得洗澡。',
    en: 'One shot, five baths needed.',
    tw: '一發，五個。今晚都得洗澡。',
    ja: '1発で5匹。みんなお風呂行き。',
    ko: '한 발에 다섯. 이제 다들 목욕하러.',
    de: 'Ein Schuss, fünfmal baden.',
  },
  hint: {
    zh: '一发打炸弹，五个一起飞。',
    en: 'One shot, one bomb, five monsters.',
    tw: '一發打炸彈，五個一起飛。',
    ja: '爆弾に1発で、5匹まとめて。',
    ko: '폭탄에 한 발이면 다섯이 한꺼번에.',
    de: 'Ein Schuss, eine Bombe, fünf Monster.',
  },
  fire: { zh: '发射子弹', en: 'Fire!', tw: '發射子彈', ja: '発射', ko: '발사', de: 'Feuer!' },
  bullets: { zh: '子弹数：', en: 'Shots:', tw: '子彈數：', ja: '残弾：', ko: '탄환:', de: 'Schüsse:' },
} satisfies LevelWords;
