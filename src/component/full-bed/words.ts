/** What every bed asks and hints. */
export default {
  prompt: {
    zh: '和猫咪狗狗一起睡。',
    en: 'Everybody into bed!',
    tw: '和貓咪狗狗一起睡。',
    ja: '犬や猫といっしょに寝よう。',
    ko: '고양이랑 강아지랑 같이 자.',
    de: 'Alle wollen mit ins Bett.',
  },
  hint: {
    zh: '长长的先躺好。',
    en: 'Begin with the long ones.',
    tw: '長長的先躺好。',
    ja: '長い子から寝かせよう。',
    ko: '긴 녀석부터 눕혀.',
    de: 'Fang mit den langen an.',
  },
};
