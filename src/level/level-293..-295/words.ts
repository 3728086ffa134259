import parlourWords from '../../component/beauty-parlour/words';
import type { LevelWords } from '../../language/text';

/** Who buys one in the next level, too, reads something new. */
const hints: readonly LevelWords['hint'][] = [
  {
    zh: '肥皂、清水、毛巾、面膜。最后把面膜揭下来。',
    en: 'Soap, water, towel, mask. And a mask has to come off again.',
    tw: '肥皂、清水、毛巾、面膜。最後把面膜揭下來。',
    ja: '石けん、水、タオル、パック。パックは最後にはがすもの。',
    ko: '비누, 물, 수건, 팩. 팩은 마지막에 떼어야지.',
    de: 'Seife, Wasser, Handtuch, Maske. Und eine Maske muss wieder runter.',
  },
  {
    zh: '泡泡要二十个。哪儿还没有，就往哪儿搓。',
    en: 'It takes twenty bubbles. Rub where there are none yet.',
    tw: '泡泡要二十個。哪裡還沒有，就往哪裡搓。',
    ja: 'あわは二十個いる。まだない所をこすろう。',
    ko: '거품은 스무 개. 아직 없는 데를 문질러.',
    de: 'Zwanzig Blasen braucht es. Reib da, wo noch keine sind.',
  },
];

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

export default (id: string): LevelWords => ({
  prompt: parlourWords.makeUp,
  win: wins[id],
  hint: hints[-id % hints.length],
});
