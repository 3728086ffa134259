/*
 * Holds the question, the closing line and the hint of the wolf's level in six languages. The hint
 * asks what he came for, which leads to the meat and away from the weapons.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '赶走凶恶的狼。',
    en: 'Get rid of the fierce wolf.',
    tw: '趕走兇惡的狼。',
    ja: 'こわいオオカミを追いはらえ。',
    ko: '사나운 늑대를 쫓아내.',
    de: 'Werd den bösen Wolf los.',
  },
  win: {
    zh: '不是赶走的，是请走的。',
    en: 'Not chased away. Invited elsewhere.',
    tw: '不是趕走的，是請走的。',
    ja: '追いはらったんじゃない、ごちそうしたんだ。',
    ko: '쫓아낸 게 아니라 초대한 거야.',
    de: 'Nicht verjagt. Nur woanders eingeladen.',
  },
  hint: {
    zh: '他是为了什么来的？',
    en: 'What did he come for?',
    tw: '他是為了什麼來的？',
    ja: '何がめあてで来たの？',
    ko: '뭘 보고 왔을까?',
    de: 'Wozu ist er eigentlich gekommen?',
  },
} satisfies LevelWords;
