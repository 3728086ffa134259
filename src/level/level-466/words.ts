import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '谁是吸血鬼？',
    en: 'Who is the vampire?',
    tw: '誰是吸血鬼？',
    ja: '吸血鬼はだれ？',
    ko: '누가 흡혈귀일까?',
    de: 'Wer ist der Vampir?',
  },
  win: {
    zh: '她才三百岁，还是个孩子。',
    en: 'She is only three hundred. Just a child.',
    tw: '她才三百歲，還是個孩子。',
    ja: 'まだ三百歳。ほんの子ども。',
    ko: '겨우 삼백 살. 아직 어린애다.',
    de: 'Sie ist erst dreihundert. Fast noch ein Kind.',
  },
  hint: {
    zh: '锅里炖的东西，有人最怕闻。',
    en: "Something smells. Somebody won't like it.",
    tw: '鍋裡燉的東西，有人最怕聞。',
    ja: 'なべの中身のにおいが、苦手な人がいる。',
    ko: '냄비 속 냄새를 질색하는 이가 있어.',
    de: 'Da riecht etwas. Einem hier wird das nicht schmecken.',
  },
} satisfies LevelWords;
