/*
 * Prompt, win line and hint in six languages. The hint says the boot is wasting the only fire,
 * which nudges the player to remove the pot; the win line jokes about the soup that was left.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '快要饿死了。',
    en: "He's starving!",
    tw: '快要餓死了。',
    ja: '腹ペコで死にそうだ。',
    ko: '배고파 죽겠대!',
    de: 'Er stirbt vor Hunger!',
  },
  win: {
    zh: '靴子汤留着明天喝。',
    en: 'The boot soup will keep until tomorrow.',
    tw: '靴子湯留著明天喝。',
    ja: '長靴スープは明日にとっておこう。',
    ko: '장화탕은 내일 먹기로 했다.',
    de: 'Die Stiefelsuppe hält sich bis morgen.',
  },
  hint: {
    zh: '火只有一个，别浪费在靴子上。',
    en: 'There is one fire. Why waste it on a boot?',
    tw: '火只有一個，別浪費在靴子上。',
    ja: '火はひとつ。長靴にはもったいない。',
    ko: '불은 하나뿐이야. 장화에 쓰긴 아까워.',
    de: 'Es gibt nur ein Feuer. Zu schade für einen Stiefel.',
  },
} satisfies LevelWords;
