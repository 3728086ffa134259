/*
 * Supplies the prompt, the winning line and the hint of the clown level, each in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint only helps while the photo shows the nose and the curls, the two pieces that stay; the
 * winning line gives the nose away, so it belongs after the win.
 */
export default {
  prompt: {
    zh: '演出结束了，帮小丑卸妆。',
    en: 'The show is over. Clean off his make-up.',
    tw: '演出結束了，幫小丑卸妝。',
    ja: 'ショーは終わり。ピエロの化粧を落とそう。',
    ko: '공연 끝! 광대의 화장을 지워 줘.',
    de: 'Die Vorstellung ist aus. Schmink den Clown ab.',
  },
  win: {
    zh: '红鼻子是祖传的。',
    en: 'The nose runs in the family.',
    tw: '紅鼻子是祖傳的。',
    ja: '赤い鼻は家系です。',
    ko: '빨간 코는 집안 내력이다.',
    de: 'Die Nase liegt in der Familie.',
  },
  hint: {
    zh: '镜子上那张照片，是他小时候。',
    en: 'The photo on the mirror shows him as a baby.',
    tw: '鏡子上那張照片，是他小時候。',
    ja: '鏡に貼ってあるのは、彼の赤ちゃんのころの写真。',
    ko: '거울에 붙은 건 그의 아기 때 사진이야.',
    de: 'Das Foto am Spiegel zeigt ihn als Baby.',
  },
} satisfies LevelWords;
