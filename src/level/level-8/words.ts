import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '点击移动',
    en: 'Tap to move the beam. Find four souvenirs.',
    tw: '點擊移動',
    ja: 'タップで光を動かそう。おみやげは四つ。',
    ko: '탭해서 빛을 옮겨. 기념품은 네 개.',
    de: 'Tipp, und der Strahl fliegt hin. Finde vier Andenken.',
  },
  win: {
    zh: '牛奶、鸡蛋、毛衣，还有一个会魔法的。',
    en: 'Milk, eggs, a jumper, and somebody who knows magic.',
    tw: '牛奶、雞蛋、毛衣，還有一個會魔法的。',
    ja: '牛乳、卵、セーター、それに魔法使い。',
    ko: '우유, 달걀, 스웨터, 그리고 마법사 한 명.',
    de: 'Milch, Eier, Pullover und einer, der zaubern kann.',
  },
  hint: {
    zh: '黑暗里有人在眨眼。',
    en: 'Somebody blinks in the dark.',
    tw: '黑暗裡有人在眨眼。',
    ja: '暗やみでだれかがまばたきしている。',
    ko: '어둠 속에서 누가 눈을 깜빡여.',
    de: 'Im Dunkeln blinzelt jemand.',
  },
} satisfies LevelWords;
