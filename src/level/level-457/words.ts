/*
 * Holds the question, the closing line and the hint of the fish level in six languages. The hint
 * points to the silent one rather than to the bowl, and satisfies has the compiler check the
 * shape.
 */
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
    zh: '猫：免费搬家，随叫随到。',
    en: 'The cat now offers free removals.',
    tw: '貓：免費搬家，隨傳隨到。',
    ja: '猫「引っ越し、無料で承ります」',
    ko: '고양이: 무료 이사 서비스입니다.',
    de: 'Die Katze macht jetzt Umzüge. Gratis.',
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
