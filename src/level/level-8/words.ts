/*
 * Holds the prompt, the closing line and the hint in six languages; the prefab passes them on
 * whole. Several prompts and every hint speak of four finds, so they have to change along with the
 * list of things in the prefab.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '点击移动',
    en: 'Tap to move the beam. Find four souvenirs.',
    tw: '點擊移動',
    ja: 'タップで光を動かそう。おみやげは四つ。',
    ko: '탭해서 빛을 옮겨. 기념품은 네 개.',
    de: 'Tipp, und der Strahl fliegt hin. Finde vier Andenken.',
  },
  win: {
    zh: '牛奶、鸡蛋、毛衣，还有一个会魔法的。',
    en: 'Milk, eggs, a jumper, and somebody who knows magic.',
    tw: '牛奶、雞蛋、毛衣，還有一個會魔法的。',
    ja: '牛乳、卵、セーター、それに魔法使い。',
    ko: '우유, 달걀, 스웨터, 그리고 마법사 한 명.',
    de: 'Milch, Eier, Pullover und einer, der zaubern kann.',
  },
  hint: {
    zh: '点黑暗里眨着的眼睛，等光柱把东西吸上来。一共四次。',
    en: 'Tap the eyes that blink in the dark, and wait until the beam has its find. Four times.',
    tw: '點黑暗裡眨著的眼睛，等光柱把東西吸上來。一共四次。',
    ja: '暗やみでまばたきする目をタップ。光が引き上げるまで待とう。全部で4回。',
    ko: '어둠 속에서 깜빡이는 눈을 탭하고, 빛이 끌어올릴 때까지 기다려. 모두 네 번.',
    de: 'Tippe auf die Augen, die im Dunkeln blinzeln, und warte, bis der Strahl seinen Fund hat. Viermal.',
  },
} satisfies LevelWords;
