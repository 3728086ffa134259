/*
 * Holds the question, the win line and the hint of the dinosaur's level in six languages; the keys
 * inside each text are the language codes, and `satisfies` reports a mismatch with LevelWords when
 * the code is compiled.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '阻止陨石。',
    en: 'Stop the meteorites.',
    tw: '阻止隕石。',
    ja: '隕石を止めて。',
    ko: '운석을 막아 줘.',
    de: 'Halte die Meteoriten auf.',
  },
  win: {
    zh: '恐龙没有灭绝。历史书要重写了。',
    en: 'The dinosaurs live on. History books need a new page.',
    tw: '恐龍沒有滅絕。歷史課本要重寫了。',
    ja: '恐竜は絶滅しませんでした。教科書、書き直し。',
    ko: '공룡은 멸종하지 않았다. 역사책 다시 써야 해.',
    de: 'Die Dinos leben weiter. Die Schulbücher müssen neu geschrieben werden.',
  },
  hint: {
    zh: '两根石柱，就等一个大屋顶。',
    en: 'Two pillars of rock are waiting for a big roof.',
    tw: '兩根石柱，就等一個大屋頂。',
    ja: '二本の岩の柱が、大きな屋根を待っている。',
    ko: '두 개의 돌기둥이 커다란 지붕을 기다리고 있어.',
    de: 'Zwei Felssäulen warten auf ein großes Dach.',
  },
} satisfies LevelWords;
