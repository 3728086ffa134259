/*
 * Holds the texts of the level in six languages: task, win and hint. The hint sends the player
 * away from the couple, whose taps count as wrong, and to the bow, without naming the sausage.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '调皮的丘比特！',
    en: 'Cupid is up to something!',
    tw: '調皮的丘比特！',
    ja: 'いたずらなキューピッド！',
    ko: '장난꾸러기 큐피드!',
    de: 'Amor führt was im Schilde!',
  },
  win: {
    zh: '有人爱的是香肠。',
    en: 'True love: a dog and his sausage.',
    tw: '有人愛的是香腸。',
    ja: '犬とソーセージ、これぞ真実の愛。',
    ko: '강아지와 소시지, 진정한 사랑.',
    de: 'Wahre Liebe: ein Hund und seine Wurst.',
  },
  hint: {
    zh: '他们俩不用管，弓已经拉满了。',
    en: 'Leave the couple alone. The bow is already drawn.',
    tw: '他們倆不用管，弓已經拉滿了。',
    ja: 'ふたりはほうっておこう。弓はもう引いてある。',
    ko: '두 사람은 놔둬. 활은 이미 당겨져 있어.',
    de: 'Lass die beiden. Der Bogen ist schon gespannt.',
  },
} satisfies LevelWords;
