/*
 * Texts for the four tower levels. Prompt and hint are shared, and the id selects the win line.
 */
import type { LevelWords } from '../../language/text';

/**
 * The number four is written into the text of all the levels, so a tower that asks for another
 * count would need its own prompt.
 */
const prompt = {
  zh: '抽走4块积木。',
  en: 'Pull out four blocks.',
  tw: '抽走4塊積木。',
  ja: '積み木を4つ抜こう。',
  ko: '블록 네 개를 빼내 봐.',
  de: 'Zieh vier Klötze heraus.',
};

/**
 * Ordered like the towers: '-650' takes the last entry, 650 - 647 = 3. A line put in between would
 * shift those after it to other levels.
 */
const wins: readonly LevelWords['win'][] = [
  {
    zh: '球表示：我没事，别碰我。',
    en: 'The ball is fine. Please stop breathing on it.',
    tw: '球表示：我沒事，別碰我。',
    ja: 'ボールは無事。息を吹きかけないで。',
    ko: '공은 무사하다. 입김은 사양한다.',
    de: 'Dem Ball geht es gut. Bitte nicht anhauchen.',
  },
  {
    zh: '建筑师看了想改行。',
    en: 'Somewhere an architect has fainted.',
    tw: '建築師看了想改行。',
    ja: 'どこかで建築士が気絶した。',
    ko: '어디선가 건축가가 쓰러졌다.',
    de: 'Irgendwo ist ein Architekt umgefallen.',
  },
  {
    zh: '手比外科医生还稳。',
    en: 'Hands like a surgeon.',
    tw: '手比外科醫生還穩。',
    ja: '外科医なみの手つき。',
    ko: '외과 의사 못지않은 손놀림.',
    de: 'Hände wie ein Chirurg.',
  },
  {
    zh: '牛顿在旁边默默点头。',
    en: 'Gravity says it was a warm-up.',
    tw: '牛頓在旁邊默默點頭。',
    ja: '重力が再戦を申し込んできた。',
    ko: '중력이 재대결을 신청했다.',
    de: 'Die Schwerkraft sagt, das war nur zum Aufwärmen.',
  },
];

/**
 * Serves four different towers, so it names a way of pulling and no particular block.
 */
const hint = {
  zh: '慢慢抽，先抽两边不吃力的。',
  en: 'Slowly, and first those that carry nothing.',
  tw: '慢慢抽，先抽兩邊不吃力的。',
  ja: 'ゆっくりと。何も支えていないものから。',
  ko: '천천히, 아무것도 받치지 않는 것부터.',
  de: 'Langsam, und zuerst die, auf denen nichts lastet.',
};

export default (id: string): LevelWords => ({ prompt, win: wins[-id - 647], hint });
