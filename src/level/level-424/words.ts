/*
 * Holds the texts of the level in six languages: the question, the line after the win, the hint,
 * and two phrases that the scene itself shows, `proud` in a speech bubble and `cry` on the shout.
 */
import type { LevelWords } from '../../language/text';

/**
 * `satisfies` checks the texts but keeps their exact keys, so the prefab can read `words.proud.zh`
 * and `words.cry.zh` directly.
 */
export default {
  prompt: {
    zh: '怎么赶走歹徒？',
    en: 'How can she get rid of the crook?',
    tw: '怎麼趕走歹徒？',
    ja: '悪者を追いはらうには？',
    ko: '악당을 쫓아내려면?',
    de: 'Wie wird sie den Gauner los?',
  },
  win: {
    zh: '黑带三段，孙子两个。',
    en: 'Black belt, third dan. And two grandchildren.',
    tw: '黑帶三段，孫子兩個。',
    ja: '黒帯三段、孫ふたり。',
    ko: '검은 띠 3단, 손주 둘.',
    de: 'Schwarzer Gürtel, dritter Dan, zwei Enkel.',
  },
  hint: {
    zh: '穿这么厚，施展不开啊。',
    en: 'That coat is rather tight for kicking.',
    tw: '穿這麼厚，施展不開啊。',
    ja: 'そんなに着こんでいたら、動けない。',
    ko: '외투가 너무 두꺼워 발차기가 안 돼.',
    de: 'In so einem Mantel tritt es sich schlecht.',
  },
  proud: {
    zh: '不用，我自己来。',
    en: "I'll do it myself.",
    tw: '不用，我自己來。',
    ja: '自分でやるよ。',
    ko: '내가 직접 하마.',
    de: 'Das mach ich selbst.',
  },
  cry: { zh: '嘿哈！', en: 'Hiyah!', tw: '嘿哈！', ja: 'とりゃー！', ko: '이얍!', de: 'Hajaa!' },
} satisfies LevelWords;
