/*
 * Besides the usual prompt, winning line and hint there is a refusal, which the prefab puts into
 * the baby's speech bubble. Because satisfies checks the object without widening its type, that
 * extra key can be read as words.refusal.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '给宝宝喂药！',
    en: 'Give the baby its medicine!',
    tw: '給寶寶餵藥！',
    ja: '赤ちゃんに薬をあげて！',
    ko: '아기에게 약을 먹여 줘!',
    de: 'Gib dem Baby seine Medizin!',
  },
  refusal: { zh: '不要！', en: 'No!', tw: '不要！', ja: 'イヤ！', ko: '싫어!', de: 'Nein!' },
  win: {
    zh: '宝宝光顾着看表演了。',
    en: 'It never noticed. Babies love a show.',
    tw: '寶寶光顧著看表演了。',
    ja: '飲んだことに、まだ気づいていない。',
    ko: '먹은 줄도 모르고 웃는다.',
    de: 'Es hat nichts gemerkt. Die Show war zu gut.',
  },
  hint: {
    zh: '宝宝什么时候会张嘴？你有两只手。',
    en: 'When does it open its mouth? You have two hands.',
    tw: '寶寶什麼時候會張嘴？你有兩隻手。',
    ja: '口が開くのはどんな時？手は2本ある。',
    ko: '아기는 언제 입을 벌리지? 손은 두 개야.',
    de: 'Wann macht es den Mund auf? Du hast zwei Hände.',
  },
} satisfies LevelWords;
