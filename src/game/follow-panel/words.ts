/*
 * Holds the invitation's texts in six languages, with a title and a tip for each host and one
 * shared word for the button.
 */
import type { Text } from '../../language/text';

/**
 * Each tip has one line break, to fill the two lines its label has room for. With satisfies the
 * compiler checks every entry against Text and still knows the exact keys, so a misspelt one fails
 * to compile.
 */
export default {
  titleDouyin: {
    zh: '关注抖音号',
    en: 'Find us on Douyin',
    tw: '關注抖音號',
    ja: 'Douyinをフォロー',
    ko: 'Douyin 팔로우',
    de: 'Folge uns auf Douyin',
  },
  titleKuaishou: {
    zh: '关注快手号',
    en: 'Find us on Kuaishou',
    tw: '關注快手號',
    ja: 'Kuaishouをフォロー',
    ko: 'Kuaishou 팔로우',
    de: 'Folge uns auf Kuaishou',
  },
  tipDouyin: {
    zh: '关注官方抖音号\n获取最新动态',
    en: 'Follow our Douyin page\nfor the latest news',
    tw: '關注官方抖音號\n獲取最新動態',
    ja: '公式Douyinをフォローして\n最新情報をチェック',
    ko: '공식 Douyin을 팔로우하고\n새 소식을 받아 보세요',
    de: 'Folge uns auf Douyin:\nalles Neue zuerst',
  },
  tipKuaishou: {
    zh: '关注官方快手号\n拿最新福利',
    en: 'Follow our Kuaishou page\nfor the latest treats',
    tw: '關注官方快手號\n拿最新福利',
    ja: '公式Kuaishouをフォローして\n最新の特典をゲット',
    ko: '공식 Kuaishou를 팔로우하고\n새 혜택을 받아 보세요',
    de: 'Folge uns auf Kuaishou:\ndas Neueste zuerst',
  },
  go: { zh: '前往', en: 'Go', tw: '前往', ja: '見に行く', ko: '바로 가기', de: 'Los' },
} satisfies Record<string, Text>;
