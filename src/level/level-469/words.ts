/*
 * Supplies question, winning line and hint in six languages. The winning line mentions the hidden
 * ones, two of them in several languages, and so has to fit the number of soldiers under the box;
 * the hint leads to the carton by its eyes.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '一共有多少个士兵？',
    en: 'How many soldiers are there?',
    tw: '一共有多少個士兵？',
    ja: '兵隊は全部で何人？',
    ko: '병정은 모두 몇 명일까?',
    de: 'Wie viele Soldaten sind es?',
  },
  win: {
    zh: '全员到齐，包括躲猫猫的。',
    en: 'All present. Even the two playing hide-and-seek.',
    tw: '全員到齊，包括躲貓貓的。',
    ja: '全員集合。かくれんぼ中の二人も。',
    ko: '전원 집합. 숨바꼭질하던 둘까지.',
    de: 'Alle angetreten. Auch die zwei vom Versteckspiel.',
  },
  hint: {
    zh: '数人不能靠猜，尤其是纸箱里的。',
    en: 'That carton has eyes. Whose are they?',
    tw: '數人不能靠猜，尤其是紙箱裡的。',
    ja: 'あの箱には目がある。だれの目だろう？',
    ko: '상자에 눈이 달렸어. 누구 눈일까?',
    de: 'Der Karton hat Augen. Wem gehören die?',
  },
} satisfies LevelWords;
