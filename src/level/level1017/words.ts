/*
 * Asks which face goes with which thing. The hint goes through them in the order of the pairs in
 * prefab.ts: lemon, gift, ghost, sheep. It has to change when they do, and so does the winning
 * line about the sheep.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '看到它，会是什么表情？',
    en: 'What face do you make?',
    tw: '看到它，會是什麼表情？',
    ja: 'それを見たら、どんな顔？',
    ko: '그걸 보면 어떤 표정일까?',
    de: 'Was für ein Gesicht macht man da?',
  },
  win: {
    zh: '数到第七只羊就睡着了。',
    en: 'Asleep at the seventh sheep.',
    tw: '數到第七隻羊就睡著了。',
    ja: '七ひき目の羊で眠ってしまった。',
    ko: '양 일곱 마리째에 잠들었다.',
    de: 'Beim siebten Schaf eingeschlafen.',
  },
  hint: {
    zh: '酸的，包好的，吓人的，和一只一只数的。',
    en: 'One is sour, one is wrapped, one says boo, and one is counted.',
    tw: '酸的，包好的，嚇人的，和一隻一隻數的。',
    ja: 'すっぱい、うれしい、こわい、そして数えるもの。',
    ko: '시고, 반갑고, 무섭고, 하나씩 세는 것.',
    de: 'Eins ist sauer, eins verpackt, eins ruft Buh, eins wird gezählt.',
  },
} satisfies LevelWords;
