/*
 * Holds what the player reads in six languages: the task, the line after winning and the hint. The
 * hint gives away that furniture is in the way, yet leaves open that the loved one is a socket.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '帮他找到真爱。',
    en: 'Help him find true love.',
    tw: '幫他找到真愛。',
    ja: '彼の運命の相手を見つけよう。',
    ko: '그의 진정한 짝을 찾아 줘.',
    de: 'Hilf ihm, die wahre Liebe zu finden.',
  },
  win: {
    zh: '一见面，就来电。',
    en: 'Sparks flew at first sight.',
    tw: '一見面，就來電。',
    ja: '会った瞬間、ビビッときた。',
    ko: '보자마자 찌릿했다.',
    de: 'Es hat sofort gefunkt.',
  },
  hint: {
    zh: '对的人，有时候只是被家具挡住了。',
    en: 'Sometimes the right one is just hidden by the furniture.',
    tw: '對的人，有時候只是被家具擋住了。',
    ja: '運命の相手は、家具のかげにいるのかも。',
    ko: '인연은 가끔 가구에 가려져 있어.',
    de: 'Manchmal steht der Liebe nur ein Möbelstück im Weg.',
  },
} satisfies LevelWords;
