import hideAndSeekWords from '../../component/hide-and-seek/words';
import type { LevelWords } from '../../language/text';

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
    zh: '按住屏幕就会停下。东西够大，才藏得住。',
    en: 'Hold a finger down to stop. Only big things hide a mouse.',
    tw: '按住螢幕就會停下。東西夠大，才藏得住。',
    ja: '押している間は止まる。隠れるなら大きな物の後ろ。',
    ko: '누르고 있으면 멈춰. 커다란 물건 뒤에 숨어.',
    de: 'Finger halten heißt anhalten. Nur Großes versteckt eine Maus.',
  },
} satisfies LevelWords;
