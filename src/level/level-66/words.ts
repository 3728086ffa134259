/*
 * Texts of the beach search in six languages. The hint doubts three of the five disguises and
 * leaves out parasol and crab. The win line counts four things to eat and the pencil for writing.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '找到隐藏物品。',
    en: 'Find the hidden things.',
    tw: '找到隱藏物品。',
    ja: '隠れているものを見つけよう。',
    ko: '숨은 물건을 찾아 줘.',
    de: 'Finde die versteckten Sachen.',
  },
  win: {
    zh: '四样能吃，一样能写明信片。',
    en: 'Four for breakfast, one for the postcards.',
    tw: '四樣能吃，一樣能寫明信片。',
    ja: '四つは朝ごはん、一つは絵はがき用。',
    ko: '넷은 아침 식사, 하나는 엽서 쓸 때.',
    de: 'Vier fürs Frühstück, einer für die Postkarten.',
  },
  hint: {
    zh: '太阳、小船、灯塔……真的是吗？',
    en: 'Sun, boat, lighthouse... really?',
    tw: '太陽、小船、燈塔……真的是嗎？',
    ja: '太陽、ボート、灯台…本当にそうかな？',
    ko: '해, 배, 등대…… 정말 그럴까?',
    de: 'Sonne, Boot, Leuchtturm ... wirklich?',
  },
} satisfies LevelWords;
