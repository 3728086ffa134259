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
    zh: '谁说失败了？',
    en: 'Who said it was over?',
    tw: '誰說失敗了？',
    ja: 'だれが「終わり」って言った？',
    ko: '누가 끝났대?',
    de: 'Wer sagt denn, dass es vorbei war?',
  },
  hint: {
    zh: '他不需要你帮忙。',
    en: 'He needs no help at all.',
    tw: '他不需要你幫忙。',
    ja: '手助けはいらない。',
    ko: '도움은 필요 없대.',
    de: 'Er braucht keine Hilfe.',
  },
  lost: {
    zh: '游戏失败',
    en: 'Game over',
    tw: '遊戲失敗',
    ja: 'ゲームオーバー',
    ko: '게임 오버',
    de: 'Verloren',
  },
  again: {
    zh: '重来',
    en: 'Try again',
    tw: '重來',
    ja: 'もう一度',
    ko: '다시 하기',
    de: 'Noch einmal',
  },
} satisfies LevelWords;
