/*
 * Holds the prompt, the winning line and the hint in six languages. The hint points at the
 * whiskers, which both drawings of the cat share and the drawn owls lack.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '找出混在猫头鹰中的猫！',
    en: 'Find the cat among the owls!',
    tw: '找出混在貓頭鷹中的貓！',
    ja: 'フクロウに化けた猫を探せ！',
    ko: '부엉이들 사이의 고양이를 찾아 줘!',
    de: 'Finde die Katze unter den Eulen!',
  },
  win: {
    zh: '它学会了熬夜，没学会飞。',
    en: 'It had learned to stay up late, but not to fly.',
    tw: '牠學會了熬夜，沒學會飛。',
    ja: '夜ふかしは覚えたが、飛べなかった。',
    ko: '밤새우는 법은 배웠지만 나는 법은 못 배웠다.',
    de: 'Wach bleiben konnte sie schon, nur fliegen nicht.',
  },
  hint: {
    zh: '谁长着胡须？',
    en: 'Who has whiskers?',
    tw: '誰長著鬍鬚？',
    ja: 'ひげが生えているのは？',
    ko: '누가 수염이 있지?',
    de: 'Wer hat Schnurrhaare?',
  },
} satisfies LevelWords;
