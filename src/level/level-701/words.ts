/*
 * Asks, hints and answers in six languages. The prompt leaves open what is hidden, the hint turns
 * the eye to the cloth that must be rubbed away, and the win line has the mother ask to keep him.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '一笔擦掉，他瞒着妈妈什么？',
    en: 'Rub it away in one stroke: what is he hiding from his mum?',
    tw: '一筆擦掉，他瞞著媽媽什麼？',
    ja: 'ひと筆で消して。ママに何をかくしている？',
    ko: '한 번에 지워 줘. 엄마 몰래 뭘 숨겼을까?',
    de: 'Ein Wisch, ohne abzusetzen: Was versteckt er vor seiner Mama?',
  },
  win: {
    zh: '妈妈说：能留下吗？',
    en: '"Can we keep him?" asks Mum.',
    tw: '媽媽說：能留下嗎？',
    ja: '「飼ってもいい？」とママが聞く。',
    ko: '"키워도 돼?" 엄마가 물었다.',
    de: '„Dürfen wir ihn behalten?“, fragt Mama.',
  },
  hint: {
    zh: '他为什么抓着那块布不放？',
    en: "Why won't he let go of that blanket?",
    tw: '他為什麼抓著那塊布不放？',
    ja: 'どうして布をはなさないの？',
    ko: '왜 담요를 꼭 잡고 있을까?',
    de: 'Warum lässt er die Decke nicht los?',
  },
} satisfies LevelWords;
