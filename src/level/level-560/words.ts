/*
 * Supplies the prompt, the winning line and the hint in six languages, which the prefab hands on
 * to `level`. `satisfies` has the compiler check the shape but keeps the object's own type.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '重现这个经典舞步。',
    en: 'Finish the dance move.',
    tw: '重現這個經典舞步。',
    ja: 'あの名ポーズを決めよう。',
    ko: '전설의 춤 동작을 완성해 줘.',
    de: 'Bring den Tanzschritt zu Ende.',
  },
  win: {
    zh: '地心引力：今晚我请假。',
    en: 'Gravity took the night off.',
    tw: '地心引力：今晚我請假。',
    ja: '重力は本日お休みです。',
    ko: '중력은 오늘 밤 휴가.',
    de: 'Die Schwerkraft hatte heute frei.',
  },
  hint: {
    zh: '他站得太直了。看看旁边的人。',
    en: "He's too upright. Look at the others.",
    tw: '他站得太直了。看看旁邊的人。',
    ja: 'まっすぐ立ちすぎ。隣を見て。',
    ko: '너무 똑바로 서 있어. 옆 사람을 봐.',
    de: 'Er steht zu gerade. Sieh dir die anderen an.',
  },
} satisfies LevelWords;
