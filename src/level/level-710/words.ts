/*
 * Holds what is said in this level, in six languages: the question, the boy's reply, the line
 * after the win and the hint.
 */
import type { LevelWords } from '../../language/text';

/**
 * Checked with satisfies and not annotated, so the type still knows that challenge is there, and
 * the prefab can read words.challenge.zh.
 */
export default {
  prompt: {
    zh: '谁打碎了窗户？',
    en: 'Who broke the window?',
    tw: '誰打碎了窗戶？',
    ja: '窓を割ったのはだれ？',
    ko: '누가 창문을 깼을까?',
    de: 'Wer hat das Fenster zerbrochen?',
  },
  challenge: {
    zh: '证明给我看！',
    en: 'Prove it!',
    tw: '證明給我看！',
    ja: '証拠はあるの？',
    ko: '증거 있어?',
    de: 'Beweis es doch!',
  },
  win: {
    zh: '球自己回家了，直接回到他手里。',
    en: 'The ball went straight home to its owner.',
    tw: '球自己回家了，直接回到他手裡。',
    ja: 'ボールは持ち主の手に帰った。',
    ko: '공은 주인 손으로 곧장 돌아갔다.',
    de: 'Der Ball flog geradewegs nach Hause.',
  },
  hint: {
    zh: '树上有东西，手里拿着的就能晃它。',
    en: 'Something is up there. Shake what you hold.',
    tw: '樹上有東西，手裡拿著的就能晃它。',
    ja: '木の上に何かある。手に持っている物を振ってみて。',
    ko: '나무 위에 뭔가 있어. 손에 든 걸 흔들어 봐.',
    de: 'Da oben steckt etwas. Schüttle, was du in der Hand hast.',
  },
} satisfies LevelWords;
