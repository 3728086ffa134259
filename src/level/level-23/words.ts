/*
 * Request, winning line and hint for the painting, in six languages. The hint names the two things
 * the player has to bring together, the window and the dark shape; `satisfies` has the compiler
 * check that the object fits `LevelWords`.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '完成画作。',
    en: 'Complete the painting.',
    tw: '完成畫作。',
    ja: '絵を完成させよう。',
    ko: '그림을 완성해.',
    de: 'Vervollständige das Gemälde.',
  },
  win: {
    zh: '恐龙没有灭绝，它在泡澡。',
    en: 'Dinosaurs never died out. They ran a bath.',
    tw: '恐龍沒有滅絕，牠在泡澡。',
    ja: '恐竜は絶滅せず、お風呂に入っていた。',
    ko: '공룡은 멸종한 게 아니라 목욕 중이었다.',
    de: 'Dinosaurier sind nicht ausgestorben. Sie baden.',
  },
  hint: {
    zh: '把窗子移到黑影上。',
    en: 'Move the window over the dark shape.',
    tw: '把窗子移到黑影上。',
    ja: '窓を黒い影に重ねて。',
    ko: '창을 검은 그림자 위로 옮겨.',
    de: 'Schieb das Fenster über den dunklen Umriss.',
  },
} satisfies LevelWords;
