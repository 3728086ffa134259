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
    zh: '右边那条尾巴是谁的？把传送带拉过来看看。',
    en: 'Whose tail is that on the right? Pull the belt.',
    tw: '右邊那條尾巴是誰的？把輸送帶拉過來看看。',
    ja: '右に見えるしっぽはだれの？ベルトを引っ張って。',
    ko: '오른쪽 저 꼬리는 누구 거지? 벨트를 당겨 봐.',
    de: 'Wem gehört der Schwanz da rechts? Zieh am Band.',
  },
} satisfies LevelWords;
