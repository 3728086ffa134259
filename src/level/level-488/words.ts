/*
 * Holds the level's texts in six languages. The hint names both halves of the solution, that
 * something is behind the safe and that the safe can be moved. The complaint goes into a speech
 * bubble that starts hidden; it sends whoever tried the number on the photo back to the safe.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '打开保险箱。',
    en: 'Open the safe.',
    tw: '打開保險箱。',
    ja: '金庫を開けよう。',
    ko: '금고를 열어 줘.',
    de: 'Öffne den Tresor.',
  },
  win: {
    zh: '恭喜，获得保险箱一个。',
    en: 'Congratulations. You have won a safe.',
    tw: '恭喜，獲得保險箱一個。',
    ja: 'おめでとう。金庫が当たりました。',
    ko: '축하합니다. 금고 하나를 얻었습니다.',
    de: 'Glückwunsch. Du hast einen Tresor gewonnen.',
  },
  hint: {
    zh: '保险箱后面有东西。而且，它没有钉死。',
    en: 'There is something behind the safe. And it is not screwed down.',
    tw: '保險箱後面有東西。而且，它沒有釘死。',
    ja: '金庫の後ろに何かある。しかも金庫は固定されていない。',
    ko: '금고 뒤에 뭔가 있어. 게다가 금고는 고정돼 있지 않아.',
    de: 'Hinter dem Tresor ist etwas. Und festgeschraubt ist er nicht.',
  },
  /** The runner in the photo, to a wrong code. */
  complaint: {
    zh: '我只会跑步。去问保险箱！',
    en: 'I only run. Ask the safe!',
    tw: '我只會跑步。去問保險箱！',
    ja: '走るだけだよ。金庫に聞いて！',
    ko: '난 달리기만 해. 금고한테 물어봐!',
    de: 'Ich laufe nur. Frag den Tresor!',
  },
} satisfies LevelWords;
