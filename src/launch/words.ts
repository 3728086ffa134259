/*
 * Holds two messages for the player in six languages, one for a failed load and one for progress
 * that can't be stored.
 */
import type { Text } from '../language/text';

/**
 * satisfies checks each entry against Text, yet keeps the exact keys for whoever imports them.
 */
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
    zh: '这里存不下新进度，页面一关就没了。',
    en: "New progress can't be saved here. Close the page, and it's gone.",
    tw: '這裡存不下新進度，頁面一關就沒了。',
    ja: '新しい記録はここに保存できません。ページを閉じると消えます。',
    ko: '새 진행 상황은 여기에 저장할 수 없어요. 닫으면 사라져요.',
    de: 'Neues lässt sich hier nicht speichern. Schließt du die Seite, ist es weg.',
  },
} satisfies Record<string, Text>;
