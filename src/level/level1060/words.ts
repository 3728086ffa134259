import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '帮助茄子生宝宝',
    en: 'Help the aubergine have her baby.',
    tw: '幫助茄子生寶寶',
    ja: 'ナスの出産を手伝って。',
    ko: '가지의 출산을 도와줘.',
    de: 'Hilf der Aubergine, ihr Baby zu bekommen.',
  },
  win: {
    zh: '母子平安，都很紫。',
    en: 'Mother and child are well, and very purple.',
    tw: '母子平安，都很紫。',
    ja: '母子ともに元気な紫色。',
    ko: '엄마도 아기도 건강한 보라색.',
    de: 'Mutter und Kind sind wohlauf und sehr lila.',
  },
  hint: {
    zh: '沿着线拉开，把宝宝抱进摇篮，再拉上。',
    en: 'Open along the line, lay the baby into its cradle, then close up.',
    tw: '沿著線拉開，把寶寶抱進搖籃，再拉上。',
    ja: '線に沿って開け、赤ちゃんをゆりかごへ。最後に閉じる。',
    ko: '선을 따라 열고, 아기를 요람에 눕힌 뒤 닫아.',
    de: 'Öffne entlang der Linie, leg das Baby in die Wiege und schließ wieder.',
  },
} satisfies LevelWords;
