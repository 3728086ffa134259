/*
 * Holds the question, the closing line and the hint in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint has to lead to the pointer without naming it: the dream is full of air, so something
 * pointed is wanted.
 */
export default {
  prompt: {
    zh: '叫醒上课睡觉的小明！',
    en: 'Ming is asleep in class. Wake him up!',
    tw: '叫醒上課睡覺的小明！',
    ja: '授業中に寝ているミンくんを起こして！',
    ko: '수업 시간에 자는 밍이를 깨워!',
    de: 'Weck Ming! Er schläft im Unterricht!',
  },
  win: {
    zh: '梦破了，作业还在。',
    en: "The dream is gone. The homework isn't.",
    tw: '夢破了，作業還在。',
    ja: '夢は消えても、宿題は残る。',
    ko: '꿈은 터졌지만 숙제는 남았다.',
    de: 'Der Traum ist geplatzt, die Hausaufgaben nicht.',
  },
  hint: {
    zh: '他的梦鼓鼓的，尖的东西在哪？',
    en: 'His dream is full of air. What here is pointed?',
    tw: '他的夢鼓鼓的，尖的東西在哪？',
    ja: '夢はふくらんでいる。とがった物は？',
    ko: '꿈이 빵빵해. 뾰족한 건 어디 있지?',
    de: 'Sein Traum ist voller Luft. Was ist hier spitz?',
  },
} satisfies LevelWords;
