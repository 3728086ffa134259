/*
 * Gives the sheet its prompt and closing line in six languages and takes the shared hint for rows.
 * The tw closing line is worded apart from zh, so converting characters wouldn't reproduce it.
 */
import lineMatchingWords from '../../component/line-matching/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '谁用什么做出什么？',
    en: 'Who makes what, and with what?',
    tw: '誰用什麼做出什麼？',
    ja: 'だれが、何で、何をしあげる？',
    ko: '누가 뭘로 뭘 만들까?',
    de: 'Wer macht was womit?',
  },
  win: {
    zh: '都做好了，就是多出来一个轮子。',
    en: 'All done. There is just this one wheel left over.',
    tw: '都很成功，只是多出來一個輪子。',
    ja: 'みんな完成。なぜか車輪がひとつ余った。',
    ko: '모두 완성. 바퀴가 하나 남긴 했지만.',
    de: 'Alles fertig. Nur ein Rad ist übrig.',
  },
  hint: lineMatchingWords.rows,
} satisfies LevelWords;
