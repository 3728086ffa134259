/*
 * Holds the texts of this level in six languages. Besides prompt, win and hint there are denial
 * and admission, whose zh text the prefab puts into the two speech bubbles. The satisfies at the
 * end checks the shape but keeps the exact keys, so words.denial.zh stays typed.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '发现我的真实面貌。',
    en: 'Find out who I really am.',
    tw: '發現我的真面目。',
    ja: '私の正体をあばいて。',
    ko: '내 진짜 모습을 찾아봐.',
    de: 'Finde heraus, wer ich wirklich bin.',
  },
  win: {
    zh: '里面还有拉链吗？下次再说。',
    en: 'Is there another zip? Not today.',
    tw: '裡面還有拉鍊嗎？下次再說。',
    ja: '中にもまだファスナーが？それはまた今度。',
    ko: '안에 지퍼가 또 있냐고? 그건 다음에.',
    de: 'Noch ein Reißverschluss? Ein andermal.',
  },
  hint: {
    zh: '哪只羊的肚子上有拉链？',
    en: 'What kind of sheep has a zip?',
    tw: '哪隻羊的肚子上有拉鍊？',
    ja: 'おなかにファスナーのあるヒツジなんて、いる？',
    ko: '배에 지퍼가 달린 양이 어디 있어?',
    de: 'Welches Schaf hat einen Reißverschluss?',
  },
  denial: {
    zh: '我只是一只羊，真的。',
    en: 'Just a sheep. Honest.',
    tw: '我只是一隻羊，真的。',
    ja: 'ヒツジだよ。ほんと。',
    ko: '그냥 양이야. 진짜로.',
    de: 'Nur ein Schaf.',
  },
  admission: {
    zh: '好吧，是狼。',
    en: 'Fine. A wolf.',
    tw: '好吧，是狼。',
    ja: 'うん、オオカミ。',
    ko: '그래, 늑대 맞아.',
    de: 'Na gut. Ein Wolf.',
  },
} satisfies LevelWords;
