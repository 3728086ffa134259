/*
 * Holds the question, the line after winning and the hint in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * `satisfies` checks the texts against LevelWords but keeps their own, narrower type. The hint
 * speaks of chalk and leaves the sponge to the winning line.
 */
export default {
  prompt: {
    zh: '击败恶龙！',
    en: 'Defeat the dragon!',
    tw: '擊敗惡龍！',
    ja: 'ドラゴンを倒せ！',
    ko: '용을 물리쳐 줘!',
    de: 'Besiege den Drachen!',
  },
  win: {
    zh: '笔比剑强，海绵比笔强。',
    en: 'Mightier than the sword: the pen. Mightier still: the sponge.',
    tw: '筆比劍強，海綿比筆強。',
    ja: 'ペンは剣より強し。スポンジはもっと強し。',
    ko: '펜은 칼보다 강하고, 스펀지는 펜보다 강하다.',
    de: 'Die Feder ist stärker als das Schwert. Der Schwamm erst recht.',
  },
  hint: {
    zh: '再凶的龙，也是粉笔画的。',
    en: 'However fierce, it is made of chalk.',
    tw: '再凶的龍，也是粉筆畫的。',
    ja: 'どんなに強くても、チョークで描いた竜だ。',
    ko: '아무리 사나워도 분필로 그린 용이야.',
    de: 'So wild er auch ist: Er ist aus Kreide.',
  },
} satisfies LevelWords;
