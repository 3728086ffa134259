/*
 * Provides the texts of the fighting level in six languages: the call to stop the fight, the
 * reason for it after the win, and a hint that one finger cannot hold two.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '别让他们打了！',
    en: 'Stop the fight!',
    tw: '別讓他們打了！',
    ja: 'けんかを止めて！',
    ko: '싸움을 말려!',
    de: 'Bring die Streithähne auseinander!',
  },
  win: {
    zh: '他们在抢谁更可爱。',
    en: 'It was about who is cuter.',
    tw: '他們在搶誰更可愛。',
    ja: 'どっちがかわいいかで、もめていた。',
    ko: '누가 더 귀여운지로 싸웠대.',
    de: 'Es ging darum, wer niedlicher ist.',
  },
  hint: {
    zh: '一只手拉不住两个。',
    en: 'One finger is not enough for two.',
    tw: '一隻手拉不住兩個。',
    ja: '指一本では、二ひきは止められない。',
    ko: '손가락 하나로는 둘을 못 말려.',
    de: 'Ein Finger reicht nicht für zwei.',
  },
} satisfies LevelWords;
