/*
 * Carries the level's three texts in six languages. The prompt speaks of danger as the scene
 * pretends it, and the hint says only that things aren't seen clearly or that grass is to blame,
 * without telling the player to pull it away.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '帮助小红帽解除险情。',
    en: 'Get Little Red Riding Hood out of danger.',
    tw: '幫助小紅帽解除險情。',
    ja: '赤ずきんをピンチから救おう。',
    ko: '빨간 모자를 위험에서 구해 줘.',
    de: 'Rette Rotkäppchen aus der Gefahr.',
  },
  win: {
    zh: '这个故事里，狼今天请假。',
    en: 'The wolf called in sick today.',
    tw: '這個故事裡，狼今天請假。',
    ja: 'オオカミは本日お休みです。',
    ko: '오늘 늑대는 휴가 중이다.',
    de: 'Der Wolf hat sich heute krankgemeldet.',
  },
  hint: {
    zh: '没看清楚，才觉得可怕。',
    en: 'Half of what scares her is grass.',
    tw: '沒看清楚，才覺得可怕。',
    ja: 'よく見えないから、こわいのだ。',
    ko: '잘 안 보이니까 무서운 거야.',
    de: 'Die Hälfte des Schreckens ist Gras.',
  },
} satisfies LevelWords;
