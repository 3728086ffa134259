/*
 * Holds the prompt, the winning line and the hint in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint blames the bright light without naming the switch; the winning line gives it away, so
 * it must not be shown earlier.
 */
export default {
  prompt: {
    zh: '开始派对！',
    en: 'Start the party!',
    tw: '開始派對！',
    ja: 'パーティーを始めよう！',
    ko: '파티를 시작해!',
    de: 'Bring die Party in Gang!',
  },
  win: {
    zh: '灯光师：我只是按了开关。',
    en: 'The light show was just a light switch.',
    tw: '燈光師：我只是按了開關。',
    ja: '照明係「スイッチを押しただけです」',
    ko: '조명 감독: 스위치만 눌렀을 뿐인데요.',
    de: 'Die Lichtshow war bloß der Lichtschalter.',
  },
  hint: {
    zh: '太亮了，谁好意思跳舞？',
    en: 'Who dares to dance in such bright light?',
    tw: '太亮了，誰好意思跳舞？',
    ja: 'こんなに明るいと、踊るのは恥ずかしい。',
    ko: '이렇게 밝은데 누가 춤을 추겠어?',
    de: 'Wer traut sich schon bei so hellem Licht?',
  },
} satisfies LevelWords;
