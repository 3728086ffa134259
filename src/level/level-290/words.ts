/*
 * Provides the texts of the first make-up level: a shared prompt, and a win line and hint of its
 * own.
 */
import parlourWords from '../../component/beauty-parlour/words';
import type { LevelWords } from '../../language/text';

/**
 * The hint speaks of tools in general and names none, so it stays true if their order or number
 * changes.
 */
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
    zh: '拿起工具，把虚线里涂满。涂够了，下一样就来。',
    en: 'Fill what the dashes show with the tool at hand. Once it is enough, the next one comes.',
    tw: '拿起工具，把虛線裡塗滿。塗夠了，下一樣就來。',
    ja: '出てきた道具で、点線の中を塗りつぶそう。足りれば、次の道具が来る。',
    ko: '나온 도구로 점선 안을 꽉 채워. 충분하면 다음 도구가 와.',
    de: 'Füll mit dem Werkzeug aus, was die Striche zeigen. Ist es genug, kommt das nächste.',
  },
} satisfies LevelWords;
