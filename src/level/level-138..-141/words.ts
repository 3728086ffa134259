/*
 * Puts together the texts of four memory levels: one prompt and one hint for all, and a win line
 * looked up by id. The lines are keyed, so unlike a list their order doesn't matter.
 */
import type { LevelWords } from '../../language/text';

/**
 * It has no `win`, so it is not complete `LevelWords` until the export adds one.
 */
const shared = {
  prompt: {
    zh: '找到相同的并完成配对',
    en: 'Find the same ones and pair them up!',
    tw: '找到相同的並完成配對',
    ja: '同じものを見つけて、ペアにしよう！',
    ko: '같은 그림을 찾아 짝을 맞춰!',
    de: 'Finde alle gleichen Bilder und bilde Paare!',
  },
  hint: {
    zh: '翻过的牌别忘了在哪。',
    en: 'Remember what you have already seen.',
    tw: '翻過的牌別忘了在哪。',
    ja: 'めくったカードの場所を覚えておこう。',
    ko: '뒤집어 본 카드의 자리를 기억해.',
    de: 'Merk dir, was wo lag.',
  },
};

/** What is said when a board is cleared. */
const wins: Record<string, LevelWords['win']> = {
  '-138': {
    zh: '狐狸问：奶酪归谁？',
    en: 'The fox asks who gets the cheese.',
    tw: '狐狸問：起司歸誰？',
    ja: 'キツネが聞く。チーズはだれの？',
    ko: '여우가 묻는다. 치즈는 누구 거?',
    de: 'Der Fuchs fragt, wer den Käse bekommt.',
  },
  '-139': {
    zh: '沙拉里混进了一只瓢虫。',
    en: 'One of them should not go into the salad.',
    tw: '沙拉裡混進了一隻瓢蟲。',
    ja: 'サラダに入れちゃいけないのが一ぴき。',
    ko: '하나는 샐러드에 넣으면 안 돼.',
    de: 'Eins davon gehört nicht in den Salat.',
  },
  '-140': {
    zh: '毛毛虫和蝴蝶其实早就认识。',
    en: 'The caterpillar and the butterfly have met before.',
    tw: '毛毛蟲和蝴蝶其實早就認識。',
    ja: '毛虫とチョウは、じつは昔からの知り合い。',
    ko: '애벌레와 나비는 사실 아는 사이.',
    de: 'Raupe und Schmetterling kennen sich von früher.',
  },
  '-141': {
    zh: '连外星人都有伴了。',
    en: 'Even the alien has company now.',
    tw: '連外星人都有伴了。',
    ja: '宇宙人にも相棒ができた。',
    ko: '외계인도 짝이 생겼다.',
    de: 'Sogar der Außerirdische hat jetzt Gesellschaft.',
  },
};

/**
 * The id is used as it stands, with its minus: '-140' finds the line about the caterpillar. An id
 * without an entry would get `win: undefined`, so a new board needs a line here as well.
 */
export default (id: string): LevelWords => ({ ...shared, win: wins[id] });
