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
    zh: '这瓶汽水千万别摇。',
    en: 'Whatever you do, never shake that bottle.',
    tw: '這瓶汽水千萬別搖。',
    ja: 'そのびん、ぜったいに振らないで。',
    ko: '그 병은 절대 흔들지 마.',
    de: 'Bloß nicht die Flasche schütteln!',
  },
} satisfies LevelWords;
