import parlourWords from '../../component/beauty-parlour/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: parlourWords.makeUp,
  win: {
    zh: '化了一小时，就为了看起来没化妆。',
    en: 'One hour of work for the natural look.',
    tw: '化了一小時，就為了看起來沒化妝。',
    ja: '一時間かけて、ナチュラルメイク。',
    ko: '한 시간 걸려 완성한, 안 한 듯한 화장.',
    de: 'Eine Stunde Arbeit für den natürlichen Look.',
  },
  hint: {
    zh: '虚线告诉你涂哪里。腮红要涂满，别留空。',
    en: 'The dashes show where. Leave no gaps in the blush.',
    tw: '虛線告訴你塗哪裡。腮紅要塗滿，別留空。',
    ja: '点線のところに塗って。チークは塗り残しなしで。',
    ko: '점선 안을 칠해 봐. 볼은 빈틈없이.',
    de: 'Die Striche zeigen, wohin. Beim Rouge keine Lücken lassen.',
  },
} satisfies LevelWords;
