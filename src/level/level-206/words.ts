/*
 * Holds the usual texts and, beyond them, the three clues, which the rules show one after another.
 */
import type { LevelWords } from '../../language/text';

/**
 * Each clue describes one option by its place in the prefab's lists: hair 2 is short and yellow,
 * eyes 2 are big with a scar, mouth 0 is small under big nostrils. Rewording a clue can make
 * another option right. The rules read the Chinese text, so the clues must stay reachable by name,
 * which satisfies allows.
 */
export default {
  prompt: {
    zh: '制作嫌疑人画像。',
    en: "Piece the suspect's face together.",
    tw: '製作嫌疑人畫像。',
    ja: '似顔絵を完成させて。',
    ko: '용의자 몽타주를 만들어 봐.',
    de: 'Bau das Phantombild.',
  },
  win: {
    zh: '画得真像，他妈妈都报警了。',
    en: 'So lifelike, his own mother called it in.',
    tw: '畫得真像，他媽媽都報警了。',
    ja: '似すぎて、お母さんから通報が。',
    ko: '너무 닮아서 엄마가 신고했대.',
    de: 'So gut getroffen, dass seine Mutter anrief.',
  },
  hint: {
    zh: '线索里每个字都算数。',
    en: 'Every word of the clue counts.',
    tw: '線索裡每個字都算數。',
    ja: '手がかりは一言も見のがすな。',
    ko: '단서는 한마디도 놓치지 마.',
    de: 'Beim Hinweis zählt jedes Wort.',
  },
  hair: {
    zh: '线索：嫌疑人是黄色短发。',
    en: 'Clue: short yellow hair.',
    tw: '線索：嫌疑人是黃色短髮。',
    ja: '手がかり：黄色いショートヘア。',
    ko: '단서: 노란 짧은 머리.',
    de: 'Hinweis: kurzes gelbes Haar.',
  },
  eyes: {
    zh: '线索：嫌疑人的眼睛很大，还有伤疤。',
    en: 'Clue: big eyes, and a scar.',
    tw: '線索：嫌疑人的眼睛很大，還有傷疤。',
    ja: '手がかり：大きな目と、傷あと。',
    ko: '단서: 큰 눈, 그리고 흉터.',
    de: 'Hinweis: große Augen und eine Narbe.',
  },
  mouth: {
    zh: '线索：嫌疑人嘴巴很小但鼻孔很大。',
    en: 'Clue: a small mouth, but big nostrils.',
    tw: '線索：嫌疑人嘴巴很小但鼻孔很大。',
    ja: '手がかり：口は小さいが、鼻の穴は大きい。',
    ko: '단서: 작은 입, 그리고 큰 콧구멍.',
    de: 'Hinweis: kleiner Mund, große Nasenlöcher.',
  },
} satisfies LevelWords;
