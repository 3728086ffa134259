import type { Text } from '../../language/text';

export default {
  use: {
    zh: '可用于提示或跳过',
    en: 'For hints and skips',
    tw: '可用於提示或跳過',
    ja: 'ヒントとスキップに',
    ko: '힌트와 건너뛰기에',
    de: 'Für Tipps und zum Überspringen',
  },
  mouse: {
    zh: '用鼠标时，右键按住的就是另一根手指。',
    en: 'With a mouse, a right-click is the other finger.',
    tw: '用滑鼠時，右鍵按住的就是另一根手指。',
    ja: 'マウスなら、右クリックがもう一本の指。',
    ko: '마우스라면 오른쪽 클릭이 다른 손가락이에요.',
    de: 'Mit der Maus ist ein Rechtsklick der andere Finger.',
  },
} satisfies Record<string, Text>;
