/*
 * Puts together the texts of the three mouse hunts. What they have in common comes from the shared
 * component, and the words for the win are looked up by level id.
 */
import pursuitWords from '../../component/pursuit/words';
import type { LevelWords } from '../../language/text';

/** What is said after each catch. */
const wins: Record<string, LevelWords['win']> = {
  '-687': {
    zh: '井盖都好好的，只是多了爪印。',
    en: 'The lids are fine. Just a few paw prints.',
    tw: '井蓋都好好的，只是多了爪印。',
    ja: 'マンホールは無事。足あとが増えただけ。',
    ko: '맨홀은 멀쩡해. 발자국만 좀 생겼어.',
    de: 'Die Deckel sind heil. Nur voller Pfoten.',
  },
  '-688': {
    zh: '两位都借到了书。',
    en: 'Both went home with a book.',
    tw: '兩位都借到了書。',
    ja: '二ひきとも本を借りて帰った。',
    ko: '둘 다 책을 빌려 갔다.',
    de: 'Beide haben sich ein Buch ausgeliehen.',
  },
  '-689': {
    zh: '野餐吃完了，谁也没留一口。',
    en: 'The picnic is gone. Nobody saw a thing.',
    tw: '野餐吃完了，誰也沒留一口。',
    ja: 'ピクニックは完食。だれも見ていない。',
    ko: '소풍 도시락이 사라졌다. 본 사람은 없다.',
    de: 'Das Picknick ist weg. Keiner war es.',
  },
};

/**
 * The win stands after the spread, so it replaces any shared one. The id must be one of the keys
 * above, minus sign included, or the win is undefined.
 */
export default (id: string): LevelWords => ({ ...pursuitWords, win: wins[id] });
