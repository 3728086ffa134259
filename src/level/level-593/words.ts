import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '登天梯上天堂',
    en: 'Get him up to the clouds.',
    tw: '登天梯上天堂',
    ja: '雲の上まで登らせて。',
    ko: '구름 위까지 올려 보내 줘.',
    de: 'Bring ihn hinauf zu den Wolken.',
  },
  win: {
    zh: '这次是真的通关了。',
    en: 'This time it is true.',
    tw: '這次是真的通關了。',
    ja: '今度は本物のクリア。',
    ko: '이번엔 진짜 성공이야.',
    de: 'Diesmal stimmt es wirklich.',
  },
  hint: {
    zh: '他不需要你帮忙。',
    en: 'He needs no help at all.',
    tw: '他不需要你幫忙。',
    ja: '手助けはいらない。',
    ko: '도움은 필요 없대.',
    de: 'Er braucht keine Hilfe.',
  },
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
