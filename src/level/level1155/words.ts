/*
 * Texts of the chocolate puzzle in six languages, with the teacher's challenge besides the usual
 * three.
 */
import type { LevelWords } from '../../language/text';

/**
 * The challenge is shown when a book is merely tapped, so it asks for proof instead of calling the
 * choice wrong. The hint then says to lift.
 */
export default {
  prompt: {
    zh: '谁和他一起吃了巧克力？',
    en: 'Who shared the chocolate with him?',
    tw: '誰和他一起吃了巧克力？',
    ja: 'だれが彼とチョコを食べた？',
    ko: '누가 그와 초콜릿을 나눠 먹었을까?',
    de: 'Wer hat mit ihm Schokolade gegessen?',
  },
  challenge: {
    zh: '有证据吗？',
    en: 'Got any proof?',
    tw: '有證據嗎？',
    ja: '証拠はあるの？',
    ko: '증거 있어?',
    de: 'Gibt es Beweise?',
  },
  win: {
    zh: '友谊是甜的，嘴角是黑的。',
    en: 'Friends share everything. Even the stains.',
    tw: '友誼是甜的，嘴角是黑的。',
    ja: '友情は甘く、口のまわりは茶色い。',
    ko: '우정은 달콤하고 입가는 갈색이야.',
    de: 'Freunde teilen alles. Auch die Flecken.',
  },
  hint: {
    zh: '书后面的脸也想看看你。',
    en: 'Nobody reads that closely. Lift a book.',
    tw: '書後面的臉也想看看你。',
    ja: 'そんなに近くで読む？本を上げてみて。',
    ko: '누가 저렇게 가까이서 읽어? 책을 들어 봐.',
    de: 'So nah liest doch keiner. Heb ein Buch hoch.',
  },
} satisfies LevelWords;
