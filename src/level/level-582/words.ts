/*
 * Supplies the task, the line after winning and the hint in six languages. The win line speaks of
 * the snail, not of the man, so it gives the answer away and belongs after the win.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '谁排在最后？',
    en: 'Who is last in the queue?',
    tw: '誰排在最後？',
    ja: '列の最後はだれ？',
    ko: '줄 맨 끝은 누구?',
    de: 'Wer steht ganz hinten?',
  },
  win: {
    zh: '它从早上排到现在。',
    en: 'It has been there since this morning.',
    tw: '牠從早上排到現在。',
    ja: '朝から並んでいる。',
    ko: '아침부터 줄 섰대.',
    de: 'Sie steht seit heute Morgen an.',
  },
  hint: {
    zh: '队伍比你看见的长。',
    en: 'The queue is longer than it looks.',
    tw: '隊伍比你看見的長。',
    ja: '列は見えているより長い。',
    ko: '줄은 보이는 것보다 길어.',
    de: 'Die Schlange ist länger, als sie aussieht.',
  },
} satisfies LevelWords;
