import looseThreadWords from '../../component/loose-thread/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: looseThreadWords.unseen,
  win: {
    zh: '这条围巾，奶奶织了十一年。',
    en: 'It took her gran eleven years to knit.',
    tw: '這條圍巾，奶奶織了十一年。',
    ja: 'おばあちゃんが11年かけて編んだマフラー。',
    ko: '할머니가 11년 동안 뜬 목도리였다.',
    de: 'Ihre Oma hat elf Jahre daran gestrickt.',
  },
  hint: {
    zh: '按住就扯，她回头之前松手。',
    en: 'Hold to pull. Let go before she turns round.',
    tw: '按住就扯，她回頭之前鬆手。',
    ja: '押している間だけ引く。振り向く前に離そう。',
    ko: '누르면 당겨져. 돌아보기 전에 손을 떼.',
    de: 'Halten zieht. Loslassen, bevor sie sich umdreht.',
  },
} satisfies LevelWords;
