/*
 * The level's prompt, closing line and hint in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The closing line gives the order away, large balls before small ones, so the hint only speaks of
 * gaps. The satisfies check keeps the object in line with LevelWords at compile time.
 */
export default {
  prompt: {
    zh: '把球都装进罐子，盖子要盖得上。',
    en: 'All balls into the jar. The lid has to close.',
    tw: '把球都裝進罐子，蓋子要蓋得上。',
    ja: 'ボールを全部しまって。ふたも閉めてね。',
    ko: '공을 모두 담아 줘. 뚜껑도 닫혀야 해.',
    de: 'Alle Bälle ins Glas. Der Deckel muss zugehen.',
  },
  win: {
    zh: '大的先放，小的自己会找地方。',
    en: 'Big ones first. The small ones find their own way.',
    tw: '大的先放，小的自己會找地方。',
    ja: '大きいのが先。小さいのは、すき間を見つける。',
    ko: '큰 것부터. 작은 건 알아서 틈을 찾는다.',
    de: 'Erst die großen. Die kleinen finden schon ihren Platz.',
  },
  hint: {
    zh: '小球能钻进缝里，大球不能。',
    en: 'A small ball fits into a gap. A large one never does.',
    tw: '小球能鑽進縫裡，大球不能。',
    ja: '小さいボールはすき間に入る。大きいのは入らない。',
    ko: '작은 공은 틈에 들어가. 큰 공은 안 들어가.',
    de: 'Ein kleiner Ball passt in eine Lücke. Ein großer nie.',
  },
} satisfies LevelWords;
