/*
 * Holds the texts of the level in six languages: task, win and hint, and also the captions under
 * the apps and what the man pleads. The prefab takes the zh version of those extra texts when it
 * builds its labels and balloons.
 */
import type { LevelWords } from '../../language/text';

/**
 * Captions have to stay short: a small app gives them 170 at size 36, a large one 300 at size 42.
 * The plea has a balloon of 400 by 88.
 */
export default {
  prompt: {
    zh: '帮她赶走坏蛋。',
    en: 'Get rid of the bad guy.',
    tw: '幫她趕走壞蛋。',
    ja: '悪いやつを追いはらおう。',
    ko: '나쁜 녀석을 쫓아내 줘.',
    de: 'Werd den Schurken los.',
  },
  win: {
    zh: '坏蛋已卸载，手机都轻了。',
    en: 'Bad guy uninstalled. The phone feels lighter.',
    tw: '壞蛋已解除安裝，手機都變輕了。',
    ja: '悪者をアンインストールしました。スマホが軽い。',
    ko: '악당 삭제 완료. 휴대폰이 가벼워졌다.',
    de: 'Schurke deinstalliert. Das Handy ist gleich leichter.',
  },
  hint: {
    zh: '手机里不想要的东西，平时怎么删？',
    en: 'How do you get rid of an app?',
    tw: '手機裡不想要的東西，平常怎麼刪？',
    ja: 'スマホのいらないアプリ、どうやって消す？',
    ko: '휴대폰에서 필요 없는 건 어떻게 지우지?',
    de: 'Wie wirst du eine App los?',
  },
  her: { zh: '小美', en: 'Mia', tw: '小美', ja: 'ミカ', ko: '미나', de: 'Mia' },
  him: { zh: '坏蛋', en: 'Bad guy', tw: '壞蛋', ja: '悪いやつ', ko: '나쁜 놈', de: 'Schurke' },
  police: { zh: '报警', en: 'Police', tw: '報警', ja: '警察', ko: '경찰', de: 'Polizei' },
  dog: { zh: '放狗', en: 'Dog', tw: '放狗', ja: '番犬', ko: '경비견', de: 'Hund' },
  broom: { zh: '扫帚', en: 'Broom', tw: '掃把', ja: 'ほうき', ko: '빗자루', de: 'Besen' },
  ghost: { zh: '吓他', en: 'Boo!', tw: '嚇他', ja: 'おどかす', ko: '겁주기', de: 'Buh!' },
  plea: {
    zh: '等等！我改还不行吗？',
    en: "Wait! I'll be good!",
    tw: '等等！我改還不行嗎？',
    ja: '待って！いい子になるから！',
    ko: '잠깐! 착하게 살게!',
    de: 'Halt! Ich bessere mich!',
  },
} satisfies LevelWords;
