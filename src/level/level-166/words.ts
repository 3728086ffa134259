/*
 * Gives the level's prompt, win line and hint in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The win line speaks of five flies, the number in the prefab's swarm, so the two have to change
 * together.
 */
export default {
  prompt: {
    zh: '开饭了，一只苍蝇也别剩。',
    en: 'Dinner time! Leave no fly behind.',
    tw: '開飯了，一隻蒼蠅也別剩。',
    ja: 'ごはんだ！ハエを一匹も残すな。',
    ko: '식사 시간! 파리를 한 마리도 남기지 마.',
    de: 'Essenszeit! Keine Fliege bleibt übrig.',
  },
  win: {
    zh: '五只下肚，青蛙给池塘打五星。',
    en: 'Five flies. The frog gives this pond five stars.',
    tw: '五隻下肚，青蛙給池塘打五星。',
    ja: '五匹完食。カエルの評価は星五つ。',
    ko: '다섯 마리 완식. 개구리의 별점은 다섯 개.',
    de: 'Fünf Fliegen. Der Frosch gibt dem Teich fünf Sterne.',
  },
  hint: {
    zh: '等舌头对准苍蝇再点。',
    en: 'Wait until the tongue points at a fly, then tap.',
    tw: '等舌頭對準蒼蠅再點。',
    ja: '舌がハエのほうを向いたらタップ。',
    ko: '혀가 파리를 가리킬 때 탭해.',
    de: 'Tippe, sobald die Zunge auf eine Fliege zeigt.',
  },
} satisfies LevelWords;
