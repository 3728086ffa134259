import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '撕开支票。',
    en: 'Tear up the cheque.',
    tw: '撕開支票。',
    ja: '小切手をやぶって。',
    ko: '수표를 찢어.',
    de: 'Zerreiß den Scheck.',
  },
  win: {
    zh: '有钱，就是任性。',
    en: 'Now it is two halves of a fortune.',
    tw: '有錢，就是任性。',
    ja: '大金持ちも、これで半分ずつ。',
    ko: '이제 반반씩 부자.',
    de: 'Jetzt sind es zwei halbe Vermögen.',
  },
  hint: {
    zh: '平时你怎么撕纸？用鼠标时，右键按住一边。',
    en: 'How many hands do you need to tear paper? With a mouse, right-click to hold one side.',
    tw: '平時你怎麼撕紙？用滑鼠時，右鍵按住一邊。',
    ja: '紙をやぶるとき、手はいくつ使う？ マウスなら右クリックで片側を押さえて。',
    ko: '종이를 찢을 때 손이 몇 개 필요하지? 마우스라면 오른쪽 클릭으로 한쪽을 잡아.',
    de: 'Wie viele Hände brauchst du, um Papier zu zerreißen? Mit der Maus hält ein Rechtsklick eine Seite fest.',
  },
} satisfies LevelWords;
