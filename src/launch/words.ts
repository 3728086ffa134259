import type { Text } from '../language/text';

export default {
  notLoaded: {
    zh: '没加载出来，看看网络，再点一次。',
    en: 'That got lost on its way. Check your connection and tap again.',
    tw: '沒載入，看看網路，再點一次。',
    ja: '途中で迷子です。通信を確かめて、もう一度。',
    ko: '불러오지 못했어요. 연결을 확인하고 다시 눌러 보세요.',
    de: 'Das ging unterwegs verloren. Prüfe die Verbindung und tippe noch einmal.',
  },
  notSaved: {
    zh: '这里存不下进度，页面一关就没了。',
    en: 'Nothing can be saved here. Close the page, and your progress is gone.',
    tw: '這裡存不下進度，頁面一關就沒了。',
    ja: 'ここでは保存できません。ページを閉じると消えます。',
    ko: '여기서는 저장할 수 없어요. 닫으면 진행 상황이 사라져요.',
    de: 'Hier lässt sich nichts speichern. Schließt du die Seite, ist dein Spielstand weg.',
  },
} satisfies Record<string, Text>;
