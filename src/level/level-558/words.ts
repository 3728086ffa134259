/*
 * Gives the task, the line for a win and the hint in six languages. The task names only the teeth;
 * that the mouth has to be kept open first is left to the hint, which doesn't mention the block
 * itself.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '按下鳄鱼所有的牙齿。',
    en: "Press all of the crocodile's teeth.",
    tw: '按下鱷魚所有的牙齒。',
    ja: 'ワニの歯を全部押そう。',
    ko: '악어 이빨을 모두 눌러 봐.',
    de: 'Drück alle Zähne des Krokodils.',
  },
  win: {
    zh: '牙医：下次我也带积木。',
    en: 'Dentists hate this one trick.',
    tw: '牙醫：下次我也帶積木。',
    ja: '歯医者さん「次は積み木を持ってこよう」',
    ko: '치과 의사: 나도 다음엔 블록을 챙겨야지.',
    de: 'Jeder Zahnarzt sollte Bauklötze haben.',
  },
  hint: {
    zh: '先想想，怎么让它闭不上嘴。',
    en: 'First see to it that the mouth stays open.',
    tw: '先想想，怎麼讓牠閉不上嘴。',
    ja: 'まず、口を閉じられないようにしよう。',
    ko: '먼저 입을 못 다물게 해 봐.',
    de: 'Sorg erst dafür, dass das Maul offen bleibt.',
  },
} satisfies LevelWords;
