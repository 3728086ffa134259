/*
 * Holds the level's texts in six languages. The prompt leaves open who has to win, and the hint
 * points to the gamepad as the sign of who is the player.
 */
import type { LevelWords } from '../../language/text';

/**
 * With satisfies the shape is checked, yet the extra key punch stays known to the prefab.
 */
export default {
  prompt: {
    zh: '赢得拳击比赛。',
    en: 'Win the boxing match.',
    tw: '贏得拳擊比賽。',
    ja: 'ボクシングの試合に勝って。',
    ko: '권투 시합에서 이겨 봐.',
    de: 'Gewinn den Boxkampf.',
  },
  win: {
    zh: '打不过，就换边。',
    en: "If you can't beat him, be him.",
    tw: '打不過，就換邊。',
    ja: '勝てないなら、向こうになればいい。',
    ko: '이길 수 없으면, 그쪽이 되면 된다.',
    de: 'Wer nicht gewinnt, wechselt die Seite.',
  },
  hint: {
    zh: '赢就行，可没说是谁赢。手柄在谁那儿？',
    en: 'Nobody said which one is you. Who has the gamepad?',
    tw: '贏就行，可沒說是誰贏。手把在誰那裡？',
    ja: 'どちらが自分かは決まっていない。コントローラーはだれのもの？',
    ko: '누가 너인지는 아무도 말 안 했어. 게임패드는 누구한테 있지?',
    de: 'Niemand hat gesagt, wer du bist. Wer hat das Gamepad?',
  },
  punch: { zh: '出拳', en: 'Punch', tw: '出拳', ja: 'パンチ', ko: '펀치', de: 'Schlag' },
} satisfies LevelWords;
