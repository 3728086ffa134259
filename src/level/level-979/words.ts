/*
 * Holds the task, the closing line and the hint in six languages; satisfies checks them against
 * LevelWords but keeps the literal's own type.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '扔进杯子里',
    en: 'Into the cup',
    tw: '扔進杯子裡',
    ja: 'カップに入れて',
    ko: '컵 속으로',
    de: 'Ab in den Becher',
  },
  win: {
    zh: '手气真好。',
    en: 'What an arm!',
    tw: '手氣真好。',
    ja: 'いい腕だ。',
    ko: '솜씨 좋은데.',
    de: 'Was für ein Wurf!',
  },
  hint: {
    zh: '按住球，往上一甩。',
    en: 'Hold the ball and fling it up.',
    tw: '按住球，往上一甩。',
    ja: 'ボールを押さえて、上に投げて。',
    ko: '공을 잡고 위로 휙 던져.',
    de: 'Halt den Ball fest und wirf ihn hoch.',
  },
} satisfies LevelWords;
