/*
 * Holds prompt, winning line and hint for the snowed-up man. The hint names the solution outright,
 * two walls, because hearts landing on the ice roll off before enough of them have gathered.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '用爱温暖他。',
    en: 'Warm him with love.',
    tw: '用愛溫暖他。',
    ja: '愛で温めてあげて。',
    ko: '사랑으로 따뜻하게 해 줘.',
    de: 'Wärm ihn mit Liebe.',
  },
  win: {
    zh: '室外零下十度，心里三十度。',
    en: 'Ten below outside, thirty inside.',
    tw: '室外零下十度，心裡三十度。',
    ja: '外はマイナス十度、心は三十度。',
    ko: '밖은 영하 십 도, 마음은 삼십 도.',
    de: 'Draußen minus zehn, im Herzen plus dreißig.',
  },
  hint: {
    zh: '爱心都滚走了，给它们围两道墙。',
    en: 'The hearts roll away. Build them walls.',
    tw: '愛心都滾走了，給它們圍兩道牆。',
    ja: 'ハートが転がっていく。両側に壁を描こう。',
    ko: '하트가 굴러가 버려. 양옆에 벽을 그려.',
    de: 'Die Herzen rollen weg. Zeichne ihnen Wände.',
  },
} satisfies LevelWords;
