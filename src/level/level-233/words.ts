/*
 * Holds the task, the winning line and the hint of the leaking hose level in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * `satisfies` checks the texts against `LevelWords` at compile time and leaves the object as it is
 * at run time.
 */
export default {
  prompt: {
    zh: '帮她灭火。',
    en: 'Help her put out the fire.',
    tw: '幫她滅火。',
    ja: '火を消すのを手伝って。',
    ko: '불 끄는 걸 도와줘.',
    de: 'Hilf ihr, das Feuer zu löschen.',
  },
  win: {
    zh: '消防队表扬了两根手指。',
    en: 'Two fingers have been promoted to firefighters.',
    tw: '消防隊表揚了兩根手指。',
    ja: '指二本、消防団に入団。',
    ko: '손가락 두 개, 소방서에서 표창.',
    de: 'Zwei Finger wurden zur Feuerwehr befördert.',
  },
  hint: {
    zh: '一个洞一根手指。',
    en: 'One finger for each hole.',
    tw: '一個洞一根手指。',
    ja: '穴ひとつに、指一本。',
    ko: '구멍 하나에 손가락 하나.',
    de: 'Für jedes Loch ein Finger.',
  },
} satisfies LevelWords;
