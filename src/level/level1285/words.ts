/*
 * Holds the texts of the insole level in six languages. The joke needs its numbers to agree: the
 * boy claims 180 cm, the tag says 20 cm, and so 160 cm are his own.
 */
import type { LevelWords } from '../../language/text';

/**
 * With satisfies the object keeps its exact keys, so a misspelt words.claim in the prefab doesn't
 * compile. The prefab reads the zh texts of claim, truth and insoles.
 */
export default {
  prompt: {
    zh: '小明为啥这么高了？',
    en: 'How did Ming grow so tall?',
    tw: '小明為什麼這麼高了？',
    ja: 'ミンくんはなぜ急に背がのびた？',
    ko: '밍이는 왜 이렇게 컸을까?',
    de: 'Warum ist Ming auf einmal so groß?',
  },
  win: {
    zh: '脱了鞋，又是好朋友。',
    en: 'Without them they see eye to eye again.',
    tw: '脫了鞋，又是好朋友。',
    ja: 'ぬげば、また同じ目の高さ。',
    ko: '벗으니 다시 눈높이가 맞네.',
    de: 'Ohne sind sie wieder auf Augenhöhe.',
  },
  hint: {
    zh: '个子是从下面长出来的。',
    en: 'Look where he has grown: at the bottom.',
    tw: '個子是從下面長出來的。',
    ja: 'のびたのは、いちばん下。',
    ko: '자란 곳은 맨 아래야.',
    de: 'Gewachsen ist er ganz unten.',
  },
  claim: {
    zh: '我身高一米八！',
    en: 'I am 1.80 metres tall!',
    tw: '我身高一百八十公分！',
    ja: '身長180センチ！',
    ko: '내 키는 180센티!',
    de: 'Ich bin 1,80 groß!',
  },
  truth: {
    zh: '算上增高鞋垫的！',
    en: 'With insoles, that is!',
    tw: '算上增高鞋墊的！',
    ja: '中敷き入りで！',
    ko: '깔창까지 합쳐서!',
    de: 'Mit Einlagen, versteht sich!',
  },
  insoles: {
    zh: '增高鞋垫 （20cm）',
    en: 'Insoles (20 cm)',
    tw: '增高鞋墊 （20cm）',
    ja: '厚い中敷き（20cm）',
    ko: '키높이 깔창 (20cm)',
    de: 'Einlagen (20 cm)',
  },
} satisfies LevelWords & Record<string, unknown>;
