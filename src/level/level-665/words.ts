/*
 * Shared odd-one-out texts, with a win line that takes the second hump for extra luggage.
 */
import oddOneOutWords from '../../component/odd-one-out/words';
import type { LevelWords } from '../../language/text';

export default {
  ...oddOneOutWords,
  win: {
    zh: '它多背了一个包。',
    en: 'It packed for two.',
    tw: '牠多背了一個包。',
    ja: '荷物が一つ多い。',
    ko: '짐이 하나 더 있네.',
    de: 'Es hat doppelt gepackt.',
  },
} satisfies LevelWords;
