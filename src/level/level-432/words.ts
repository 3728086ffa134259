/*
 * Holds the level's texts in six languages. `charging` is what she says when somebody touches her
 * phone: the prefab puts its Chinese text into the bubble at first. The hint steers the player
 * away from the presents and towards the place where she is looking.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '阻止第三者。',
    en: 'Stop the third wheel.',
    tw: '阻止第三者。',
    ja: 'ふたりの邪魔者を止めて。',
    ko: '둘 사이의 방해꾼을 막아.',
    de: 'Einer ist hier zu viel. Geh dazwischen.',
  },
  win: {
    zh: '手机表示：我们只是朋友。',
    en: 'The phone says they were just friends.',
    tw: '手機表示：我們只是朋友。',
    ja: 'スマホ「ただの友だちです」',
    ko: '휴대폰: 우린 그냥 친구예요.',
    de: 'Das Handy sagt, sie waren nur Freunde.',
  },
  hint: {
    zh: '礼物她看不见，得坐到她眼前。',
    en: "She doesn't see presents. Sit where she looks.",
    tw: '禮物她看不見，得坐到她眼前。',
    ja: '贈り物は目に入らない。見ている先に座ろう。',
    ko: '선물은 눈에 안 들어와. 눈앞에 앉아야 해.',
    de: 'Geschenke sieht sie nicht. Setz ihn ihr vor die Augen.',
  },
  charging: {
    zh: '别碰，他在充电！',
    en: 'Hands off, he is charging!',
    tw: '別碰，他在充電！',
    ja: 'さわらないで、充電中！',
    ko: '만지지 마, 충전 중이야!',
    de: 'Finger weg, er lädt gerade!',
  },
} satisfies LevelWords;
