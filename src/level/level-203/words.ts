/*
 * Holds the prompt, win message and hint of the fireball level in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint gives away two rules of the level, that lines burn and that water puts the fire out,
 * the second without naming water.
 */
export default {
  prompt: {
    zh: '阻止爆炸。',
    en: 'Stop the explosion.',
    tw: '阻止爆炸。',
    ja: '爆発を止めて。',
    ko: '폭발을 막아 줘.',
    de: 'Verhindere die Explosion.',
  },
  win: {
    zh: '烟花留到过年再放。',
    en: 'The fireworks can wait for New Year.',
    tw: '煙火留到過年再放。',
    ja: '花火は大みそかまでおあずけ。',
    ko: '폭죽은 설날까지 아껴 두자.',
    de: 'Das Feuerwerk wartet bis Silvester.',
  },
  hint: {
    zh: '线会被烧断。火怕什么，就让它掉进去。',
    en: 'Lines burn. Let the fire fall into what it fears.',
    tw: '線會被燒斷。火怕什麼，就讓它掉進去。',
    ja: '線は燃えてしまう。火が苦手なものの中へ落とそう。',
    ko: '선은 타 버려. 불이 무서워하는 곳에 빠뜨려 봐.',
    de: 'Linien verbrennen. Lass das Feuer in das fallen, wovor es sich fürchtet.',
  },
} satisfies LevelWords;
