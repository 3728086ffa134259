import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '再打地鼠！',
    en: 'Whack the mole again!',
    tw: '再打地鼠！',
    ja: 'もう一度、モグラをたたけ！',
    ko: '두더지를 또 잡아라!',
    de: 'Triff den Maulwurf noch mal!',
  },
  win: {
    zh: '三个出口，两个堵车。',
    en: 'Three exits, two of them closed for today.',
    tw: '三個出口，兩個塞車。',
    ja: '出口は三つ。うち二つは通行止め。',
    ko: '출구 셋 중 둘은 통행금지.',
    de: 'Drei Ausgänge, zwei davon gesperrt.',
  },
  hint: {
    zh: '三个洞是通的：先用手指按住空着的两个。用鼠标时，右键可以按住。',
    en: 'All holes are joined: keep the two empty ones shut with your fingers. With a mouse, right-click them.',
    tw: '三個洞是通的：先用手指按住空著的兩個。用滑鼠時，右鍵可以按住。',
    ja: '穴は全部つながっている。空いた二つを指でふさごう。マウスなら右クリックで。',
    ko: '굴은 다 이어져 있어. 빈 구멍 둘을 손가락으로 막아. 마우스라면 오른쪽 클릭.',
    de: 'Alle Löcher hängen zusammen: Halt die zwei leeren mit den Fingern zu. Mit der Maus: Rechtsklick.',
  },
} satisfies LevelWords;
