/*
 * Holds the prompt, the heap's confession, the winning line and the hint in six languages. The
 * confession serves two occasions, a tap on the heap and a refused count, so its wording has to
 * suit both.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '桌上有几本书呢？',
    en: 'How many books are on the table?',
    tw: '桌上有幾本書呢？',
    ja: '机の上に本は何冊？',
    ko: '책상 위에 책이 몇 권?',
    de: 'Wie viele Bücher liegen auf dem Tisch?',
  },
  confession: {
    zh: '轻点，我是三明治！',
    en: "Careful, I'm a sandwich!",
    tw: '輕點，我是三明治！',
    ja: 'やめて、サンドイッチだよ！',
    ko: '살살! 난 샌드위치야!',
    de: 'Vorsicht, ich bin ein Sandwich!',
  },
  win: {
    zh: '他啃过的书，都是能吃的。',
    en: 'He devours every book like that.',
    tw: '他啃過的書，都是能吃的。',
    ja: '本の虫ではなく、ただの食いしん坊。',
    ko: '책벌레가 아니라 먹보였다.',
    de: 'Solche Bücher verschlingt er am liebsten.',
  },
  hint: {
    zh: '别急着数。每一本都看看侧面。',
    en: "Don't count yet. Look at each one from the side.",
    tw: '別急著數。每一本都看看側面。',
    ja: '数える前に、1冊ずつ横から見て。',
    ko: '세기 전에 한 권씩 옆면을 봐.',
    de: 'Noch nicht zählen. Sieh dir jedes von der Seite an.',
  },
} satisfies LevelWords;
