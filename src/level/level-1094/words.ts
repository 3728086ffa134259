/*
 * Gives the dinosaur egg level its prompt, winning line and hint in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint names the palm, the bush and the rock, and says how to hold the glasses for the big
 * egg. Moving an egg in the prefab makes it untrue in all six languages.
 */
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
    zh: '一个在棕榈树上，一个在灌木丛里。最大的在石头后面，要把两个放大镜一上一下叠着看。',
    en: 'One is in the palm, one in the bush. The big one behind the rock needs both glasses, one above the other.',
    tw: '一個在棕櫚樹上，一個在灌木叢裡。最大的在石頭後面，要把兩個放大鏡一上一下疊著看。',
    ja: '卵はヤシの木の上と、しげみの中。大きいのは岩の後ろ。二つのレンズを上下に並べてのぞこう。',
    ko: '하나는 야자수 위, 하나는 덤불 속에 있어. 큰 건 바위 뒤야. 돋보기 둘을 위아래로 겹쳐 봐.',
    de: 'Eins steckt in der Palme, eins im Busch. Das große hinter dem Felsen braucht beide Lupen, übereinander.',
  },
} satisfies LevelWords;
