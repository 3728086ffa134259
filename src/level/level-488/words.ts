import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '打开保险箱。',
    en: 'Open the safe.',
    tw: '打開保險箱。',
    ja: '金庫を開けよう。',
    ko: '금고를 열어라.',
    de: 'Öffne den Tresor.',
  },
  win: {
    zh: '恭喜，获得保险箱一个。',
    en: 'Congratulations. You have won a safe.',
    tw: '恭喜，獲得保險箱一個。',
    ja: 'おめでとう。金庫が当たりました。',
    ko: '축하합니다. 금고 하나를 얻었습니다.',
    de: 'Glückwunsch. Du hast einen Tresor gewonnen.',
  },
  hint: {
    zh: '保险箱后面露出一个角。',
    en: 'Something sticks out from behind the safe.',
    tw: '保險箱後面露出一個角。',
    ja: '金庫の後ろから何かがはみ出している。',
    ko: '금고 뒤로 뭔가 삐져나와 있어.',
    de: 'Hinter dem Tresor schaut etwas hervor.',
  },
} satisfies LevelWords;
