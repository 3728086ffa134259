/*
 * The texts of the clinking balls in six languages. The hint rules out the switch and points to
 * the finger, because holding the balls is what stops them.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '让小球停下来。',
    en: 'Make the balls stop.',
    tw: '讓小球停下來。',
    ja: 'ボールを止めて。',
    ko: '구슬을 멈춰 줘.',
    de: 'Stopp die Kugeln!',
  },
  win: {
    zh: '终于安静了。',
    en: 'Listen! Nothing.',
    tw: '終於安靜了。',
    ja: 'やっと静かになった。',
    ko: '드디어 조용해졌다.',
    de: 'Endlich hört man nichts.',
  },
  hint: {
    zh: '它们没有开关，你有手。',
    en: 'They have no switch. You have a finger.',
    tw: '它們沒有開關，你有手。',
    ja: 'スイッチはない。指ならある。',
    ko: '스위치는 없어. 손가락은 있지.',
    de: 'Sie haben keinen Schalter. Du hast einen Finger.',
  },
} satisfies LevelWords;
