/*
 * Holds the level's texts in six languages; the prompt comes from the kiss component's shared
 * words, while the win line and the hint belong to this level.
 */
import kissWords from '../../component/kiss/words';
import type { LevelWords } from '../../language/text';

/**
 * `satisfies` checks the texts against LevelWords and still keeps their exact type.
 */
export default {
  prompt: kissWords.prompt,
  win: {
    zh: '这一吻，它要记住整整七秒。',
    en: "He'll remember it for a full seven seconds.",
    tw: '這一吻，牠要記住整整七秒。',
    ja: 'このキスは忘れない。まる七秒間は。',
    ko: '이 뽀뽀를 무려 7초나 기억할 것이다.',
    de: 'Das vergisst er nie. Also sieben Sekunden lang.',
  },
  hint: {
    zh: '水会把它往上托，扶稳它。',
    en: 'The water lifts him. Keep him steady.',
    tw: '水會把牠往上托，扶穩牠。',
    ja: '水が体を押し上げる。しっかり支えて。',
    ko: '물이 자꾸 밀어 올려. 꼭 잡아 줘.',
    de: 'Das Wasser trägt ihn hoch. Halt ihn fest.',
  },
} satisfies LevelWords;
