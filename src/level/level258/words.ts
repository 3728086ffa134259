/*
 * Holds the prompt, the third box's doubt, the winning line and the hint in six languages. The
 * doubt belongs to case3 alone, the right-most box in view at the start; a tap on the first two is
 * wrong as well, but brings no words.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '点击最右边的箱子?',
    en: 'Tap the box on the far right.',
    tw: '點擊最右邊的箱子？',
    ja: 'いちばん右の箱をタップ。',
    ko: '맨 오른쪽 상자를 눌러.',
    de: 'Tipp auf die Kiste ganz rechts.',
  },
  doubt: {
    zh: '最右边？我？',
    en: 'Far right? Me?',
    tw: '最右邊？我？',
    ja: 'いちばん右？わたしが？',
    ko: '맨 오른쪽? 내가?',
    de: 'Ganz rechts? Ich?',
  },
  win: {
    zh: '世界比屏幕大。',
    en: 'The world is wider than your screen.',
    tw: '世界比螢幕大。',
    ja: '世界は画面より広い。',
    ko: '세상은 화면보다 넓다.',
    de: 'Die Welt ist breiter als dein Display.',
  },
  hint: {
    zh: '最右边的箱子还没露面。把传送带往左拉，再点它。',
    en: 'One more box stands on the right. Pull the belt to the left and tap that one.',
    tw: '最右邊的箱子還沒露面。把輸送帶往左拉，再點它。',
    ja: 'いちばん右の箱は、まだ見えていない。ベルトを左に引いて、それをタップ。',
    ko: '맨 오른쪽 상자는 아직 안 보여. 벨트를 왼쪽으로 당겨서 그걸 탭해.',
    de: 'Rechts steht noch eine Kiste. Zieh das Band nach links und tipp auf sie.',
  },
} satisfies LevelWords;
