/*
 * Texts of the level in six languages, with the prompt taken from the sums. The hint explains nine
 * o'clock as 21; the same twelve hours turn three o'clock into 15, the answer.
 */
import sumsWords from '../../component/sums/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: sumsWords.prompt,
  win: {
    zh: '下午茶时间！',
    en: 'Time for tea!',
    tw: '下午茶時間！',
    ja: 'お茶の時間だ！',
    ko: '간식 시간이다!',
    de: 'Zeit für Kuchen!',
  },
  hint: {
    zh: '月亮出来时，九点是几点？',
    en: "What is nine o'clock when the moon is out?",
    tw: '月亮出來時，九點是幾點？',
    ja: '月が出ている九時は、何時？',
    ko: '달이 뜬 아홉 시는 몇 시일까?',
    de: 'Was ist neun Uhr, wenn der Mond scheint?',
  },
} satisfies LevelWords;
