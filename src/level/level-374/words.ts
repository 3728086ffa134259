/*
 * Supplies the level's texts in six languages. Two extra keys fill the hen's speech bubbles: offer
 * at rest, and far after she was dropped out of reach of the fire. The win line quotes the offer,
 * so a change to one needs the same change in the other.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '做顿饭。',
    en: 'Cook a meal.',
    tw: '做頓飯。',
    ja: 'ごはんを作ろう。',
    ko: '식사를 준비해 줘.',
    de: 'Koch etwas.',
  },
  win: {
    zh: '她说的“让我来”，是掌勺。',
    en: 'When she said "let me", she meant the cooking.',
    tw: '她說的「讓我來」，是掌勺。',
    ja: '「まかせて」って、料理のほうだった。',
    ko: '"나한테 맡겨"는 요리를 하겠다는 말이었다.',
    de: 'Mit „ich mach das“ meinte sie das Kochen.',
  },
  hint: {
    zh: '她都说了，让她来。',
    en: 'She has offered. Let her.',
    tw: '她都說了，讓她來。',
    ja: 'まかせてって言ってるよ。',
    ko: '맡겨 달라잖아.',
    de: 'Sie hat sich doch angeboten.',
  },
  offer: {
    zh: '让我来！',
    en: 'Let me!',
    tw: '讓我來！',
    ja: 'まかせて！',
    ko: '나한테 맡겨!',
    de: 'Ich mach das!',
  },
  far: {
    zh: '我够不着火！',
    en: "I can't reach the fire!",
    tw: '我搆不到火！',
    ja: '火に届かないよ！',
    ko: '불에 안 닿아!',
    de: 'Ich komm nicht ans Feuer!',
  },
} satisfies LevelWords;
