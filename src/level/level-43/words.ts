/*
 * Takes its prompt from the words shared by the colouring levels and adds only a win line and a
 * hint of its own, both about animals that are grey anyway.
 */
import coloringWords from '../../component/coloring/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: coloringWords.prompt,
  win: {
    zh: '大象说：我没褪色，我就长这样。',
    en: "The elephant hasn't faded. That's just the elephant.",
    tw: '大象說：我沒褪色，我就長這樣。',
    ja: 'ゾウ「色あせてません。もともとこうです」',
    ko: '코끼리는 바랜 게 아니다. 원래 그렇다.',
    de: 'Der Elefant ist nicht verblasst. Der sieht so aus.',
  },
  hint: {
    zh: '玻璃不够？想想谁本来就是灰的。',
    en: 'Not enough glass? Some of them are grey all day long.',
    tw: '玻璃不夠？想想誰本來就是灰的。',
    ja: 'ガラスが足りない？もともと灰色なのはだれだろう。',
    ko: '유리가 모자라다고? 원래 회색인 친구도 있어.',
    de: 'Zu wenig Glas? Manche sind den ganzen Tag grau.',
  },
} satisfies LevelWords;
