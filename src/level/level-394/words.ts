/*
 * Gives this level its own prompt and win line but borrows the hint from the frisking component's
 * oneGlass texts, so a change there shows up here as well.
 */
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
    zh: '剩下的都合格。可惜什么也没剩。',
    en: 'The rest may fly. There is no rest.',
    tw: '剩下的都合格。可惜什麼也沒剩。',
    ja: '残りは持ちこみOK。何も残っていないけど。',
    ko: '나머지는 통과. 나머지가 없지만.',
    de: 'Der Rest darf mit. Es gibt keinen Rest.',
  },
  hint: friskingWords.oneGlass.hint,
} satisfies LevelWords;
