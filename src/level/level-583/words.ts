/*
 * Takes the prompt and the hint from the words shared by the sky ladder levels and adds its own
 * win line, with the title and button of the dialog.
 */
import skyLadderWords from '../../component/sky-ladder/words';
import type { LevelWords } from '../../language/text';

/**
 * With satisfies the shape is checked but the extra keys stay known, so the prefab can read shout
 * and start.
 */
export default {
  prompt: skyLadderWords.prompt,
  win: {
    zh: '说到做到。',
    en: 'He kept his word.',
    tw: '說到做到。',
    ja: '言ったとおりだ。',
    ko: '말한 대로 해냈네.',
    de: 'Er hat Wort gehalten.',
  },
  hint: skyLadderWords.hint,
  shout: {
    zh: '谁也不能阻止我登上天堂',
    en: 'Nobody can stop me!',
    tw: '誰也不能阻止我登上天堂',
    ja: 'だれにも止められない！',
    ko: '아무도 날 막을 수 없어!',
    de: 'Mich hält niemand auf!',
  },
  start: {
    zh: '开始',
    en: 'Start',
    tw: '開始',
    ja: 'スタート',
    ko: '시작',
    de: 'Start',
  },
} satisfies LevelWords;
