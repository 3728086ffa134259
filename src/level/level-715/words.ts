/*
 * Holds the question, the line after the win and the hint in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The line after the win points at the dog, which is seen with a brown mouth only in the photo, so
 * the two belong together.
 */
export default {
  prompt: {
    zh: '要拍照了，把她变漂亮。',
    en: 'Photo time! Make her pretty.',
    tw: '要拍照了，把她變漂亮。',
    ja: '写真をとるよ。きれいにしてあげて。',
    ko: '사진 찍을 시간이야. 예쁘게 해 줘.',
    de: 'Gleich kommt das Foto. Mach sie hübsch.',
  },
  win: {
    zh: '巧克力去哪儿了？别问狗。',
    en: "Where did the chocolate go? Don't ask the dog.",
    tw: '巧克力去哪裡了？別問狗。',
    ja: 'チョコはどこへ？犬に聞かないで。',
    ko: '초콜릿은 어디 갔을까? 개한테 묻지 마.',
    de: 'Wo ist die Schokolade hin? Frag nicht den Hund.',
  },
  hint: {
    zh: '脸上的巧克力，用手指擦一擦。',
    en: 'That is chocolate. Your finger will do.',
    tw: '臉上的巧克力，用手指擦一擦。',
    ja: '顔のチョコを、指でふこう。',
    ko: '얼굴의 초콜릿을 손가락으로 닦아.',
    de: 'Das ist Schokolade. Ein Finger genügt.',
  },
} satisfies LevelWords;
