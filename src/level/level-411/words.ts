/*
 * Holds the question, the line after winning and the hint in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint only casts doubt on the pebble; that something larger is needed is said after the win.
 */
export default {
  prompt: {
    zh: '将鸟打下来！',
    en: 'Knock the bird off!',
    tw: '將鳥打下來！',
    ja: '鳥を撃ち落とせ！',
    ko: '새를 맞혀 떨어뜨려 봐!',
    de: 'Schieß den Vogel ab!',
  },
  win: {
    zh: '准头不够，个头来凑。',
    en: "If you can't aim, go large.",
    tw: '準頭不夠，個頭來湊。',
    ja: '腕で勝てなきゃ、大きさで勝つ。',
    ko: '조준이 안 되면 크기로 승부.',
    de: 'Wer nicht zielen kann, nimmt mehr Stein.',
  },
  hint: {
    zh: '小石子它都躲得开。换个躲不开的。',
    en: 'It dodges every pebble. So why a pebble?',
    tw: '小石子牠都躲得開。換個躲不開的。',
    ja: '小石は全部よけられる。よけられない石なら？',
    ko: '조약돌은 다 피해. 못 피할 돌은 없을까?',
    de: 'Kieseln weicht er aus. Warum also Kiesel?',
  },
} satisfies LevelWords;
