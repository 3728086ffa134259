/*
 * Holds the question, the winning line and the hint of the cinema level in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint's red and blue are the colours of both the silhouettes and the lenses, so keep all
 * three alike.
 */
export default {
  prompt: {
    zh: '帮他看清楚这部电影。',
    en: 'Help him see the film properly.',
    tw: '幫他看清楚這部電影。',
    ja: '映画がちゃんと見えるようにして。',
    ko: '영화가 제대로 보이게 해 줘.',
    de: 'Hilf ihm, den Film richtig zu sehen.',
  },
  win: {
    zh: '看得太清楚了。',
    en: 'Perhaps a little too real.',
    tw: '看得太清楚了。',
    ja: '見えすぎちゃった。',
    ko: '너무 잘 보인다.',
    de: 'Vielleicht ein bisschen zu echt.',
  },
  hint: {
    zh: '这部电影红一层、蓝一层。',
    en: 'The film is red on one side and blue on the other.',
    tw: '這部電影紅一層、藍一層。',
    ja: '赤と青がずれて見える映画だね。',
    ko: '빨강과 파랑이 어긋난 영화야.',
    de: 'Der Film hat einen roten und einen blauen Rand.',
  },
} satisfies LevelWords;
