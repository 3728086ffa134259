/*
 * Combines the shared sky ladder task and hint with a win line and the texts of a dialog.
 */
import skyLadderWords from '../../component/sky-ladder/words';
import type { LevelWords } from '../../language/text';

/**
 * In the prefab, done becomes the dialog's title and next its only button, so a renamed key has to
 * change there too.
 */
export default {
  prompt: skyLadderWords.prompt,
  win: {
    zh: '这次是真的通关了。',
    en: 'This time it is true.',
    tw: '這次是真的通關了。',
    ja: '今度は本物のクリア。',
    ko: '이번엔 진짜 성공이야.',
    de: 'Diesmal stimmt es wirklich.',
  },
  hint: skyLadderWords.hint,
  done: {
    zh: '成功通关',
    en: 'Nailed it!',
    tw: '成功過關',
    ja: 'クリア！',
    ko: '클리어!',
    de: 'Geschafft!',
  },
  next: {
    zh: '下一关',
    en: 'Next',
    tw: '下一關',
    ja: '次へ',
    ko: '다음',
    de: 'Weiter',
  },
} satisfies LevelWords;
