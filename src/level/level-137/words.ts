/*
 * Supplies the level's texts in six languages, with the klotski prompt and its own win line and
 * hint.
 */
import klotskiWords from '../../component/klotski/words';
import type { LevelWords } from '../../language/text';

/**
 * Win line and hint speak of sleeping cats, so they belong with the `cat` pieces.
 */
export default {
  prompt: klotskiWords.prompt,
  win: {
    zh: '嘘……猫还在梦里抓老鼠。',
    en: 'Shh. The cats still dream of catching mice.',
    tw: '噓……貓還在夢裡抓老鼠。',
    ja: 'しーっ。猫は夢の中でねずみ捕り。',
    ko: '쉿. 고양이들은 아직 꿈속에서 쥐를 잡는 중.',
    de: 'Pst. Die Katzen fangen noch Mäuse. Im Traum.',
  },
  hint: {
    zh: '睡着的猫推不醒。先把角落里的猫挪开。',
    en: "Sleeping cats don't mind a push. Start in the corners.",
    tw: '睡著的貓推不醒。先把角落裡的貓挪開。',
    ja: '眠った猫は押しても起きない。まず隅の猫から。',
    ko: '잠든 고양이는 밀어도 안 깨. 구석의 고양이부터.',
    de: 'Schlafende Katzen kann man schieben. Fang in den Ecken an.',
  },
} satisfies LevelWords;
