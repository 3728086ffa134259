/*
 * Holds the level's prompt, win line and hint in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint points at the cape tip that shows behind the clerk, so it has to change if that clue
 * does.
 */
export default {
  prompt: {
    zh: '找到隐藏的超级英雄。',
    en: 'Find the hidden superhero.',
    tw: '找到隱藏的超級英雄。',
    ja: '隠れたスーパーヒーローを探せ。',
    ko: '숨은 슈퍼히어로를 찾아.',
    de: 'Finde den getarnten Superhelden.',
  },
  win: {
    zh: '披风塞不进裤子里。',
    en: 'A cape never fits into trousers.',
    tw: '披風塞不進褲子裡。',
    ja: 'マントはズボンに入らない。',
    ko: '망토는 바지 속에 안 들어가.',
    de: 'Ein Umhang passt in keine Hose.',
  },
  hint: {
    zh: '看看大家的背后。',
    en: 'Look at what hangs out behind them.',
    tw: '看看大家的背後。',
    ja: 'みんなの後ろをよく見て。',
    ko: '사람들 뒤쪽을 봐.',
    de: 'Sieh nach, was hinten heraushängt.',
  },
} satisfies LevelWords;
