/*
 * Holds the task, the winning line and the hint of the window level in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint gives away that the window is what has to move, not the presents on the floor. A new
 * language needs an entry in all three groups.
 */
export default {
  prompt: {
    zh: '怎么让女朋友开心？',
    en: 'How can he make his girlfriend happy?',
    tw: '怎麼讓女朋友開心？',
    ja: 'どうすれば彼女は喜ぶ？',
    ko: '여자 친구를 기쁘게 하려면?',
    de: 'Wie macht er seine Freundin glücklich?',
  },
  win: {
    zh: '送花不如送风景。',
    en: 'He gave her a flower. And the view.',
    tw: '送花不如送風景。',
    ja: '花も景色も、まとめてプレゼント。',
    ko: '꽃에 풍경까지 얹어 선물했다.',
    de: 'Er schenkte ihr eine Blume. Mit Aussicht.',
  },
  hint: {
    zh: '花园里有一朵，可惜窗户开错了地方。',
    en: 'There is a flower in the garden. If only the window were over there.',
    tw: '花園裡有一朵，可惜窗戶開錯了地方。',
    ja: '庭に一輪咲いている。窓の場所がおしい。',
    ko: '정원에 한 송이 있어. 창문 자리가 아쉬울 뿐.',
    de: 'Im Garten blüht eine. Nur das Fenster sitzt falsch.',
  },
} satisfies LevelWords;
