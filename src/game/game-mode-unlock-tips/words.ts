/*
 * Holds the texts for a theme that is locked or has just opened, each in six languages under the
 * keys zh, en, tw, ja, ko and de.
 */
import type { Text } from '../../language/text';

/**
 * Each translation of `condition` carries one `%d` for the level number, inside its own colour
 * tag, and it must survive any rewording. Its position differs: Japanese and Korean go on with the
 * sentence on the same line after the number. `satisfies` checks every entry against `Text`.
 */
export default {
  unlocked: {
    zh: '新主题解锁',
    en: 'New theme!',
    tw: '新主題解鎖',
    ja: '新テーマ解放！',
    ko: '새 테마 공개!',
    de: 'Neues Thema!',
  },
  locked: {
    zh: '主题已锁定',
    en: 'Still locked',
    tw: '主題已鎖定',
    ja: 'まだひみつ',
    ko: '아직 비밀',
    de: 'Noch gesperrt',
  },
  condition: {
    zh: '<color=#493222>通过主模式第</color><color=#fc3f63>%d</color><br/><color=#493222>关后解锁该主题！</color>',
    en: '<color=#493222>Opens after level </color><color=#fc3f63>%d</color><br/><color=#493222>of the main series!</color>',
    tw: '<color=#493222>通過主模式第</color><color=#fc3f63>%d</color><br/><color=#493222>關後解鎖該主題！</color>',
    ja: '<color=#493222>メインの</color><color=#fc3f63>%d</color><color=#493222>問目をクリアすると</color><br/><color=#493222>遊べるようになります！</color>',
    ko: '<color=#493222>메인 모드 </color><color=#fc3f63>%d</color><color=#493222>단계를 깨면</color><br/><color=#493222>열려요!</color>',
    de: '<color=#493222>Öffnet nach Level </color><color=#fc3f63>%d</color><br/><color=#493222>der Hauptreihe!</color>',
  },
  openNow: {
    zh: '马上解锁',
    en: 'Unlock now',
    tw: '馬上解鎖',
    ja: '今すぐ解放',
    ko: '지금 열기',
    de: 'Öffnen',
  },
  notInterested: {
    zh: '不感兴趣',
    en: 'Not for me',
    tw: '不感興趣',
    ja: '興味なし',
    ko: '관심 없어요',
    de: 'Nein',
  },
} satisfies Record<string, Text>;
