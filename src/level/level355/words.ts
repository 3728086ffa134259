import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '打败喷火龙！',
    en: 'Beat the dragon!',
    tw: '打敗噴火龍！',
    ja: 'ドラゴンをやっつけろ！',
    ko: '용을 물리쳐!',
    de: 'Besieg den Drachen!',
  },
  win: {
    zh: '火气全消了。',
    en: 'All he needed was a shower.',
    tw: '火氣全消了。',
    ja: '頭を冷やしたら、いいやつだった。',
    ko: '샤워 한 번에 화가 풀렸다.',
    de: 'Er brauchte nur mal eine Dusche.',
  },
  hint: {
    zh: '他太小了，用两根手指把他撑大。用鼠标时，右键就是第二根手指。',
    en: 'He is too small. How do you enlarge a picture on your phone? With a mouse, a right-click is the second finger.',
    tw: '他太小了，用兩根手指把他撐大。用滑鼠時，右鍵就是第二根手指。',
    ja: '小さすぎる。写真を大きくするときは？ マウスなら右クリックが二本目の指。',
    ko: '너무 작아. 사진은 어떻게 키우지? 마우스라면 오른쪽 클릭이 두 번째 손가락이야.',
    de: 'Er ist zu klein. Wie vergrößerst du ein Foto auf dem Handy? Mit der Maus ist ein Rechtsklick der zweite Finger.',
  },
} satisfies LevelWords;
