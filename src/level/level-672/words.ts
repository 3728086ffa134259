/*
 * Holds the prompt, win line and hint, none of them shared. The prompt keeps quiet about the
 * bottle; the hint tells both steps in order. The win line plays on the cap's name, crown cap,
 * except in Korean, where it speaks of the shape.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '给国王戴上王冠。',
    en: 'Crown the king.',
    tw: '幫國王戴上王冠。',
    ja: '王さまに王冠を。',
    ko: '왕에게 왕관을 씌워 줘.',
    de: 'Setz dem König die Krone auf.',
  },
  win: {
    zh: '难怪它叫“皇冠盖”。',
    en: 'They call it a crown cap for a reason.',
    tw: '難怪它叫「皇冠蓋」。',
    ja: 'びんのふたも、王冠といいます。',
    ko: '병뚜껑도 왕관 모양이니까.',
    de: 'Es heißt ja nicht umsonst Kronkorken.',
  },
  hint: {
    zh: '瓶盖就是王冠。抓住汽水瓶来回摇，瓶盖飞出来后，给国王戴上。',
    en: 'The bottle cap is the crown. Shake the bottle until it pops, then put the cap on his head.',
    tw: '瓶蓋就是王冠。抓住汽水瓶來回搖，瓶蓋飛出來後，給國王戴上。',
    ja: '王冠は、びんのふた。びんを何度も振って、ふたが飛んだら、王さまの頭へ。',
    ko: '왕관은 병뚜껑이야. 병을 마구 흔들어. 뚜껑이 튀어나오면 왕에게 씌워.',
    de: 'Der Kronkorken ist die Krone. Schüttel die Flasche, bis er fliegt, und setz ihn dem König auf.',
  },
} satisfies LevelWords;
