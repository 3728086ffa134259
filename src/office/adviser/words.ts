/*
 * Holds texts of the adviser page in six languages, of which the view hands on the zh one. The
 * satisfies clause checks each entry against Text and still keeps the entry names known to the
 * compiler.
 */
import type { Text } from '../../language/text';

export default {
  raised: {
    zh: '升级成功',
    en: 'Smarter already!',
    tw: '升級成功',
    ja: 'レベルアップ！',
    ko: '레벨 업!',
    de: 'Schon schlauer!',
  },
  poor: {
    zh: '金币不足',
    en: 'Not enough gold',
    tw: '金幣不足',
    ja: 'ゴールドが足りません',
    ko: '골드가 모자라요',
    de: 'Zu wenig Gold',
  },
  highest: {
    zh: '等级达到上限，请解锁更高级的办公室!',
    en: 'No room to grow. Build a bigger office!',
    tw: '等級達到上限，請解鎖更高級的辦公室!',
    ja: 'これ以上は無理。もっと立派なオフィスを！',
    ko: '더는 못 커요. 더 큰 사무실을 지으세요!',
    de: 'Hier ist Schluss. Bau ein größeres Büro!',
  },
} satisfies Record<string, Text>;
