/*
 * Texts of the tug of war in six languages, with the names of the two sides for the banners.
 */
import type { LevelWords } from '../../language/text';

/**
 * The win text counts the player's own hand as the extra one, and the hint asks for it. The keys
 * ours and theirs need the added Record type.
 */
export default {
  prompt: {
    zh: '帮助我班取得胜利！',
    en: 'Help our class win!',
    tw: '幫助我們班贏！',
    ja: 'うちのクラスを勝たせて！',
    ko: '우리 반을 이기게 해 줘!',
    de: 'Hilf unserer Klasse gewinnen!',
  },
  win: {
    zh: '对方说：你们多了一只手。',
    en: '"You had one hand more," say the others.',
    tw: '對方說：你們多了一隻手。',
    ja: '相手「手が一本多かった」',
    ko: '상대 팀이 말했다. "손이 하나 더 있었어."',
    de: '„Ihr hattet eine Hand mehr“, sagen die anderen.',
  },
  hint: {
    zh: '光看着不算帮忙。',
    en: "Watching doesn't help. Pull!",
    tw: '光看著不算幫忙。',
    ja: '見ているだけじゃだめ。',
    ko: '보고만 있으면 안 돼.',
    de: 'Zuschauen hilft nicht.',
  },
  ours: {
    zh: '我方',
    en: 'Us',
    tw: '我方',
    ja: '味方',
    ko: '우리 편',
    de: 'Wir',
  },
  theirs: {
    zh: '对方',
    en: 'Them',
    tw: '對方',
    ja: '相手',
    ko: '상대편',
    de: 'Die anderen',
  },
} satisfies LevelWords & Record<string, unknown>;
