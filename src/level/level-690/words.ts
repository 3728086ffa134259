import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '一笔擦掉，放小鸟出来。',
    en: 'Rub it away in one stroke: free the bird.',
    tw: '一筆擦掉，放小鳥出來。',
    ja: 'ひと筆で消して、鳥を逃がそう。',
    ko: '한 번에 지워서 새를 풀어 줘.',
    de: 'Ein Wisch, ohne abzusetzen: Befrei den Vogel.',
  },
  win: {
    zh: '猫说它本来也没想怎样。',
    en: 'The cat says he only wanted to talk.',
    tw: '貓說牠本來也沒想怎樣。',
    ja: '猫「話がしたかっただけなのに」',
    ko: '고양이는 그냥 얘기만 하려 했단다.',
    de: 'Die Katze sagt, sie wollte nur reden.',
  },
  hint: {
    zh: '手指别抬起来，也别碰猫的绳子。',
    en: "Don't lift your finger. And mind the cat's lead.",
    tw: '手指別抬起來，也別碰貓的繩子。',
    ja: '指を離さずに。猫のひもには気をつけて。',
    ko: '손가락을 떼지 마. 고양이 줄은 건드리지 말고.',
    de: 'Nicht absetzen. Und Vorsicht mit der Leine der Katze.',
  },
} satisfies LevelWords;
