/*
 * Holds the prompt, closing line and a hint of its own in six languages. The hint helps with one
 * pair only, the yarn and the ewe, as that is the one where nothing was simply dropped.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '这是谁掉的？',
    en: 'Who has lost this?',
    tw: '這是誰掉的？',
    ja: 'これを落としたのはだれ？',
    ko: '이건 누가 떨어뜨렸을까?',
    de: 'Wer hat das verloren?',
  },
  win: {
    zh: '鲨鱼说：不用还，我还有三百颗。',
    en: 'The shark says: keep it, I have 300 more.',
    tw: '鯊魚說：不用還，我還有三百顆。',
    ja: 'サメいわく「あげるよ、あと三百本ある」。',
    ko: '상어가 말했다. "가져. 삼백 개 더 있어."',
    de: 'Der Hai sagt: Behalt ihn, ich hab noch 300.',
  },
  hint: {
    zh: '有一位的毛衣原来是自己长的。',
    en: 'One of them grows its own jumper.',
    tw: '有一位的毛衣原來是自己長的。',
    ja: 'セーターを自分で生やすのはだれ？',
    ko: '스웨터를 직접 기르는 이가 있어.',
    de: 'Eines lässt sich den Pulli selbst wachsen.',
  },
} satisfies LevelWords;
