/*
 * Supplies prompt, win and hint in six languages. The win line quotes the score that the
 * scoreboard shows at the end, 1 : 99, so the two must change together.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint asks about his strength and leaves the battery unnamed.
 */
export default {
  prompt: {
    zh: '战胜机器人。',
    en: 'Beat the robot.',
    tw: '戰勝機器人。',
    ja: 'ロボットに勝て。',
    ko: '로봇을 이겨 봐.',
    de: 'Besiege den Roboter.',
  },
  win: {
    zh: '一比九十九，大逆转！',
    en: 'One to ninety-nine. The comeback has begun.',
    tw: '一比九十九，大逆轉！',
    ja: '1対99。ここから逆転だ。',
    ko: '1 대 99. 역전은 이제부터다.',
    de: 'Eins zu neunundneunzig. Die Aufholjagd beginnt.',
  },
  hint: {
    zh: '它力气大，但不是白来的。',
    en: 'It never gets tired. Why is that?',
    tw: '它力氣大，但不是白來的。',
    ja: '疲れを知らない。その力、どこから来る？',
    ko: '지치지도 않네. 그 힘은 어디서 나올까?',
    de: 'Er wird nie müde. Woher hat er nur die Kraft?',
  },
} satisfies LevelWords;
