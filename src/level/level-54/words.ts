/*
 * Holds the prompt, win line and hint of this level in six languages, checked against
 * `LevelWords`. The hint only excludes left and right, which leaves upwards, the way the negative
 * gravity scale in the prefab sends him.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '帮助抓住窃贼。',
    en: 'Help catch the thief.',
    tw: '幫忙抓住小偷。',
    ja: 'どろぼうを捕まえるのを手伝って。',
    ko: '도둑 잡는 걸 도와줘.',
    de: 'Hilf mit, den Dieb zu fangen.',
  },
  win: {
    zh: '气球没收，人也没收。',
    en: 'Balloons confiscated. So is he.',
    tw: '氣球沒收，人也沒收。',
    ja: '風船も本人も没収。',
    ko: '풍선도 압수, 사람도 압수.',
    de: 'Ballons beschlagnahmt. Er auch.',
  },
  hint: {
    zh: '他不往左也不往右。两边的屋顶都很结实。',
    en: 'He goes neither left nor right. Both roofs are sturdy.',
    tw: '他不往左也不往右。兩邊的屋頂都很結實。',
    ja: '左でも右でもない方へ逃げる。両側の屋根は頑丈だよ。',
    ko: '왼쪽도 오른쪽도 아닌 곳으로 도망가. 양쪽 지붕은 튼튼하지.',
    de: 'Er flieht weder nach links noch nach rechts. Beide Dächer sind stabil.',
  },
} satisfies LevelWords;
