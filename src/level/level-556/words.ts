/*
 * Supplies a level's texts in six languages: the task, the line for a win, the hint, and a spoken
 * line, `dry`, that belongs to this level alone. `satisfies` checks the table against `LevelWords`
 * but keeps its exact keys, so code that imports it still knows `dry` by name.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '给男孩制造一个机会。',
    en: 'Give the boy a chance.',
    tw: '給男孩製造一個機會。',
    ja: '男の子にチャンスを。',
    ko: '소년에게 기회를 만들어 줘.',
    de: 'Gib dem Jungen eine Chance.',
  },
  win: {
    zh: '两个人，一把伞，三只湿袖子。',
    en: 'Two people, one umbrella, three wet sleeves.',
    tw: '兩個人，一把傘，三隻濕袖子。',
    ja: '二人で傘一本、ぬれた袖は三つ。',
    ko: '두 사람, 우산 하나, 젖은 소매 셋.',
    de: 'Zwei Leute, ein Schirm, drei nasse Ärmel.',
  },
  hint: {
    zh: '有屋顶的人，要伞做什么？',
    en: 'Who needs an umbrella under a roof?',
    tw: '有屋頂的人，要傘做什麼？',
    ja: '屋根の下では、傘はいらない。',
    ko: '지붕 밑에선 우산이 필요 없지.',
    de: 'Wer ein Dach hat, braucht keinen Schirm.',
  },
  /** The girl under the roof, to the boy with the umbrella. */
  dry: {
    zh: '我又没淋着！',
    en: "I'm dry, thanks!",
    tw: '我又沒淋到！',
    ja: 'ぬれてないけど？',
    ko: '난 안 젖었는데?',
    de: 'Danke, ich bin trocken!',
  },
} satisfies LevelWords;
