/*
 * Holds the winning line and the hint for the garden chase in six languages, and borrows the
 * prompt from the hide-and-seek component.
 */
import hideAndSeekWords from '../../component/hide-and-seek/words';
import type { LevelWords } from '../../language/text';

/**
 * The prompt is a shared object: changing its wording here means replacing the reference, while an
 * edit at its source reaches the other levels that import it.
 */
export default {
  prompt: hideAndSeekWords.prompt,
  win: {
    zh: '猫找了一晚上。奶酪没了。',
    en: 'The cat is still looking. The cheese is gone.',
    tw: '貓找了一晚上。起司沒了。',
    ja: '猫はまだ探している。チーズはもうない。',
    ko: '고양이는 아직 찾는 중. 치즈는 이미 없다.',
    de: 'Die Katze sucht noch. Der Käse ist weg.',
  },
  hint: {
    zh: '猫一露头，就躲到大东西后面，按住别动。等它走了再松手。',
    en: 'When the cat comes up, hold a finger down behind something big. Let go once it is gone.',
    tw: '貓一露頭，就躲到大東西後面，按住別動。等牠走了再鬆手。',
    ja: 'ネコが出てきたら、大きな物のかげで、画面を押して止まろう。いなくなったら離して。',
    ko: '고양이가 나오면 큰 물건 뒤에서 화면을 눌러 멈춰. 사라지면 손을 떼.',
    de: 'Kommt die Katze hoch, halt hinter etwas Großem den Finger drauf. Ist sie weg, lass los.',
  },
} satisfies LevelWords;
