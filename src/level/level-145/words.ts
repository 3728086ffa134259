import cardSortingWords from '../../component/card-sorting/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: cardSortingWords.prompt,
  win: {
    zh: '企鹅已提出申诉。',
    en: 'The penguin has lodged a complaint.',
    tw: '企鵝已提出申訴。',
    ja: 'ペンギンは判定に不服だそうです。',
    ko: '펭귄이 이의를 제기했습니다.',
    de: 'Der Pinguin hat Beschwerde eingelegt.',
  },
  hint: {
    zh: '有翅膀，不等于有飞行执照。',
    en: "Having wings doesn't mean having a pilot's licence.",
    tw: '有翅膀，不等於有飛行執照。',
    ja: '羽があっても、免許があるとは限らない。',
    ko: '날개가 있다고 다 면허가 있는 건 아니야.',
    de: 'Wer Flügel hat, hat noch keinen Flugschein.',
  },
  flies: {
    zh: '会飞',
    en: 'Flies',
    tw: '會飛',
    ja: '飛べる',
    ko: '난다',
    de: 'Fliegt',
  },
  stays: {
    zh: '不会飞',
    en: "Doesn't fly",
    tw: '不會飛',
    ja: '飛べない',
    ko: '못 난다',
    de: 'Fliegt nicht',
  },
} satisfies LevelWords;
