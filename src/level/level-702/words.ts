/*
 * The jigsaw's words in six languages. The hint asks who won't get up, which leads to the cushion
 * and away from the tray, where the last piece can't be found.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '把拼图拼完整。',
    en: 'Finish the jigsaw.',
    tw: '把拼圖拼完整。',
    ja: 'パズルを完成させて。',
    ko: '퍼즐을 완성해 줘.',
    de: 'Mach das Puzzle fertig.',
  },
  win: {
    zh: '最后一块，总在猫底下。',
    en: 'The last piece is always under the cat.',
    tw: '最後一塊，總在貓底下。',
    ja: '最後の一枚は、いつも猫の下。',
    ko: '마지막 조각은 늘 고양이 밑에 있다.',
    de: 'Das letzte Teil liegt immer unter der Katze.',
  },
  hint: {
    zh: '谁坐着不肯动？',
    en: 'Who refuses to get up?',
    tw: '誰坐著不肯動？',
    ja: 'どいてくれないのはだれ？',
    ko: '누가 꿈쩍도 안 하지?',
    de: 'Wer will da nicht aufstehen?',
  },
} satisfies LevelWords;
