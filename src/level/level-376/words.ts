/*
 * Supplies the task, win line and hint in six languages. The task asks who is behind the mask and
 * the win line gives the answer, so it has to agree with the figure the prefab puts there. The
 * hint tells that lost rounds cost pieces of costume.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '石头剪刀布！面具后面是谁？',
    en: 'Rock, paper, scissors! Who is behind the mask?',
    tw: '石頭剪刀布！面具後面是誰？',
    ja: 'じゃんけん！仮面の下はだれ？',
    ko: '가위바위보! 가면 뒤는 누구?',
    de: 'Schere, Stein, Papier! Wer steckt hinter der Maske?',
  },
  win: {
    zh: '是奶奶！她从小就让着你。',
    en: "It's Granny! She has always let you win.",
    tw: '是奶奶！她從小就讓著你。',
    ja: 'おばあちゃん！昔からわざと負けてくれる。',
    ko: '할머니였다! 예전부터 늘 져 주셨다.',
    de: 'Oma! Sie hat dich schon immer gewinnen lassen.',
  },
  hint: {
    zh: '输一局，少一件行头。出什么都行。',
    en: 'Each lost round costs a piece of costume. Just play.',
    tw: '輸一局，少一件行頭。出什麼都行。',
    ja: '負けるたびに衣装が一つ減る。好きな手を出そう。',
    ko: '질 때마다 의상이 하나씩 줄어. 아무거나 내 봐.',
    de: 'Jede verlorene Runde kostet ein Stück Kostüm. Spiel einfach.',
  },
} satisfies LevelWords;
