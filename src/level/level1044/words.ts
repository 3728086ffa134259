/*
 * Holds the prompt, closing line and hint in six languages. The hint sends the player to the props
 * beside each person, the only clue to whose face is whose; the closing line gives away the
 * spider, so it fits only after the win.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '拖动表情，搭配正确姿势！',
    en: 'Give everyone their face back!',
    tw: '拖動表情，搭配正確姿勢！',
    ja: 'みんなに顔を返してあげて！',
    ko: '모두에게 표정을 찾아 줘!',
    de: 'Gib jedem sein Gesicht zurück!',
  },
  win: {
    zh: '蜘蛛也吓了一跳。',
    en: 'The spider was scared, too.',
    tw: '蜘蛛也嚇了一跳。',
    ja: 'クモのほうもびっくりした。',
    ko: '거미도 깜짝 놀랐다.',
    de: 'Die Spinne hat sich auch erschreckt.',
  },
  hint: {
    zh: '看看每个人身边发生了什么事。',
    en: 'Look at what has just happened to each of them.',
    tw: '看看每個人身邊發生了什麼事。',
    ja: 'それぞれに何が起きたのか、よく見て。',
    ko: '저마다 무슨 일이 생겼는지 잘 봐.',
    de: 'Schau, was jedem gerade passiert ist.',
  },
} satisfies LevelWords;
