import cardSortingWords from '../../component/card-sorting/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: cardSortingWords.prompt,
  win: {
    zh: '霸王龙出生时也戴着蛋壳帽。',
    en: 'Even T. rex started out in a silly hat.',
    tw: '暴龍出生時也戴著蛋殼帽。',
    ja: 'ティラノも最初は、卵のからをかぶっていた。',
    ko: '티라노도 처음엔 껍데기 모자를 썼다.',
    de: 'Auch ein T. rex fing mit Eierschale auf dem Kopf an.',
  },
  hint: {
    zh: '会游的不一定是鱼，会飞的不一定是鸟。',
    en: 'Not all that swims is a fish. Not all that flies is a bird.',
    tw: '會游的不一定是魚，會飛的不一定是鳥。',
    ja: '泳ぐから魚、とは限らない。飛ぶから鳥、とも限らない。',
    ko: '헤엄친다고 다 물고기는 아니고, 난다고 다 새는 아니야.',
    de: 'Nicht alles, was schwimmt, ist ein Fisch.',
  },
  hatched: {
    zh: '蛋里来的',
    en: 'From an egg',
    tw: '蛋裡來的',
    ja: 'たまご生まれ',
    ko: '알에서 나왔다',
    de: 'Aus dem Ei',
  },
  nursed: {
    zh: '喝奶长大',
    en: 'Raised on milk',
    tw: '喝奶長大',
    ja: 'ミルク育ち',
    ko: '젖 먹고 컸다',
    de: 'Mit Milch groß',
  },
} satisfies LevelWords;
