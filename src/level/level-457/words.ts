import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '鱼去哪呢？',
    en: 'Where did the fish go?',
    tw: '魚去哪了？',
    ja: '魚はどこへ行った？',
    ko: '물고기는 어디 갔을까?',
    de: 'Wo ist der Fisch geblieben?',
  },
  win: {
    zh: '猫：我只是帮它搬家。',
    en: 'The cat was only helping him move.',
    tw: '貓：我只是幫牠搬家。',
    ja: '猫は引っ越しを手伝っていただけ。',
    ko: '고양이는 이사를 도왔을 뿐이다.',
    de: 'Die Katze hat ihm nur beim Umzug geholfen.',
  },
  hint: {
    zh: '有谁今天特别安静？',
    en: 'Somebody is very quiet today.',
    tw: '有誰今天特別安靜？',
    ja: '今日はやけに静かな子がいる。',
    ko: '오늘따라 유난히 조용한 녀석이 있어.',
    de: 'Da ist heute jemand auffallend still.',
  },
} satisfies LevelWords;
