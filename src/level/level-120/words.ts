/*
 * Takes the prompt from the suitcase component, so a change there reaches this level too. Only the
 * win line and the hint are its own.
 */
import suitcaseWords from '../../component/suitcase/words';
import type { LevelWords } from '../../language/text';

/**
 * The hint describes the bottle, v4, which the solution puts between the legs of v1.
 */
export default {
  prompt: suitcaseWords.prompt,
  win: {
    zh: '凉鞋配白袜，度假必备。',
    en: 'White socks. For the sandals, of course.',
    tw: '涼鞋配白襪，度假必備。',
    ja: '白い靴下は、もちろんサンダル用。',
    ko: '흰 양말은 당연히 샌들용이지.',
    de: 'Weiße Socken. Für die Sandalen natürlich.',
  },
  hint: {
    zh: '泳裤的两条裤腿中间，还能塞点东西。',
    en: 'Something slim fits between the legs of the shorts.',
    tw: '泳褲的兩條褲管中間，還能塞點東西。',
    ja: '短パンの足の間に、細いものが入る。',
    ko: '반바지 다리 사이에 길쭉한 게 들어가.',
    de: 'Zwischen die Hosenbeine passt noch etwas Schmales.',
  },
} satisfies LevelWords;
