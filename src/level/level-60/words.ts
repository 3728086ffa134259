/*
 * Holds the dinosaur level's task, win line and hint in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint follows the cuts in outlines, where the ribs border on both the neck and the hips. The
 * win line speaks of the guard whom the closing clip wakes, so it depends on that clip.
 */
export default {
  prompt: {
    zh: '恐龙散架了，快拼好。',
    en: 'Rebuild the dinosaur.',
    tw: '恐龍散架了，快拼好。',
    ja: '恐竜を組み立てて。',
    ko: '공룡을 다시 맞춰 줘.',
    de: 'Bau den Dino zusammen.',
  },
  win: {
    zh: '夜班保安当晚就辞职了。',
    en: 'The night guard has handed in his notice.',
    tw: '夜班保全當晚就辭職了。',
    ja: '夜勤の警備員は、その晩に辞めた。',
    ko: '야간 경비원은 그날 밤 사표를 냈다.',
    de: 'Der Nachtwächter hat noch in derselben Nacht gekündigt.',
  },
  hint: {
    zh: '从肋骨开始：前面是脖子，后面是腰。',
    en: 'Start with the ribs: the neck goes in front, the hips behind.',
    tw: '從肋骨開始：前面是脖子，後面是腰。',
    ja: 'まずあばら骨。前に首、後ろに腰。',
    ko: '갈비뼈부터. 앞에는 목, 뒤에는 엉덩이.',
    de: 'Fang mit den Rippen an: vorn der Hals, hinten die Hüfte.',
  },
} satisfies LevelWords;
