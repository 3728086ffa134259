/*
 * Carries the win line and the slider's text in six languages, next to the task and hint shared
 * with the sky ladder.
 */
import skyLadderWords from '../../component/sky-ladder/words';
import type { LevelWords } from '../../language/text';

/**
 * The prefab fits slide into a label 380 wide.
 */
export default {
  prompt: skyLadderWords.prompt,
  win: {
    zh: '手机还开着。',
    en: 'The phone is still on.',
    tw: '手機還開著。',
    ja: '電源は入ったまま。',
    ko: '휴대폰은 아직 켜져 있어.',
    de: 'Das Handy ist noch an.',
  },
  hint: skyLadderWords.hint,
  slide: {
    zh: '滑动关机',
    en: 'Slide to power off',
    tw: '滑動關機',
    ja: 'スライドで電源オフ',
    ko: '밀어서 전원 끄기',
    de: 'Zum Ausschalten schieben',
  },
} satisfies LevelWords;
