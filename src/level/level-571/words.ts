/*
 * Holds the prompt, the line for the win and the hint of level 571 in six languages. The prompt
 * plays on two senses of a frozen computer, and the hint points to the literal one.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '电脑冻住了，怎么办？',
    en: 'The computer is frozen. What now?',
    tw: '電腦凍住了，怎麼辦？',
    ja: 'パソコンがフリーズした。どうする？',
    ko: '컴퓨터가 얼었어. 어쩌지?',
    de: 'Der Computer ist eingefroren. Was tun?',
  },
  win: {
    zh: '下次别在北极上网。',
    en: 'No more surfing at the North Pole.',
    tw: '下次別在北極上網。',
    ja: '北極でネットはもうやめよう。',
    ko: '북극에서는 인터넷 하지 마.',
    de: 'Nie wieder am Nordpol surfen.',
  },
  hint: {
    zh: '是真的冻住了。',
    en: 'It really is frozen.',
    tw: '是真的凍住了。',
    ja: '本当に凍っている。',
    ko: '진짜로 얼었어.',
    de: 'Er ist wirklich eingefroren.',
  },
} satisfies LevelWords;
