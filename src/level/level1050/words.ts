/*
 * Holds the task, the line shown on winning and the hint for one level, in six languages under
 * their codes. The satisfies clause checks the object against LevelWords but keeps its exact type.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '销毁这些照片。',
    en: 'Nobody must see these photos. Shred them!',
    tw: '銷毀這些照片。',
    ja: 'この写真、だれにも見せないで。処分して！',
    ko: '이 사진들을 없애 줘.',
    de: 'Diese Fotos darf keiner sehen. Weg damit!',
  },
  win: {
    zh: '还好，云端有备份。',
    en: 'Luckily there is a backup.',
    tw: '還好，雲端有備份。',
    ja: '大丈夫、バックアップがある。',
    ko: '다행히 백업이 있어.',
    de: 'Zum Glück gibt es eine Sicherungskopie.',
  },
  hint: {
    zh: '机器不吃？它醒着吗？',
    en: "It won't eat them? Is it awake?",
    tw: '機器不吃？它醒著嗎？',
    ja: '食べてくれない？起きているかな。',
    ko: '안 먹어? 깨어 있긴 해?',
    de: 'Er frisst sie nicht? Ist er überhaupt wach?',
  },
} satisfies LevelWords;
