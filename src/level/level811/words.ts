/*
 * Gives the piggy bank level its texts in six languages; prompt and hint speak of saving and of
 * the coin's way in, without naming the slot that has to be drawn.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '存钱是个好习惯。',
    en: 'Help her save her coin.',
    tw: '幫她把錢存起來。',
    ja: '貯金を手伝ってあげて。',
    ko: '저금을 도와줘.',
    de: 'Hilf ihr beim Sparen.',
  },
  win: {
    zh: '存钱容易，取钱就难了。',
    en: 'Getting it in was the easy part.',
    tw: '存錢容易，取錢就難了。',
    ja: '入れるのは簡単。出すのが大変。',
    ko: '넣기는 쉬운데, 꺼내기가 문제다.',
    de: 'Rein ging es leicht. Und wie wieder raus?',
  },
  hint: {
    zh: '硬币从哪里进去呢？',
    en: 'How would a coin get in?',
    tw: '硬幣從哪裡進去呢？',
    ja: 'コインはどこから入るのかな？',
    ko: '동전은 어디로 들어갈까?',
    de: 'Wo soll die Münze denn hinein?',
  },
} satisfies LevelWords;
