import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '哪个圣诞老人是小姐姐扮演的？',
    en: 'Which Santa is a princess in disguise?',
    tw: '哪個聖誕老人是女孩扮的？',
    ja: 'お姫さまが変装したサンタはどれ？',
    ko: '공주님이 변장한 산타는 누구?',
    de: 'Welcher Weihnachtsmann ist eine Prinzessin?',
  },
  win: {
    zh: '至于那只猫，我们什么也没看见。',
    en: 'As for the cat, we saw nothing.',
    tw: '至於那隻貓，我們什麼也沒看見。',
    ja: '猫のことは、見なかったことに。',
    ko: '고양이는 못 본 걸로 하자.',
    de: 'Und die Katze haben wir nicht gesehen.',
  },
  hint: {
    zh: '胡子是假的，放大镜是真的。',
    en: 'The beards are false. The glass is not.',
    tw: '鬍子是假的，放大鏡是真的。',
    ja: 'ひげは偽物、虫めがねは本物。',
    ko: '수염은 가짜, 돋보기는 진짜.',
    de: 'Die Bärte sind falsch, die Lupe ist echt.',
  },
} satisfies LevelWords;
