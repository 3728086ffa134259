/*
 * Holds all texts of this level itself, without shared ones. The hint speaks of tilting, but
 * dragging works too, because the rule just measures how far the left cloud has moved from its
 * place.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '太阳在躲什么？',
    en: 'What is the sun hiding?',
    tw: '太陽在躲什麼？',
    ja: '太陽は何をかくしている？',
    ko: '해님은 뭘 숨기고 있을까?',
    de: 'Was versteckt die Sonne?',
  },
  win: {
    zh: '早上别看我！',
    en: 'No pictures before breakfast!',
    tw: '早上別看我！',
    ja: '朝の支度中は見ないで！',
    ko: '아침 준비 중엔 보지 마!',
    de: 'Vor dem Frühstück bitte keine Fotos!',
  },
  hint: {
    zh: '把手机歪一歪，云就滑走了。',
    en: 'Tilt your phone, and the clouds slide away.',
    tw: '把手機歪一歪，雲就滑走了。',
    ja: 'スマホをかたむけると、雲がすべっていく。',
    ko: '휴대폰을 기울이면 구름이 미끄러져.',
    de: 'Halt das Handy schräg, dann rutschen die Wolken weg.',
  },
} satisfies LevelWords;
