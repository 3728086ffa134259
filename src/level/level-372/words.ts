/*
 * Supplies the level's texts in six languages: the task, the line after a win, the hint, and two
 * remarks under extra keys, thanks and hiss. Because satisfies checks the table against LevelWords
 * without widening its type, an importer can name those extra keys and a misspelt one fails to
 * compile.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '帮小猫剪指甲。',
    en: "Trim the kitten's claws.",
    tw: '幫小貓剪指甲。',
    ja: '子猫の爪を切ってあげて。',
    ko: '새끼 고양이 발톱을 깎아 줘.',
    de: 'Schneide dem Kätzchen die Krallen.',
  },
  win: {
    zh: '付款方式：一条鱼。',
    en: 'Paid in full: one fish.',
    tw: '付款方式：一條魚。',
    ja: 'お代は、魚一匹。',
    ko: '요금은 생선 한 마리.',
    de: 'Bezahlt wird in Fisch.',
  },
  hint: {
    zh: '等爪尖都伸出来，再用刀口一个个碰。',
    en: 'Wait for the claws to come out. Then touch each with the blades.',
    tw: '等爪尖都伸出來，再用刀口一個個碰。',
    ja: 'つめが出てきたら、刃を爪の先に一本ずつ当てて。',
    ko: '발톱이 나오면, 날을 하나하나 갖다 대.',
    de: 'Warte, bis die Krallen draußen sind. Dann an jede die Klinge.',
  },
  thanks: {
    zh: '谢谢喵！',
    en: 'Thanks, meow!',
    tw: '謝謝喵！',
    ja: 'ありがと、ニャ！',
    ko: '고맙다옹!',
    de: 'Danke, miau!',
  },
  hiss: {
    zh: '别碰肉垫！',
    en: 'Hands off the beans!',
    tw: '別碰肉墊！',
    ja: '肉球はダメ！',
    ko: '젤리는 만지지 마!',
    de: 'Pfoten weg von der Pfote!',
  },
} satisfies LevelWords;
