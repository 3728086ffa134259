/*
 * Holds the task, the line after winning and the hint for level 212, each in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint asks whether he is ticklish and leaves the stroking to the player; the win line names
 * the spot, so it would give the answer away if shown sooner.
 */
export default {
  prompt: {
    zh: '阻止他的大招。',
    en: 'Stop his mighty blow.',
    tw: '阻止他的大絕招。',
    ja: '必殺技を止めよう。',
    ko: '필살기를 막아 줘.',
    de: 'Verhindere seinen Superschlag.',
  },
  win: {
    zh: '武功再高，也怕挠痒痒。',
    en: 'Invincible. Except under the arms.',
    tw: '武功再高，也怕搔癢。',
    ja: '無敵。わきの下以外は。',
    ko: '천하무적. 겨드랑이만 빼고.',
    de: 'Unbesiegbar. Außer unter den Armen.',
  },
  hint: {
    zh: '笑弯了腰的人，放不出大招。他怕痒吗？',
    en: 'Nobody strikes while laughing. Is he ticklish?',
    tw: '笑彎了腰的人，放不出大絕招。他怕癢嗎？',
    ja: '笑っていたら必殺技は出せない。くすぐったがりかな？',
    ko: '웃느라 바쁘면 필살기는 못 써. 간지럼을 탈까?',
    de: 'Wer lacht, schlägt nicht zu. Ob er kitzlig ist?',
  },
} satisfies LevelWords;
