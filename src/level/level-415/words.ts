/*
 * Gives the frog level its task, its closing line and its hint in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * `satisfies` checks the object against `LevelWords` but keeps its own narrower type for whoever
 * imports it. A new language has to be added to all three groups.
 */
export default {
  prompt: {
    zh: '让青蛙先生和青蛙女士接吻。',
    en: 'Get the two frogs to kiss.',
    tw: '讓青蛙先生和青蛙女士接吻。',
    ja: 'カエルくんとカエルさんをキスさせて。',
    ko: '개구리 신사와 개구리 숙녀를 뽀뽀시켜 줘.',
    de: 'Bring Herrn und Frau Frosch dazu, sich zu küssen.',
  },
  win: {
    zh: '蟋蟀：你们忙，我先走了。',
    en: "The cricket says: don't mind me.",
    tw: '蟋蟀：你們忙，我先走了。',
    ja: 'コオロギ「どうぞごゆっくり」',
    ko: '귀뚜라미: 전 신경 쓰지 마세요.',
    de: 'Die Grille sagt: Lasst euch nicht stören.',
  },
  hint: {
    zh: '把蚂蚱拖到铃铛线的正中间。',
    en: 'Carry the grasshopper to the bells, right in the middle.',
    tw: '把蚱蜢拖到鈴鐺線的正中間。',
    ja: 'バッタを、鈴のひもの真ん中まで運ぼう。',
    ko: '메뚜기를 방울 줄 한가운데로 옮겨.',
    de: 'Bring die Heuschrecke zu den Glöckchen, genau in die Mitte.',
  },
} satisfies LevelWords;
