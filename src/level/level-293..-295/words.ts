/*
 * Puts together the texts of one spa level from its id: a shared prompt, a win line of its own and
 * one of two hints. The second hint speaks of twenty bubbles, the same number at which the lather
 * in the level's answer stops rubbing, so the two have to change together.
 */
import parlourWords from '../../component/beauty-parlour/words';
import type { LevelWords } from '../../language/text';

/** Who buys one in the next level, too, reads something new. */
const hints: readonly LevelWords['hint'][] = [
  {
    zh: '肥皂、清水、毛巾、面膜，都要抹遍全脸。最后点一下，揭掉面膜。',
    en: 'Soap, water, towel, mask: each all over her face. Then tap the mask, and off it comes.',
    tw: '肥皂、清水、毛巾、面膜，都要抹遍全臉。最後點一下，揭掉面膜。',
    ja: '石けん、水、タオル、パック。どれも顔全体に。最後にタップして、はがして。',
    ko: '비누, 물, 수건, 팩을 차례로 얼굴 전체에. 마지막엔 탭해서 떼어 내.',
    de: 'Seife, Wasser, Handtuch, Maske: jedes übers ganze Gesicht. Dann tipp auf die Maske, und ab ist sie.',
  },
  {
    zh: '哪儿没泡泡，就往哪儿搓，要二十个。冲水、擦干、敷面膜，最后点一下揭掉。',
    en: 'Rub soap where there are no bubbles yet: it takes twenty. Rinse, dry, mask, and tap it off.',
    tw: '哪兒沒泡泡，就往哪兒搓，要二十個。沖水、擦乾、敷面膜，最後點一下揭掉。',
    ja: '泡のない所に石けんを。泡は二十個いる。流して、ふいて、パックして、タップで取ろう。',
    ko: '거품 없는 곳을 비누로 문질러 스무 개. 헹구고, 닦고, 팩을 하고, 탭해서 떼어 내.',
    de: 'Reib Seife dahin, wo noch keine Blase ist, bis es zwanzig sind. Spülen, trocknen, Maske drauf und abtippen.',
  },
];

/**
 * Needs one entry for each customer in the prefab, under the same id. The compiler does not check
 * this, since any string is allowed as a key.
 */
const wins: Record<string, LevelWords['win']> = {
  '-293': {
    zh: '黄瓜留着做沙拉。',
    en: 'The cucumber goes into the salad.',
    tw: '黃瓜留著做沙拉。',
    ja: 'きゅうりはサラダになります。',
    ko: '오이는 샐러드에 넣는다.',
    de: 'Die Gurke kommt in den Salat.',
  },
  '-294': {
    zh: '她睡着了，没人敢叫醒她。',
    en: 'Best nap of her week.',
    tw: '她睡著了，沒人敢叫醒她。',
    ja: '今週いちばんの昼寝でした。',
    ko: '이번 주 최고의 낮잠이었다.',
    de: 'Ihr bestes Nickerchen der Woche.',
  },
  '-295': {
    zh: '猫终于认出她了。',
    en: 'Now even the cat recognises her again.',
    tw: '貓終於認出她了。',
    ja: 'やっと猫にも気づいてもらえた。',
    ko: '이제야 고양이가 알아본다.',
    de: 'Jetzt erkennt sie auch die Katze wieder.',
  },
};

/**
 * With two hints the parity of the number decides: 293 and 295 leave 1 and get the second, 294
 * leaves 0 and gets the first.
 */
export default (id: string): LevelWords => ({
  prompt: parlourWords.makeUp,
  win: wins[id],
  hint: hints[-id % hints.length],
});
