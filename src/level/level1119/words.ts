/*
 * Texts of the rabbit puzzle in six languages, with one extra entry for the helper's speech
 * bubble.
 */
import type { LevelWords } from '../../language/text';

/**
 * The guess names the hat to mislead, while the hint points to the sleeve. The added Record type
 * admits that extra key, and satisfies keeps it typed for the prefab.
 */
export default {
  prompt: {
    zh: '魔术师把兔子变到哪里了？',
    en: 'Where has the magician put the rabbit?',
    tw: '魔術師把兔子變到哪裡了？',
    ja: 'マジシャンはウサギをどこへやった？',
    ko: '마술사가 토끼를 어디에 숨겼을까?',
    de: 'Wo hat der Zauberer das Kaninchen versteckt?',
  },
  win: {
    zh: '袖子里还有两只鸽子和一张床。',
    en: 'There are two doves and a bed in there, too.',
    tw: '袖子裡還有兩隻鴿子和一張床。',
    ja: 'そでの中には、ハトが二羽とベッドもある。',
    ko: '소매 안엔 비둘기 두 마리와 침대도 있어.',
    de: 'Im Ärmel sind auch noch zwei Tauben und ein Bett.',
  },
  hint: {
    zh: '他的袖子露馅了。',
    en: 'Something hangs out of his sleeve.',
    tw: '他的袖子露餡了。',
    ja: 'そでから何か出ている。',
    ko: '소매에서 뭐가 삐져나왔어.',
    de: 'Aus seinem Ärmel hängt etwas.',
  },
  guess: {
    zh: '在帽子里！',
    en: 'In the hat!',
    tw: '在帽子裡！',
    ja: '帽子の中！',
    ko: '모자 속이야!',
    de: 'Im Hut!',
  },
} satisfies LevelWords & Record<string, unknown>;
