/*
 * Holds the prompt, the closing line and the hint in six languages. The prompt only casts doubt on
 * his courage, and the hint rules out the chest, which fits a heart placed at y = -250; if the
 * heart moves, the hint must still be true.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '他并不是真正的自信。',
    en: "He isn't as brave as he looks. Prove it.",
    tw: '他並不是真正的自信。',
    ja: '本当は自信がない。証拠を見つけて。',
    ko: '사실은 자신이 없대. 증거를 찾아.',
    de: 'So mutig ist er gar nicht. Beweis es.',
  },
  win: {
    zh: '心都掉到裤子里了。',
    en: 'His heart was on its way to his boots.',
    tw: '心都掉到褲子裡了。',
    ja: '心臓がズボンまで落ちていた。',
    ko: '심장이 바지까지 내려갔네.',
    de: 'Das Herz ist ihm in die Hose gerutscht.',
  },
  hint: {
    zh: '心跳在哪里？不在胸口。',
    en: 'Where does his heart beat? Not in his chest.',
    tw: '心跳在哪裡？不在胸口。',
    ja: '心臓はどこ？胸にはない。',
    ko: '심장이 어디서 뛸까? 가슴은 아니야.',
    de: 'Wo schlägt sein Herz? Nicht in der Brust.',
  },
} satisfies LevelWords;
