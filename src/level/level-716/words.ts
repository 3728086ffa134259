/*
 * Holds the question, the winning line and the hint of the mirror level in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint names the steam, not the mirror, because rubbing there is what solves the level.
 */
export default {
  prompt: {
    zh: '帮她赶走蚊子。',
    en: 'Save her from the mosquito.',
    tw: '幫她趕走蚊子。',
    ja: '蚊を追いはらってあげて。',
    ko: '모기를 쫓아 줘.',
    de: 'Befreie sie von der Mücke.',
  },
  win: {
    zh: '镜子碎了，蚊子没事，它搬家了。',
    en: 'The mirror is gone. So is the mosquito, in good health.',
    tw: '鏡子碎了，蚊子沒事，牠搬家了。',
    ja: '鏡は割れた。蚊は元気に引っこした。',
    ko: '거울은 깨졌고, 모기는 무사히 이사 갔다.',
    de: 'Der Spiegel ist hin. Die Mücke ist nur umgezogen.',
  },
  hint: {
    zh: '嗡嗡声在雾气后面。',
    en: 'The buzzing comes from behind the steam.',
    tw: '嗡嗡聲在霧氣後面。',
    ja: 'ブーンという音は、くもりの下から。',
    ko: '윙윙 소리는 김 뒤에서 나는데.',
    de: 'Es summt hinter dem Dampf.',
  },
} satisfies LevelWords;
