/*
 * Supplies the task, win line and hint in six languages. The hint mirrors the rule in letGoHen,
 * where a poke lays the egg and carrying her further than 30 is crossed, so the two should change
 * together.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '做顿饭，别伤到鸡。',
    en: "Cook a meal. Don't hurt the hen.",
    tw: '做頓飯，別傷到雞。',
    ja: 'ごはんを作ろう。ニワトリは傷つけずに。',
    ko: '닭을 다치게 하지 말고 식사를 준비해 줘.',
    de: 'Koch etwas, aber tu der Henne nichts.',
  },
  win: {
    zh: '鸡毛一根没少，早饭一份刚好。',
    en: 'One breakfast. No feathers ruffled.',
    tw: '雞毛一根沒少，早飯一份剛好。',
    ja: '朝ごはん完成。羽根は一本も減ってない。',
    ko: '아침밥 완성. 깃털은 하나도 안 빠졌다.',
    de: 'Ein Frühstück und keine Feder gekrümmt.',
  },
  hint: {
    zh: '轻轻戳她一下，别抱走。',
    en: "Give her a gentle poke. Don't carry her off.",
    tw: '輕輕戳她一下，別抱走。',
    ja: 'そっとつつくだけ。運んじゃダメ。',
    ko: '살짝 건드리기만 해. 들고 가지는 말고.',
    de: 'Tipp sie sanft an. Nicht wegtragen.',
  },
} satisfies LevelWords;
