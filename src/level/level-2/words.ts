/*
 * Task, winning line and hint of the level, in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The win line tells whose selfie is on the phone, which the photo shows only then, so the hint
 * keeps quiet about it.
 */
export default {
  prompt: {
    zh: '手机掉水里了！',
    en: 'The phone fell into the water!',
    tw: '手機掉水裡了！',
    ja: 'スマホが海に落ちた！',
    ko: '휴대폰이 물에 빠졌어!',
    de: 'Das Handy ist ins Wasser gefallen!',
  },
  win: {
    zh: '章鱼自拍，八个角度。',
    en: 'An octopus has eight good sides.',
    tw: '章魚自拍，八個角度。',
    ja: 'タコの自撮りは、角度が八つ。',
    ko: '문어의 셀카는 각도가 여덟 개.',
    de: 'Eine Krake hat acht Schokoladenseiten.',
  },
  hint: {
    zh: '用手指把海水拨开。',
    en: 'Part the sea. A finger will do.',
    tw: '用手指把海水撥開。',
    ja: '指で海をかき分けよう。',
    ko: '손가락으로 바다를 갈라 봐.',
    de: 'Teile das Meer. Ein Finger genügt.',
  },
} satisfies LevelWords;
