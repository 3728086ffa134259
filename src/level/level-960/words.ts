/*
 * Gives this endless sheet its own question and closing line, but takes the hint from the bubble
 * wrap component, so a change there shows here too.
 */
import bubbleWrapWords from '../../component/bubble-wrap/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '再捏一个就停',
    en: 'Just one more',
    tw: '再捏一個就停',
    ja: 'あと一つだけ',
    ko: '하나만 더',
    de: 'Nur noch eine',
  },
  win: {
    zh: '谁都停不下来。',
    en: 'Nobody ever stops at one.',
    tw: '誰都停不下來。',
    ja: 'だれも一つではやめられない。',
    ko: '하나로 끝낸 사람은 없다.',
    de: 'Bei einer bleibt es nie.',
  },
  hint: bubbleWrapWords.row,
} satisfies LevelWords;
