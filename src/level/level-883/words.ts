/*
 * Holds the question, the closing line and the hint in six languages, and also the label of the
 * button on the robot's chest. That button only clicks, so its text is a warning and not a clue.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '帮她劈个叉。',
    en: 'Help her do the splits.',
    tw: '幫她劈個叉。',
    ja: '開脚を手伝ってあげて。',
    ko: '다리 찢기를 도와줘.',
    de: 'Hilf ihr in den Spagat.',
  },
  win: {
    zh: '裁判打了十分，又加了点机油。',
    en: 'Ten points, and a drop of oil.',
    tw: '裁判打了十分，又加了點機油。',
    ja: '十点満点。それと油を少々。',
    ko: '10점 만점, 그리고 기름 한 방울.',
    de: 'Zehn Punkte. Und ein Tropfen Öl.',
  },
  hint: {
    zh: '两条腿都能绕着螺丝转。',
    en: 'Both legs turn round their screws.',
    tw: '兩條腿都能繞著螺絲轉。',
    ja: '両足とも、ねじのまわりで回る。',
    ko: '두 다리 모두 나사를 중심으로 돌아.',
    de: 'Beide Beine drehen sich um ihre Schrauben.',
  },
  button: {
    zh: '别按',
    en: "Don't",
    tw: '別按',
    ja: '押すな',
    ko: '누르지 마',
    de: 'Nicht!',
  },
} satisfies LevelWords;
