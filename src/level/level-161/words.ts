/*
 * Holds the texts of the television level in six languages, in the shape that `LevelWords` asks
 * for.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint leads away from zapping: no channel has matching faces for both viewers, and only the
 * disc brings the film.
 */
export default {
  prompt: {
    zh: '找个他们俩都爱看的节目。',
    en: 'Find a show that they both like.',
    tw: '找個他們倆都愛看的節目。',
    ja: '二人とも好きな番組を探して。',
    ko: '둘 다 좋아하는 프로그램을 찾아 줘.',
    de: 'Finde eine Sendung, die beide mögen.',
  },
  win: {
    zh: '主演就站在电视机前。',
    en: 'The star of the film is standing right there.',
    tw: '主演就站在電視機前。',
    ja: '主演は、テレビの前に立っている。',
    ko: '주인공은 바로 텔레비전 앞에 서 있다.',
    de: 'Der Hauptdarsteller steht vor dem Fernseher.',
  },
  hint: {
    zh: '电视台没有，家里有。',
    en: "It isn't on any channel. It's on the shelf.",
    tw: '電視台沒有，家裡有。',
    ja: 'テレビ局にはない。家にある。',
    ko: '방송국에는 없고 집에는 있어.',
    de: 'Kein Sender hat sie. Das Regal schon.',
  },
} satisfies LevelWords;
