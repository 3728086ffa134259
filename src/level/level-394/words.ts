import friskingWords from '../../component/frisking/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '找出身上危险物品。',
    en: 'Baggage check! Find all that is dangerous.',
    tw: '找出身上危險物品。',
    ja: '手荷物検査！危ない物を見つけて。',
    ko: '짐 검사! 위험한 물건을 찾아.',
    de: 'Gepäckkontrolle! Finde, was gefährlich ist.',
  },
  win: {
    zh: '牙膏可以留下。',
    en: 'The toothpaste may stay.',
    tw: '牙膏可以留下。',
    ja: '歯みがき粉は持っていってよし。',
    ko: '치약은 가져가도 돼요.',
    de: 'Die Zahnpasta darf bleiben.',
  },
  hint: friskingWords.oneGlass.hint,
} satisfies LevelWords;
