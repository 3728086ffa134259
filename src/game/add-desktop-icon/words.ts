import type { Text } from '../../language/text';

export default {
  icon: {
    zh: '桌面图标',
    en: 'Add icon',
    tw: '桌面圖示',
    ja: 'ホームに追加',
    ko: '바로가기',
    de: 'Verknüpfung',
  },
  added: {
    zh: '添加桌面图标成功',
    en: 'The icon is in its place',
    tw: '已添加桌面圖示',
    ja: 'ホーム画面に追加しました',
    ko: '바탕 화면에 추가했어요',
    de: 'Das Symbol liegt bereit',
  },
  failed: {
    zh: '添加桌面图标失败',
    en: "The icon didn't make it",
    tw: '未能添加桌面圖示',
    ja: 'ホーム画面に追加できませんでした',
    ko: '바탕 화면에 추가하지 못했어요',
    de: 'Das Symbol konnte nicht angelegt werden',
  },
} satisfies Record<string, Text>;
