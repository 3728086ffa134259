/*
 * Holds the texts of the street musician's level. The prompt only wonders at the empty cap, while
 * the hint says outright what Level_26 waits for: hearts led into the cap, more than 23 of them.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '什、什么... ?',
    en: 'W-what...? Nobody pays him?',
    tw: '什、什麼……沒人給錢？',
    ja: 'な、なに…だれも払わない？',
    ko: '뭐, 뭐지? 아무도 돈을 안 내?',
    de: 'W-was...? Keiner gibt ihm was?',
  },
  win: {
    zh: '他才唱了一首歌。',
    en: 'And he had only played one song.',
    tw: '他才唱了一首歌。',
    ja: 'まだ一曲しか弾いていないのに。',
    ko: '겨우 한 곡 불렀는데.',
    de: 'Dabei hat er erst ein Lied gespielt.',
  },
  hint: {
    zh: '有人喜欢他的歌。把爱心引到他的帽子里。',
    en: 'Somebody likes his song. Lead the hearts into his cap.',
    tw: '有人喜歡他的歌。把愛心引到他的帽子裡。',
    ja: 'だれかが気に入ったらしい。ハートを帽子へ。',
    ko: '누가 노래를 좋아하나 봐. 하트를 모자로 보내.',
    de: 'Jemandem gefällt sein Lied. Leite die Herzen in die Mütze.',
  },
} satisfies LevelWords;
