import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '找到恐龙蛋。',
    en: 'Find the dinosaur eggs.',
    tw: '找到恐龍蛋。',
    ja: '恐竜の卵を見つけよう。',
    ko: '공룡알을 찾아 줘.',
    de: 'Finde die Dinosauriereier.',
  },
  win: {
    zh: '最大的那个，要两只眼睛看。',
    en: 'Big things take a second look.',
    tw: '最大的那個，要兩隻眼睛看。',
    ja: '大物は、二つの目で見るべし。',
    ko: '큰 것은 두 눈으로 봐야 한다.',
    de: 'Für Großes braucht man zwei Augen.',
  },
  hint: {
    zh: '一个放大镜装不下？把两个叠在一起。',
    en: 'Too big for one glass? Put both together.',
    tw: '一個放大鏡裝不下？把兩個疊在一起。',
    ja: '一つのレンズに収まらない？二つを重ねてみよう。',
    ko: '돋보기 하나에 다 안 들어와? 둘을 겹쳐 봐.',
    de: 'Zu groß für eine Lupe? Leg beide zusammen.',
  },
} satisfies LevelWords;
