/*
 * Holds the texts of the stopping level in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint about milk and the cow's remark in the win line both belong to the pair with the flying
 * saucer.
 */
export default {
  prompt: {
    zh: '它停在哪里？',
    en: 'Where does it stop?',
    tw: '它停在哪裡？',
    ja: 'どこに止まる？',
    ko: '어디에 설까?',
    de: 'Wo hält es an?',
  },
  win: {
    zh: '奶牛说：又来了。',
    en: '"Them again," says the cow.',
    tw: '奶牛說：又來了。',
    ja: '牛いわく「また来た」。',
    ko: '소가 말했다. "또 왔네."',
    de: '„Die schon wieder“, sagt die Kuh.',
  },
  hint: {
    zh: '有一个专门为牛奶停下。',
    en: 'One of them stops only for milk.',
    tw: '有一個專門為牛奶停下。',
    ja: 'ひとつは牛乳のために止まる。',
    ko: '하나는 우유 때문에 멈춰.',
    de: 'Eins hält nur wegen der Milch.',
  },
} satisfies LevelWords;
