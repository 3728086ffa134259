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
    zh: '原来恶魔也是弹窗。',
    en: 'The monster was a pop-up, too.',
    tw: '原來惡魔也是彈窗。',
    ja: 'オバケも広告だった。',
    ko: '괴물도 팝업 광고였다.',
    de: 'Auch das Monster war nur Werbung.',
  },
  hint: {
    zh: '他不需要你帮忙。',
    en: 'He needs no help at all.',
    tw: '他不需要你幫忙。',
    ja: '手助けはいらない。',
    ko: '도움은 필요 없대.',
    de: 'Er braucht keine Hilfe.',
  },
  help: {
    zh: '救救我,有恶魔想要攻击我',
    en: 'Help! A monster is after me!',
    tw: '救救我,有惡魔想要攻擊我',
    ja: '助けて！オバケが来る！',
    ko: '살려 줘! 괴물이 쫓아와!',
    de: 'Hilfe! Ein Monster will mich fangen!',
  },
  away: {
    zh: '驱散恶魔',
    en: 'Chase it away',
    tw: '驅散惡魔',
    ja: '追い払う',
    ko: '괴물 쫓기',
    de: 'Verjagen',
  },
} satisfies LevelWords;
