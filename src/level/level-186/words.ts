/*
 * Holds the texts of the level in six languages. Besides the prompt, the winning line and the hint
 * there are two that are written in the scene: `fragile` on the pig's sticker and `lent` on the
 * note at the tool board. The hint quotes the sticker, so change both together in each language.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '没有工具，怎么打开存钱罐？',
    en: 'Open the piggy bank without tools.',
    tw: '沒有工具，怎麼打開存錢筒？',
    ja: '道具なしで貯金箱を開けて。',
    ko: '도구 없이 저금통을 열어 봐.',
    de: 'Öffne das Sparschwein ohne Werkzeug.',
  },
  win: {
    zh: '刚好够买一个新的存钱罐。',
    en: 'Just enough for a new piggy bank.',
    tw: '剛好夠買一個新的存錢筒。',
    ja: 'ちょうど新しい貯金箱が買える額。',
    ko: '딱 새 저금통 하나 살 돈이네.',
    de: 'Reicht genau für ein neues Sparschwein.',
  },
  hint: {
    zh: '贴纸上写着“易碎”。先举高，再……',
    en: 'The sticker says "fragile". Lift it up, and then...',
    tw: '貼紙上寫著「易碎」。先舉高，再……',
    ja: 'シールに「ワレモノ」とある。高く持ち上げて、それから…',
    ko: '스티커에 "깨짐 주의"라고 쓰여 있네. 먼저 높이 들고, 그다음엔…',
    de: 'Auf dem Aufkleber steht „Zerbrechlich“. Hochheben, und dann ...',
  },
  fragile: { zh: '易碎', en: 'Fragile', tw: '易碎', ja: 'ワレモノ', ko: '깨짐 주의', de: 'Zerbrechlich' },
  lent: {
    zh: '都借走了',
    en: 'All lent out',
    tw: '都借走了',
    ja: '貸出中',
    ko: '모두 대여 중',
    de: 'Alles verliehen',
  },
} satisfies LevelWords;
